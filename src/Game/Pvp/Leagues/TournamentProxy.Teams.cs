namespace Game.Pvp.Leagues;

// Three against three before its battles: the team and its squads.
public partial class TournamentProxy
{
    /// <summary>Seconds until the server is asked once more about a period that should be over.</summary>
    private const int ShortestPeriod = 3;

    private Tournament3v3PartyVO m3v3Party = new();
    private Tournament3v3EditVO m3v3Edit = new();

    private long teamPeriodEnd;

    /// <summary>Seconds until what can be done before the battles changes; below 0 when it has changed already.</summary>
    public long TeamPeriodLeft => teamPeriodEnd - ApplicationProxy.GameTime;

    /// <summary>Asks again for what can be done before the battles.</summary>
    /// <param name="nothing">Runs when there is nothing left: the battles have begun, or the player has no team.</param>
    public void LoadTeamAgain(Action nothing) => Ask<TournamentLeagueListVO>("ArenaService.getTournamentArena", [], reply =>
    {
        Take(reply);
        switch (reply.leagues?.Find(static league => league.isArena3v3)?.arena3v3)
        {
            case Tournament3v3Period.Enroll:
                Enter3v3();
                break;
            case Tournament3v3Period.Deploy or Tournament3v3Period.PreBattle:
                Get3v3Party(nothing);
                break;
            default:
                nothing();
                break;
        }
    });

    public void Enter3v3() => AskForEnrolment("PvpFightingService.getEnrollInfo", []);

    public void Enroll3v3(string name) => AskForEnrolment("PvpFightingService.enroll", new() { ["name"] = name });

    public void Accept3v3Invite(int uid) => AskForEnrolment("PvpFightingService.acceptInvite", new() { ["inviteUid"] = Utils.IntToString(uid) });

    public void Invite3v3(int uid) => ChangeInvitation("PvpFightingService.invite", uid);

    public void CancelInvite3v3(int uid) => ChangeInvitation("PvpFightingService.cancelInvite", uid);

    public void Get3v3Party(Action? failed = null) => Ask<Tournament3v3PartyVO>("PvpFightingService.getParty", [], failed: failed, answered: reply =>
    {
        reply.FixData();
        m3v3Party = reply;
        SendNotification(ApplicationFacade.TOURNAMENT_3V3_PARTY, reply);
    });

    public void Edit3v3Party() => Ask<Tournament3v3EditVO>("PvpFightingService.editParty", [], reply =>
    {
        int squad = m3v3Party.editIndex;
        m3v3Edit = reply;
        reply.FixData(squad);
        CommonProxyProvider.DeckProxy!.LoadOpenParty(reply.cards, reply.slots);
        SendNotification(ApplicationFacade.MODULE_NEW_DECK_EDITOR, new DeckEditVO
        {
            editMode = DeckEditMode.Arena3v3,
            editor = squad,
            locked = [.. Enumerable.Range(0, DeckProxy.nSquad).Select(other => other != squad)],
        });
    });

    public void Save3v3Party()
    {
        int squad = m3v3Party.editIndex;
        if (squad == 0 && DeckProxy.cardSlots.FirstOrDefault() == null)
        {
            ConfirmationExtension.Tell("error.10015");
            return;
        }

        if (!m3v3Edit.ParseResult(DeckProxy.cardSlots, squad))
        {
            SendNotification(ApplicationFacade.MENU_OPTION_DECK_EDITOR_BACK);
            return;
        }

        Ask<BaseVO>(
            "PvpFightingService.saveParty",
            new() { ["squad"] = Utils.IntToString(squad), ["party"] = m3v3Edit.resultSerialization },
            _ => SendNotification(ApplicationFacade.MENU_OPTION_DECK_EDITOR_BACK));
    }

    public void Get3v3Reward() => Ask<Tournament3v3RewardsVO>("PvpFightingService.getRewards", [], reply =>
    {
        reply.FixData();
        SendNotification(ApplicationFacade.TOURNAMENT_3V3_REWARDS_SHOW, reply);
    });

    private void AskForEnrolment(string action, Dictionary<string, string?> parameters) =>
        Ask<Tournament3v3EnrollVO>(action, parameters, reply => SendNotification(ApplicationFacade.TOURNAMENT_3V3_ENROLL, reply));

    private void Take(TournamentLeagueListVO list)
    {
        curList = list.leagues;
        long left = curList?.Find(static league => league.isArena3v3)?.remainTime ?? long.MaxValue / 2;
        teamPeriodEnd = ApplicationProxy.GameTime + Math.Max(left, ShortestPeriod);
    }

    private void ChangeInvitation(string action, int uid) => Ask<Tournament3v3InviteVO>(
        action, new() { ["inviteUid"] = Utils.IntToString(uid) }, reply => SendNotification(ApplicationFacade.TOURNAMENT_3V3_INVITE, reply));
}
