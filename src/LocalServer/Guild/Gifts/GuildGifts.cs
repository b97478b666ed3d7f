using LocalServer.Shop.Payments;
using LocalServer.World;

namespace LocalServer.Guild.Gifts;

/// <summary>What members do in a week earns their guild gift points, and those unlock chests for every one of them.</summary>
public static class GuildGifts
{
    private const string WeekEnd = "guild.gifts";
    private const int Locked = 0, Ready = 1, Collected = 2;

    private static readonly Dictionary<Deed, int> PointsOfDeed = DataRow.Read(DataFiles.PathOf("Guild", "giftPoints.table"))
        .ToDictionary(row => row.Choice<Deed>("deed"), row => row.Number("points"));

    [Action("GuildService.getChests")]
    public static void GetChests(Request request, JsonObject reply)
    {
        // Without a page it is the war's entrance that asks, and it reads nothing.
        if (!request.Has("page") || GuildReply.OwnGuild(request, reply) is not { } guild)
            return;

        int points = guild.GiftPoints.ThisWeek(request);
        reply["guildInfo"] = GuildReply.Info(request.Player, guild);
        reply["resetSeconds"] = Calendar.At(WeeklyCount.Line, request.Now).Left(request.Now);
        reply["guildGiftLevelConfig"] = GiftChest.Describe();
        reply["gifts"] = Wire.List(GiftChest.All.Select(chest =>
        {
            int collected = CollectedOf(request.Player, chest);
            int left = Math.Max(0, chest.UnlockedAt(points) - collected);
            return new JsonObject
            {
                ["id"] = chest.Level,
                ["chestid"] = chest.Level,
                ["state"] = left > 0 ? Ready : collected >= chest.Times ? Collected : Locked,
                ["repeat"] = chest.Repeats,
                ["giftLeftTimes"] = left,
                ["reward"] = Wire.List(Loot.Preview(chest.Loot).DistinctBy(chance => chance.Goods.Kind)
                    .Select(chance => RewardRecord.Entry(request.World, chance.Goods))),
            };
        }));
    }

    [Action("GuildService.collectChest")]
    public static void Collect(Request request, JsonObject reply)
    {
        int level = request.Int("id");
        var chest = GiftChest.All.FirstOrDefault(chest => chest.Level == level) ?? throw new Refusal(ErrorCode.NotThere);
        if (GuildReply.OwnGuild(request, reply) is not { } guild)
            return;

        // A chest that the client offers while it is locked is one of last week.
        int unlocked = chest.UnlockedAt(guild.GiftPoints.ThisWeek(request));
        reply["isfound"] = unlocked > 0;
        if (unlocked == 0)
            return;

        var chests = request.Player.Section<CollectedGifts>().Chests;
        chests.TryAdd(level, new WeeklyCount());
        Refusal.Unless(chests[level].ThisWeek(request) < unlocked, ErrorCode.AlreadyClaimed);
        chests[level].Add(request, 1);
        request.Player.Did(Deed.GuildGiftOpened);

        reply["level"] = level;
        reply["guildChest"] = new JsonObject
        {
            ["chest"] = Wire.List(request.Player.GiveLoot(chest.Loot)
                .Select(goods => new JsonObject { ["type"] = (int)goods.Type, ["id"] = goods.Id, ["count"] = goods.Count })),
        };
    }

    [Hears(Deed.QuestFinished, Deed.BossBeaten, Deed.ArenaWon, Deed.DailyQuestDone, Deed.Summoned, Deed.RaidAttacked, Deed.WarFought)]
    public static void Count(Player player, Done done) => AddPoints(player, PointsOfDeed[done.Deed] * done.Count);

    [Hears(Deed.Paid)]
    public static void CountPurchase(Player player, Done done) =>
        AddPoints(player, GemPackage.All.FirstOrDefault(package => package.Id == done.Subject)?.GuildPoints ?? 0);

    /// <summary>Adds to the points of the player's guild, if they have one; some VIP levels add a share on top.</summary>
    public static void AddPoints(Player player, int points)
    {
        if (Guilds.Of(player) is not { } guild)
            return;
        if (Vip.VipLevel.Of(player) is { GuildBonus: > 0 })
            points += player.Random.ShareOf(points, (int)player.World.StaticData["VIPGGPExtra"]!);
        guild.GiftPoints.Add(player.Turn, points);
        PlanWeekEnd(player.Turn, guild);
    }

    /// <summary>Earlier versions sent nothing at the end of a week, so the points of this one have planned nothing.</summary>
    [MendsRealm("GuildRecord.GiftPoints")]
    public static void PlanWeekEnd(Turn turn)
    {
        foreach (var guild in turn.Records<GuildRecord>().Where(guild => guild.HasRealMember && guild.GiftPoints.ThisWeek(turn) > 0))
            PlanWeekEnd(turn, guild);
    }

    /// <summary>The chests begin anew, so what was unlocked and nobody opened comes by mail.</summary>
    [OnAgenda(WeekEnd)]
    public static void SendUnopened(Turn turn, AgendaEntry entry)
    {
        if (Guilds.Find(turn, entry.Id) is not { } guild)
            return;

        int points = guild.GiftPoints.LastWeek(turn);
        foreach (var player in guild.Members.Where(member => Player.IsReal(member.Uid)).Select(member => turn.Other(member.Uid)))
        {
            var opened = player.Section<CollectedGifts>().Chests;
            Mail.Send(player, "guild_gifts", GiftChest.All.SelectMany(chest => Loot.Roll(
                chest.Loot, player.Random, times: chest.UnlockedAt(points) - (opened.GetValueOrDefault(chest.Level)?.LastWeek(turn) ?? 0))));
        }
    }

    private static void PlanWeekEnd(Turn turn, GuildRecord guild) =>
        turn.Agenda.Plan(Calendar.At(WeeklyCount.Line, turn.Now).End, WeekEnd, guild.Id);

    private static int CollectedOf(Player player, GiftChest chest) =>
        player.Section<CollectedGifts>().Chests.GetValueOrDefault(chest.Level)?.ThisWeek(player.Turn) ?? 0;
}
