using LocalServer.Battle;
using LocalServer.Guild;
using LocalServer.Guild.Lists;
using LocalServer.Pvp.Arenas;
using LocalServer.Vip;

namespace LocalServer.Quests.CityEvents;

/// <summary>The areas of the city event, their walks and bosses, and its rankings.</summary>
public static class CityEventActions
{
    /// <summary>The client's type of quest.</summary>
    private const int QuestType = 2;

    private const int Endless = -1;
    internal const int LeastScorePerStamina = 4, MostScorePerStamina = 6;
    internal const double BossChancePerStamina = 0.025;
    private const int GoldPerStamina = 30;

    [Action("CityEventService.getAreas")]
    public static void GetAreas(Request request, JsonObject reply)
    {
        if (CityEvent.Named(request, "eventId", reply) is not { } fair)
            return;

        var player = request.Player;
        var guildPlace = Guilds.Of(player) is { } guild ? fair.GuildBoard.Rank().PlaceOf(guild.Id) : null;
        var details = fair.DescribeStanding(request.World.TextOf("cityevent.name", request.Language));
        details["des"] = request.World.TextOf("cityevent.des", request.Language);
        (details["countdown"], details["hideCountdown"], details["hideDuration"]) = (fair.SecondsLeft, fair.SecondsLeft, 0);
        (details["guildScore"], details["guildRank"]) = (guildPlace?.Score ?? 0, guildPlace?.Rank ?? 0);

        (reply["id"], reply["type"], reply["extraCityDetails"]) = (fair.Id, QuestType, details);
        reply["maps"] = QuestActions.Maps(player, QuestMap.NormalSet);
        reply["bossList"] = player.Section<CityEventBosses>().Describe(player);
        reply["areas"] = Wire.List(CityEventArea.All.Select(area => new JsonObject
        {
            ["id"] = area.IdIn(fair),
            ["progress"] = Endless,
            ["costAP"] = area.Cost,
            ["questType"] = QuestType,
            ["extraAreaInfo"] = new JsonObject
            {
                ["name"] = area.Text(request, "name"), ["des"] = area.Text(request, "des"), ["scoreId"] = CityEvent.ScoreItem,
            },
        }));
    }

    [Action("CityEventService.enter")]
    public static void Enter(Request request, JsonObject reply)
    {
        if (CityEvent.Named(request, "id", reply) is not { } fair)
            return;
        reply["extraCityEventData"] = DescribeWalk(request, fair, AreaOf(fair, request.Text("id")), reply);
        (reply["questType"], reply["QuestSoundName"]) = (QuestType, "mus_festival");
        request.SendPlayerInfo();
    }

    [Action("CityEventService.move")]
    public static void Move(Request request, JsonObject reply)
    {
        if (CityEvent.Named(request, "id", reply) is not { } fair)
            return;

        var player = request.Player;
        var area = AreaOf(fair, request.Text("id"));
        player.Pay(Goods.Of(PlayerValue.Stamina, area.Cost));
        player.Did(Deed.CityEventStepTaken);
        player.Did(Deed.QuestStepTaken);

        Goods[] finds = [PlayerLevel.ExperienceFor(area.Cost), Goods.Gold(area.Cost * GoldPerStamina), .. Loot.Roll("cityEvent.step", player.Random)];
        player.Give(Goods.Sum([.. finds, VipLevel.BonusOn(player, Spoils.Sum(finds, PlayerValue.Experience), reply)]));
        int score = player.Random.Next(area.Cost * LeastScorePerStamina, area.Cost * MostScorePerStamina + 1);
        int bonus = (score * area.Bonus + 50) / 100;
        fair.Earn(score + bonus);

        var drop = Spoils.Drop(player, [Goods.Item(CityEvent.ScoreItem, score + bonus), .. finds]);
        if (MeetBoss(player, fair, area) is { } boss)
            drop["bossList"] = new JsonArray(boss.ToJson(player.Now));
        var standing = DescribeWalk(request, fair, area, reply);
        standing["additionalScore"] = bonus;
        (reply["drop"], reply["extraCityEventMove"]) = (drop, standing);
        (reply["exp"], reply["gold"]) = (Spoils.Sum(finds, PlayerValue.Experience), Spoils.Sum(finds, PlayerValue.Gold));
    }

