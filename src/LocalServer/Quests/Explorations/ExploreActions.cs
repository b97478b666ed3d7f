using LocalServer.Battle;

namespace LocalServer.Quests.Explorations;

public static class ExploreActions
{
    private const string Stepping = "explore.step";
    private const int WalkEntry = 1, BossEntry = 2, NoReward = -1;

    /// <summary>The client shows a line every two seconds, so whoever returns after an hour reads only the last ones.</summary>
    private const int MostNews = 8;

    [Action("QuestService.enterAuto")]
    public static void Enter(Request request, JsonObject reply) => Describe(request.Player, reply);

    [Action("QuestService.updateAuto")]
    public static void Update(Request request, JsonObject reply)
    {
        Running(request);
        Describe(request.Player, reply);
    }

    [Action("QuestService.startAuto")]
    public static void Start(Request request, JsonObject reply)
    {
        var player = request.Player;
        var explorer = player.Section<Explorer>();
        Refusal.Unless(explorer.Present == null, QuestError.AlreadyExploring);
        var quest = RoadOf(player, QuestMap.Open(player, request.Text("map"))) ?? throw new Refusal(QuestError.Locked);

        explorer.Present = Exploration.Begin(player, quest, ExplorePlan.Lasting(request.Int("duration")));
        request.Agenda.Plan(explorer.Present.NextStep, Stepping, player.Uid);
        Describe(player, reply);
    }

    [Action("QuestService.getAutoRewards")]
    public static void Preview(Request request, JsonObject reply) => reply["rewards"] = RewardRecord.List(Running(request).Found);

    [Action("QuestService.stopAuto")]
    public static void Stop(Request request, JsonObject reply)
    {
        var player = request.Player;
        var exploration = Running(request);
        player.Section<Explorer>().Present = null;
        player.GiveFinds(exploration.Found);
        player.Give(exploration.Unused);
        if (!exploration.HasStepsLeft)
            player.Did(Deed.QuestAutoExplored);

        Describe(player, reply);
        reply["rewards"] = RewardRecord.List(exploration.Found);
        reply["return"] = RewardRecord.List(exploration.Unused);
    }

    [OnAgenda(Stepping)]
    public static void Step(Turn turn, AgendaEntry entry)
    {
        var player = turn.Other(entry.Id);
        if (player.Section<Explorer>().Present is not { HasStepsLeft: true } exploration)
            return;
        exploration.Step(player);
        if (exploration.HasStepsLeft)
            turn.Agenda.Plan(exploration.NextStep, Stepping, player.Uid);
    }

    private static Exploration Running(Request request) => request.Player.Section<Explorer>().Present ?? throw new Refusal(QuestError.NoRun);

    /// <summary>A party explores the last road of a map that the player has walked to its end.</summary>
    private static Quest? RoadOf(Player player, QuestMap map) =>
        map.IsOpenTo(player) ? map.Quests.LastOrDefault(quest => !quest.IsLair && player.Section<QuestLog>()[quest].IsFinished) : null;

    private static void Describe(Player player, JsonObject reply)
    {
        var explorer = player.Section<Explorer>();
        var exploration = explorer.Present;
        var side = exploration?.Side ?? Side.Of(player);
        var party = side.Party;
        reply["status"] = exploration == null ? 0 : 1;
        reply["plans"] = Wire.List(ExplorePlan.All.Select(plan => new JsonObject
        {
            ["duration"] = plan.Seconds, ["steps"] = plan.Steps, ["maxBP"] = plan.Flasks,
        }));
        reply["deck"] = new JsonObject
        {
            ["heroImg"] = party.Leader?.Data.ImageId ?? 0, ["isFoil"] = party.Leader?.IsFoil ?? false, ["deckRank"] = party.Rank,
            ["totalHP"] = side.Health, ["totalATK"] = side.Attack, ["totalCost"] = party.Cost,
        };
        reply["maps"] = Wire.List(QuestMap.All.Select(map => (Map: map, Road: RoadOf(player, map))).Select(place => new JsonObject
        {
            ["id"] = place.Map.Id, ["lock"] = place.Road == null ? 1 : 0, ["moveCost"] = place.Road?.Cost ?? 0,
            ["isOpen"] = place.Map.IsOpenTo(player),
        }));
        if (exploration == null)
            return;

        reply["nextCountDown"] = Math.Max(0, exploration.NextStep - player.Now);
        reply["finishCountDown"] = Math.Max(0, exploration.End - player.Now);
        TellNews(exploration, reply);
        // What changes here goes out with the player's record.
        explorer.TakeNews();
    }

    private static void TellNews(Exploration exploration, JsonObject reply)
    {
        var (process, mustHave, rewards) = (new JsonArray(), new JsonArray(), new List<Goods>());
        foreach (var entry in exploration.News.TakeLast(MostNews))
        {
            // A line has room for one thing; a card comes last.
            var things = entry.Finds.Where(goods => goods.Type != GoodsType.Value).TakeLast(1).ToList();
            process.Add(new JsonArray(entry.IsBoss ? BossEntry : WalkEntry, things.Count == 0 ? NoReward : rewards.Count));
            mustHave.Add(new JsonArray(Spoils.Sum(entry.Finds, PlayerValue.Experience), entry.VipBonus, Spoils.Sum(entry.Finds, PlayerValue.Gold)));
            rewards.AddRange(things);
        }

        (reply["process"], reply["mustHave"], reply["rewards"]) = (process, mustHave, RewardRecord.List(rewards));
        exploration.News.Clear();
    }
}
