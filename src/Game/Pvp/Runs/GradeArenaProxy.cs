using System.Globalization;

namespace Game.Pvp.Runs;

/// <summary>The graded arena: a run with the player's own cards. It has no screen but the league's.</summary>
[StartupModel(80)]
public sealed class GradeArenaProxy() : Proxy(NAME)
{
    public const string NAME = "enter_grade";
    public const string ByItem = "0", ByGems = "1";

    private GradeArenaVO? curVO;

    public void Release() => curVO = null;

    public void Enter()
    {
        Release();
        Ask<GradeArenaVO>("GradeArenaService.enter", [], Show);
    }

    public GradeArenaVO? GetVO()
    {
        if (curVO == null)
            Log.Error("GetVO() GradeArenaVO curVO = null!");
        return curVO;
    }

    public void Enroll(string useGems)
    {
        if (curVO != null && RunScreens.CanPayFee(useGems != ByItem, Number(curVO.entranceCost?.costCount), curVO.entranceFeeItem))
            ReqEnroll(useGems);
    }

    public void ReqEnroll(string useGems) => Ask<GradeArenaVO>("GradeArenaService.enroll", new() { ["useGems"] = useGems }, Show);

    public void SaveDeck(string deck) => Ask<GradeArenaVO>(
        "GradeArenaService.editParty", new() { ["party"] = deck }, _ => SendNotification(ApplicationFacade.MENU_OPTION_DECK_EDITOR_BACK));

    public void ReqGetRewards()
    {
        if (curVO?.rewards is not { } tiers)
            return;
        SendNotification(ApplicationConstants.RANDOM_ARENA_REWARDS_PREVIEW_ENTER, Array.ConvertAll(tiers, tier =>
            tier.level < 1 ? null : new RA_RewardsVO { win = tier.win, level = tier.level, rewards = tier.rewards ?? tier.extra, card = tier.card }));
    }

    /// <summary>Ends the run without asking.</summary>
    public void Quit() => Ask<SimpleRewardsWithBaseVO>("GradeArenaService.quit", [], reply =>
    {
        if (reply.rewards is { Count: > 0 })
            RunScreens.ShowEnd(reply.rewards);
        else
            Enter();
    });

    private static int Number(string? text) => int.Parse(text ?? "0", CultureInfo.InvariantCulture);

    private void Show(GradeArenaVO arena)
    {
        curVO = arena;
        var field = arena.battlefield ??= new();
        if (arena.enroll && (field.BattleFailure || field.BattleVictory) && field.quit?.rewards is { Count: > 0 } rewards)
        {
            RunScreens.ShowEnd(rewards);
            return;
        }

        field.name = DataStr.getString("Tiered.Battlefield.01");
        (field.id, field.leagueType, field.isInLeague, field.canUpdate) = (arena.id, Number(arena.leagueType), arena.enroll, true);
        (field.battleLeftCount, field.battleMaxCount) = (field.winLimit - field.win, field.winLimit);
        (field.remainTime, field.deckRank, field.HP, field.ATK) = (arena.remainTime, arena.deckRank, arena.HP, arena.ATK);

        var leagues = TournamentProxy.Instance!;
        leagues.EnterTournamentArenaCompleteHandler(field);
        leagues.RefreshEvent = _ => Enter();
        leagues.EnrollPartyEvent = price => Enroll(price ?? "");
    }
}