    [Action("CityEventService.getBossList")]
    public static void GetBossList(Request request, JsonObject reply)
    {
        if (CityEvent.Named(request, "eventId", reply) != null)
            reply["bossList"] = request.Player.Section<CityEventBosses>().Describe(request.Player);
    }

    [BossBattle(CityEventBosses.Mode)]
    public static void Fight(Request request, Boss boss, JsonObject reply)
    {
        var player = request.Player;
        var fair = CityEvent.Running(player) ?? throw new Refusal(ErrorCode.NotRunning);
        var outcome = BossActions.FightForMana(request, boss, reply);
        if (!outcome.Won)
            return;

        var rewards = Spoils.Give(player, [.. BossActions.Bounty(boss), .. Loot.Roll("cityEvent.boss", player.Random)]);
        int bounty = AreaOf(fair, boss.Place).Bounty;
        var score = new JsonObject { ["id"] = CityEvent.ScoreItem, ["count"] = bounty };
        if (fair.Earn(bounty) is { } grade)
            (score["score"], score["rewards"]) = (grade.Score, RewardRecord.Entry(player.World, grade.Reward));
        rewards["extraCityEvent"] = score;
        reply["rewards"] = rewards;
    }

    [Action("CityEventService.getRankRewards")]
    public static void GetRankRewards(Request request, JsonObject reply)
    {
        if (CityEvent.Named(request, "eventId", reply) is { } fair)
            (reply["rewards"], reply["rewards_guild"]) =
                (ArenaRecords.RankTiers(fair.PlayerBoard, request), ArenaRecords.RankTiers(fair.GuildBoard, request));
    }

    [Action("CityEventService.getRankList")]
    public static void GetRankList(Request request, JsonObject reply)
    {
        if (CityEvent.Named(request, "eventId", reply) is not { } fair)
            return;

        ArenaRecords.DescribeRanking(request.Player, fair.PlayerBoard.Rank(), reply);
        var guilds = fair.GuildBoard.Rank();
        reply["scoreId"] = CityEvent.ScoreItem;
        reply["guildRankList"] = Wire.List(guilds.Top().Select(Row));
        if (Guilds.Of(request.Player) is { } own)
            reply["selfRank"] = Row(guilds.PlaceOf(own.Id) ?? new Place(own.Id, own.Name, Score: 0));

        JsonObject Row(Place place) => new()
        {
            ["rank"] = place.Rank,
            ["points"] = place.Score,
            ["guildName"] = place.Name,
            ["guildItem"] = GuildLists.Item(request.Player, Guilds.Find(request, place.Id)!),
        };
    }

    private static CityEventArea AreaOf(CityEvent fair, string id) =>
        CityEventArea.All.FirstOrDefault(area => area.IdIn(fair) == id) ?? throw new Refusal(ErrorCode.NotThere);

    private static Boss? MeetBoss(Player player, CityEvent fair, CityEventArea area)
    {
        var bosses = player.Section<CityEventBosses>();
        if (player.Random.NextDouble() >= BossChancePerStamina * area.Cost || bosses.Holds(player, area.Boss))
            return null;

        var boss = Boss.Of(area.Boss, Quest.BossLevelAt(area.Strength), area.Strength);
        (boss.Place, boss.Type) = (area.IdIn(fair), "city");
        player.Did(Deed.BossFound);
        return bosses.Meet(player, boss, fair.SecondsLeft);
    }

    /// <summary>Fills the reply with the road, and returns the player's standing.</summary>
    private static JsonObject DescribeWalk(Request request, CityEvent fair, CityEventArea area, JsonObject reply)
    {
        (reply["id"], reply["progress"], reply["res"], reply["costAP"]) = (area.IdIn(fair), Endless, area.Scene, area.Cost);
        var standing = fair.DescribeStanding(area.Text(request, "name"));
        standing["bossList"] = request.Player.Section<CityEventBosses>().Describe(request.Player);
        return standing;
    }
}
