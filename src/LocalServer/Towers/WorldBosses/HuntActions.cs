using LocalServer.Battle;
using LocalServer.Decks;
using LocalServer.Guild;

namespace LocalServer.Towers.WorldBosses;

/// <summary>The lists of world bosses, the battles against them and what they bring.</summary>
public static class HuntActions
{
    private const int MostRows = 30;

    /// <summary>Of a party, so that nobody takes a hunter's chest for a pinprick.</summary>
    private const int LeastCost = 10;

    private const int SecondsBetweenFinds = Calendar.Hour;

    private static readonly string[] Boards = [Hunt.ChestBoard, Hunt.BlowBoard, Hunt.GuildBoard];

    [Action("WorldBossService.getBosses")]
    public static void GetBosses(Request request, JsonObject reply)
    {
        var player = request.Player;
        RequireEvent(request);
        var log = HunterLog.Of(request);
        if (request.Now >= log.NextFinds)
        {
            log.NextFinds = request.Now + SecondsBetweenFinds;
            Hunters.ShareFinds(player);
        }

        var standing = Standing(request).ToList();
        int? guild = Guilds.Of(player)?.Id;
        var ofGuild = standing.FindAll(hunt => hunt.GuildId == guild);
        ofGuild.ForEach(hunt => hunt.Admit(player));
        reply["myDiscovery"] = Rows(player, standing.Where(hunt => hunt.BossIn(request).Finder == player.Uid));
        reply["guildReleased"] = Rows(player, ofGuild);
        reply["worldReleased"] = Rows(player, standing.Where(hunt => hunt.IsPublic));
        reply["myJoined"] = Rows(player, standing.Where(hunt => hunt.Battles.ContainsKey(player.Uid)));
        reply["rewardCount"] = Unclaimed(player).Count;
        reply["ticketId"] = Hunt.Seal;
    }

    [Action("WorldBossService.release")]
    public static void Release(Request request, JsonObject reply)
    {
        var hunt = Named(request);
        hunt.Release(request.Player, request.Flag("isGuild"), request.Flag("isWorld"));
        request.Hint(request.Flag("isWorld") ? "worldboss.released.world" : "worldboss.released.guild");
        reply["boss"] = hunt.ToJson(request.Player);
    }

    [Action("WorldBossService.search")]
    public static void Search(Request request, JsonObject reply)
    {
        RequireEvent(request);
        var hunt = Standing(request).FirstOrDefault(hunt => hunt.Code == request.Int("code") && !hunt.IsFromAbyss)
            ?? throw new Refusal(HuntError.NoSuchNumber);
        hunt.Admit(request.Player);
        reply["boss"] = hunt.ToJson(request.Player);
    }

    [Action("WorldBossService.getRewards")]
    public static void GetRewards(Request request, JsonObject reply)
    {
        RequireEvent(request);
        reply["bosses"] = Rows(request.Player, Unclaimed(request.Player));
    }

    [Action("WorldBossService.claimReward")]
    public static void Claim(Request request, JsonObject reply) => PayOut(request.Player, [Named(request)], reply);

    [Action("WorldBossService.claimAllRewards")]
    public static void ClaimAll(Request request, JsonObject reply)
    {
        RequireEvent(request);
        PayOut(request.Player, Unclaimed(request.Player), reply);
    }

    [Action("WorldBossService.getLogs")]
    public static void GetLogs(Request request, JsonObject reply)
    {
        RequireEvent(request);
        int uid = request.Player.Uid;
        reply["bosses"] =
            Rows(request.Player, request.Records<Hunt>().Where(hunt => hunt.Battles.ContainsKey(uid) || hunt.BossIn(request).Finder == uid));
    }

    [Action("WorldBossService.getLog")]
    public static void GetLog(Request request, JsonObject reply)
    {
        var hunt = Named(request);
        Refusal.Unless(hunt.BossIn(request).Admits(request.Player.Uid), ErrorCode.NotThere);
        reply["boss"] = hunt.ToJson(request.Player, withLogs: true);
    }

    [Action("WorldBossService.getAbyssBossList")]
    public static void GetAbyss(Request request, JsonObject reply)
    {
        RequireEvent(request);
        var log = HunterLog.Of(request);
        reply["boss"] = Wire.List(HuntingGround.All.Select(ground => new JsonObject
        {
            ["worldBossId"] = ground.Number,
            ["bossId"] = ground.Figure,
            ["cardId"] = ground.Figure,
            ["level"] = ground.Level,
            ["cnt"] = log.ChallengesLeft(ground),
            ["total"] = HunterLog.ChallengesADay,
            ["ticketId"] = Hunt.Seal,
            ["ticketCnt"] = ground.Seals,
        }));
    }

