namespace Game.Pvp.Leagues;

// Three against three before its battles: the team and its squads.
public partial class TournamentProxy
{
    private Tournament3v3PartyVO m3v3Party = new();
    private Tournament3v3EditVO m3v3Edit = new();

    public void Enter3v3() => AskForEnrolment(TeamForm("getEnrollInfo"));

    public void Enroll3v3(string name) => AskForEnrolment(TeamForm("enroll", "name", name));

    public void Accept3v3Invite(int uid) => AskForEnrolment(TeamForm("acceptInvite", "inviteUid", Utils.IntToString(uid)));

    public void Invite3v3(int uid) => ChangeInvitation("invite", uid);

    public void CancelInvite3v3(int uid) => ChangeInvitation("cancelInvite", uid);

    public void Get3v3Party() => Post<Tournament3v3PartyVO>(TeamForm("getParty"), reply =>
    {
        reply.FixData();
        m3v3Party = reply;
        SendNotification(ApplicationFacade.TOURNAMENT_3V3_PARTY, reply);
    });

    public void Edit3v3Party() => Post<Tournament3v3EditVO>(TeamForm("editParty"), reply =>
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
            ConfirmationExtension.GetConfirmationVOWithOneButton("error.10015").ShowConfirmView();
            return;
        }

        if (!m3v3Edit.ParseResult(DeckProxy.cardSlots, squad))
        {
            SendNotification(ApplicationFacade.MENU_OPTION_DECK_EDITOR_BACK);
            return;
        }

        Dictionary<string, string?> form = TeamForm("saveParty", "squad", Utils.IntToString(squad));
        form["party"] = m3v3Edit.resultSerialization;
        Post<BaseVO>(form, _ => SendNotification(ApplicationFacade.MENU_OPTION_DECK_EDITOR_BACK));
    }

    public void Get3v3Reward() => Post<Tournament3v3RewardsVO>(TeamForm("getRewards"), reply =>
    {
        reply.FixData();
        SendNotification(ApplicationFacade.TOURNAMENT_3V3_REWARDS_SHOW, reply);
    });

    private void AskForEnrolment(Dictionary<string, string?> form) =>
        Post<Tournament3v3EnrollVO>(form, reply => SendNotification(ApplicationFacade.TOURNAMENT_3V3_ENROLL, reply));

    private void ChangeInvitation(string method, int uid) => Post<Tournament3v3InviteVO>(
        TeamForm(method, "inviteUid", Utils.IntToString(uid)), reply => SendNotification(ApplicationFacade.TOURNAMENT_3V3_INVITE, reply));

    private Dictionary<string, string?> TeamForm(string method) =>
        GenDic("PvpFightingService." + method, $"api/pvpfightingservice/{method.ToLowerInvariant()}.php");

    private Dictionary<string, string?> TeamForm(string method, string parameter, string value)
    {
        Dictionary<string, string?> form = TeamForm(method);
        form[parameter] = value;
        return form;
    }
}
