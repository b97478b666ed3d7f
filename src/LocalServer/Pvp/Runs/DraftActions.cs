using LocalServer.Decks;
using LocalServer.Pvp.Leagues;

namespace LocalServer.Pvp.Runs;

/// <summary>The random arena.</summary>
public static class DraftActions
{
    private static RunMode Mode => RunMode.Random;

    /// <summary>The step at which the player stands. A run that is over is paid with the answer that says so.</summary>
    [Action("RandomArenaService.enter")]
    public static void Enter(Request request, JsonObject reply)
    {
        var player = request.Player;
        player.Require(Feature.Leagues);
        var draft = player.Section<RunBook>().Draft;
        reply["id"] = Mode.Id;
        reply["leagueType"] = Mode.LeagueType;
        reply["status"] = (int)(draft?.Step ?? DraftStep.NotEnrolled);
        switch (draft?.Step)
        {
            case null:
                (reply["entranceFeeItem"], reply["entrancePrice"]) = (RunMode.SealItem, RunMode.FeeInGems);
                reply["userrank"] = Mode.DescribeOwnRank(player);
                break;

            case DraftStep.Clan or DraftStep.Style:
                reply["options"] = Wire.List(draft.Offer.Select(id => new JsonObject { ["id"] = id }));
                break;

            case DraftStep.Combos or DraftStep.Cards:
                reply["candidates"] = Wire.List(draft.Offer);
                reply["selected"] = Wire.List(draft.Step == DraftStep.Combos ? draft.Combos : draft.Picks);
                break;

            case DraftStep.Party:
                GetCards(request, reply);
                break;

            default:
                DescribeField(request, reply);
                break;
        }
    }

    [Action("RandomArenaService.enroll")]
    public static void Enrol(Request request, JsonObject reply)
    {
        Mode.Begin(request);
        request.Player.Section<RunBook>().Draft = new Draft();
        Enter(request, reply);
    }

    [Action("RandomArenaService.choose")]
    public static void Choose(Request request, JsonObject reply)
    {
        Draft.Of(request.Player).Choose(request, (DraftStep)request.Int("type"), request.Int("targetId"));
        Enter(request, reply);
    }

    [Action("RandomArenaService.getCards")]
    public static void GetCards(Request request, JsonObject reply)
    {
        var draft = FinishedDraft(request);
        reply["cards"] = LeagueRecords.DescribeSlots(request, draft.Cards);
        reply["deck"] = Wire.List(draft.Deck);
    }

    [Action("RandomArenaService.editParty")]
    public static void SaveParty(Request request, JsonObject reply)
    {
        var draft = FinishedDraft(request);
        draft.Deck = Parties.ParseGids(request.Text("deck"));
        draft.Deck = Parties.Check(draft.Party, int.MaxValue).Gids;
        draft.Step = DraftStep.Battles;
        Mode.DealRivals(request.Player);
        Enter(request, reply);
    }

    [Action("RandomArenaService.battle")]
    public static void Fight(Request request, JsonObject reply) => Mode.Fight(request, reply, Mode.Key);

    [Action("RandomArenaService.getrewards")]
    public static void GetTiers(Request request, JsonObject reply) => reply["rewards"] = Mode.DescribeTiers();

    [Action("RandomArenaService.getRankList")]
    public static void Rank(Request request, JsonObject reply) => Board.Of(request, Mode.Key).Describe(request.Player, reply);

    [Action("RandomArenaService.quit")]
    public static void GiveUp(Request request, JsonObject reply) => reply["rewards"] = End(request.Player);

    private static Draft FinishedDraft(Request request)
    {
        var draft = Draft.Of(request.Player);
        Refusal.Unless(draft.Step >= DraftStep.Party, LeagueError.WrongStep);
        return draft;
    }

    private static void DescribeField(Request request, JsonObject reply)
    {
        var run = Mode.RequireRun(request.Player);
        var field = Mode.DescribeField(request, run);
        field["rewardLevel"] = Mode.TierOf(run).Level;
        reply["battlefield"] = field;
        if (Mode.IsOver(run))
            End(request.Player);
    }

    private static JsonArray End(Player player)
    {
        player.Section<RunBook>().Draft = null;
        return Mode.End(player);
    }
}