    [Action("WorldBossService.challengeAbyssBoss")]
    public static void Challenge(Request request, JsonObject reply)
    {
        RequireEvent(request);
        var ground = HuntingGround.All.FirstOrDefault(ground => ground.Number == request.Int("bossId")) ?? throw new Refusal(ErrorCode.NotThere);
        var log = HunterLog.Of(request);
        Refusal.Unless(log.ChallengesLeft(ground) > 0, HuntError.NoChallengesLeft);
        log.Challenges.Add(ground.Number);
        request.Player.Pay(Goods.Item(Hunt.Seal, ground.Seals));
        reply["battleId"] = Hunt.Begin(request.Player, ground, isFromAbyss: true).Id;
    }

    [BossVersus(Hunt.Mode)]
    public static void Meet(Request request, Boss boss, JsonObject reply) => (reply["isWorldBoss"], reply["leastCost"]) = (true, LeastCost);

    /// <summary>A single battle is checked against mana by the client and an auto battle against nightmare mana, so either pays.</summary>
    [Action("WorldBossService.battle")]
    public static void Fight(Request request, JsonObject reply)
    {
        var player = request.Player;
        var hunt = Named(request);
        var boss = Boss.Awaiting(player, hunt.Id);
        var party = Parties.Chosen(request);
        Refusal.Unless(party.Cost >= LeastCost, HuntError.PartyTooCheap, LeastCost);
        int mana = Boss.ManaFor(party);
        var vigour = player.Section<Vigour>();
        if (vigour.Mana.At(request.Now, Vigour.SecondsPerMana) >= mana)
            player.Pay(Goods.Of(PlayerValue.Mana, mana));
        else
            vigour.SpendInNightmare(player, PlayerValue.Mana, mana);

        reply["battle"] = LastBattle.Keep(player, boss.Fight(player, Side.Of(player, party)));
        hunt.Book(request, player.Uid);
        player.Did(Deed.WorldBossAttacked);
        request.SendPlayerInfo();
        if (boss.IsBeaten)
            request.Hint("worldboss.beaten");
    }

    /// <summary>"type" counts the pop-up's pages from 1.</summary>
    [Action("WorldBossService.getRankList")]
    public static void GetRanking(Request request, JsonObject reply)
    {
        request.Player.Require(Feature.WorldBoss);
        Board.Of(request, Boards[request.Int("type", least: 1, most: Boards.Length) - 1]).Describe(request.Player, reply);
    }

    /// <summary>The player has found a boss, beaten another with the help of the realm, and has its chests to claim.</summary>
    [Moment("worldBoss.hunt")]
    public static void Reach(Journey journey)
    {
        journey.RiseTo(Unlocks.LevelOf(Feature.WorldBoss));
        journey.WaitFor(Hunt.Event);
        if (journey.Ask(player => Parties.Current(player).Cost) < LeastCost)
            journey.Do(Parties.Arrange);
        int beaten = journey.Ask(player => Hunt.Begin(player, HuntingGround.All[0]).Id);
        journey.Post("WorldBossService.release", ("battleId", beaten), ("isWorld", true));
        journey.Wait(15 * Calendar.Minute);
        journey.Post("WorldBossService.battle", ("battleId", beaten), ("deckId", Parties.CurrentDeck));
        journey.Wait(4 * Calendar.Hour);
        journey.Do(player => Hunt.Begin(player, HuntingGround.For(Parties.Current(player).Strength)));
    }

    internal static Period RequireEvent(Request request)
    {
        request.Player.Require(Feature.WorldBoss);
        var period = Calendar.At(Hunt.Event, request.Now);
        Refusal.Unless(period.IsRunning, HuntError.EventOver);
        return period;
    }

    internal static IEnumerable<Hunt> Standing(Turn turn) => turn.Records<Hunt>().Where(hunt => hunt.BossIn(turn).IsHere(turn.Now));

    private static Hunt Named(Request request)
    {
        RequireEvent(request);
        return request.Find<Hunt>(request.Int("battleId")) ?? throw new Refusal(ErrorCode.NotThere);
    }

    private static List<Hunt> Unclaimed(Player player) => [.. player.Turn.Records<Hunt>().Where(hunt => hunt.Chests.ContainsKey(player.Uid))];

    private static JsonArray Rows(Player player, IEnumerable<Hunt> hunts) =>
        Wire.List(hunts.OrderByDescending(hunt => hunt.Id).Take(MostRows).Select(hunt => hunt.ToJson(player)));

    private static void PayOut(Player player, List<Hunt> hunts, JsonObject reply)
    {
        Refusal.Unless(hunts.Count > 0, ErrorCode.NothingToClaim);
        var won = Goods.Sum(hunts.SelectMany(hunt => hunt.Open(player)));
        player.Give(won);
        reply["rewards"] = RewardRecord.Entries(player.World, won);
    }
}
