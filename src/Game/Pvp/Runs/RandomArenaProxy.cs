namespace Game.Pvp.Runs;

/// <summary>The random arena: picks, a party of the picked cards, and a run. Every answer says which of these comes next.</summary>
[StartupModel(75)]
public sealed class RandomArenaProxy() : Proxy(ApplicationConstants.MODULE_RANDOM_ARENA)
{
    public const int RA_STATUS_NOT_ENROLL = 0;
    public const int RA_STATUS_CLAN_SELECTED = 1;
    public const int RA_STATUS_SECOND_OPTIONS_SELECTED = 2;
    public const int RA_STATUS_COMBO_SELECTED = 3;
    public const int RA_STATUS_CARDS_SELECTED = 4;
    public const int RA_STATUS_CARDS_EDITOR = 5;
    public const int RA_STATUS_TOURNAMENT = 6;

    public EntranceStatusVO? curVO { get; private set; }

    private static TournamentProxy Leagues => TournamentProxy.Instance!;

    public void Release() => curVO = null;

    public void Enter()
    {
        Release();

        // Giving up goes by this, even during the picks, when no battlefield has set it yet.
        Leagues.lastArenaId = TournamentType.RANDOM_ARENA;
        Ask<EntranceStatusVO>("RandomArenaService.enter", [], Route);
    }

    /// <param name="useGems">1 for gems, 0 for the item.</param>
    public void Enroll(int useGems)
    {
        if (curVO != null && RunScreens.CanPayFee(useGems == 1, curVO.entrancePrice, curVO.entranceFeeItem))
            ReqEnroll(useGems);
    }

    public void ReqEnroll(int useGems) =>
        Ask<EntranceStatusVO>("RandomArenaService.enroll", new() { ["useGems"] = Utils.IntToString(useGems) }, Route);

    public void ClanSelect(int index) => ReqChoose(curVO!.options![index].id);

    public void ComboSelect(int index) => ReqChoose(curVO!.candidates![index]);

    public void CardSelect(int index) => ComboSelect(index);

    public void ReqChoose(int targetId)
    {
        var step = curVO!;
        var pick = new Dictionary<string, string?> { ["type"] = Utils.IntToString(step.status), ["targetId"] = Utils.IntToString(targetId) };

        // The offer has left the screen with the pick, so a refusal brings it back.
        Ask<EntranceStatusVO>("RandomArenaService.choose", pick, Route, refused: _ => Route(step));
    }

    public void GetCards() => Ask<GetCardsVO>("RandomArenaService.getCards", [], reply =>
    {
        var step = curVO ?? new EntranceStatusVO();
        (step.deck, step.cards, step.status) = (reply.deck, reply.cards, RA_STATUS_CARDS_EDITOR);
        Route(step);
    });

    public void SaveDeck(string deck) => Ask<EntranceStatusVO>("RandomArenaService.editParty", new() { ["deck"] = deck }, reply =>
    {
        SendNotification(ApplicationFacade.SAVE_DECK_OK, reply);
        ProxyManager.GetProxy<ModuleStackProxy>()?.Close(ApplicationFacade.MODULE_NEW_DECK_EDITOR);
        Route(reply);
    });

    public void ReqGetRewards()
    {
        if (curVO?.rewards is { } known)
            Preview(known);
        else
            Ask<RA_TournamentRewardsVO>("RandomArenaService.getrewards", [], reply => Preview(reply.rewards ?? []));

        void Preview(RA_RewardsVO[] tiers) => SendNotification(ApplicationConstants.RANDOM_ARENA_REWARDS_PREVIEW_ENTER, tiers);
    }

    public void ReqGetRank() =>
        Ask<RankRewardVo>("RandomArenaService.getRankList", [], reply => SendNotification(RankRewardMediator.SET_CONTENT, reply));

    public void RefreshBattleField() =>
        Ask<EntranceStatusVO>("ArenaService.refreshGlobalArena", new() { ["arenaId"] = TournamentType.RANDOM_ARENA }, Route);

    /// <summary>One button of the side bar serves both arenas.</summary>
    public void ReqGiveUp() => ConfirmationExtension.GetConfirmationVO("RandomArena.Title.2").SetOkClickHandler(() =>
    {
        if (Leagues.lastArenaId == TournamentType.Grade_ARENA)
            ProxyManager.GetProxy<GradeArenaProxy>()?.Quit();
        else
            Ask<SimpleRewardsWithBaseVO>("RandomArenaService.quit", [], reply => RunScreens.ShowEnd(reply.rewards));
    }).ShowConfirmView();

    private void Route(EntranceStatusVO step)
    {
        curVO = step;
        if (step.cards != null)
            step.status = RA_STATUS_CARDS_EDITOR;
        if (step.status == RA_STATUS_TOURNAMENT)
            ShowField(step, step.battlefield ?? new EntranceStatusVO.BattleFieldVO());
        else
            SendNotification(ApplicationConstants.ENTER_MODULE_RANDOM_ARENA, step, NotificationType.SERVER_RESPONSE);
    }

    private void ShowField(EntranceStatusVO step, EntranceStatusVO.BattleFieldVO field)
    {
        if (field.BattleFailure || field.BattleVictory)
        {
            RunScreens.ShowEnd(field.quit?.rewards);
            return;
        }

        field.name = DataStr.getString("RandomArena.Title.1");
        (field.leagueType, field.id) = (step.leagueType, step.id);
        field.isInLeague = field.canUpdate = true;
        field.battleLeftCount = field.battleMaxCount = 1;
        field.streak = field.lose;
        field.rivals?.ForEach(rival => rival.rank = -1);
        Leagues.EnterTournamentArenaCompleteHandler(field);
        Leagues.RefreshEvent = _ => RefreshBattleField();
        Leagues.EnrollPartyEvent = _ => GetCards();
    }
}
