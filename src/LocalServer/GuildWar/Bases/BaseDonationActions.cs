using System.Globalization;
using LocalServer.Guild;

namespace LocalServer.GuildWar.Bases;

/// <summary>Members raise the buildings of their base together.</summary>
public static class BaseDonationActions
{
    private const int UsualLimit = 20_000, LimitPerLevel = 1_000;
    private const int VipParts = 10_000;

    /// <summary>The most gold, and the most of each item, that an inhabitant gives at a time.</summary>
    private const int InhabitantsGift = 3_000, InhabitantsItems = 4;

    [Action("DonateService.getUpgrades")]
    public static void List(Request request, JsonObject reply)
    {
        var guild = Guilds.Require(request.Player);
        var home = GuildBase.Of(request, guild);
        var building = home.At(request.Int("buildId"));
        reply["buildInfo"] = home.Describe(request, guild, building);
        reply["upgrades"] = Wire.List(building.Kind.Upgrades.Select(upgrade => new Project(request, guild, building, upgrade).ToRow()));
    }

    [Action("DonateService.getOneUpgrade")]
    public static void Show(Request request, JsonObject reply) => Describe(request.Player, Named(request), reply);

    [Action("DonateService.doDonate")]
    public static void Donate(Request request, JsonObject reply)
    {
        var player = request.Player;
        var project = Named(request);
        int gold = request.IntOr("gold", 0, least: 1);
        var gifts = request.TextOr("items", "").Split(',', StringSplitOptions.RemoveEmptyEntries).Select(ReadItem).ToList();
        if (gold > 0)
            gifts.Add(Goods.Gold(gold));
        Refusal.Unless(gifts.Count > 0, ErrorCode.Malformed);

        var donor = player.Section<Donor>();
        Refusal.Unless(gold == 0 || gold <= LimitOf(player) - donor.Gold, BaseError.DailyLimit);
        donor.Gold += gold;
        project.Accept(player, gifts);
        Describe(player, project, reply);
    }

    /// <summary>A comrade chips in, above all where somebody has made a start.</summary>
    [Habit("base.donate", timesADay: 10)]
    public static void ChipIn(Player player)
    {
        var turn = player.Turn;
        if (Guilds.Of(player) is not { } guild || Inhabitants.Pick(turn, face => face.GuildId == guild.Id) is not { } comrade)
            return;
        Project[] open = [.. Project.Open(turn, guild)];
        comrade.Random.Shuffle(open);
        if (open.MaxBy(project => project.IsBegun) is not { } chosen)
            return;

        Goods[] gifts = [.. chosen.Missing
            .Where(missing => missing.Count > 0)
            .Select(missing => missing with
            {
                Count = Math.Min(missing.Count, missing.Type == GoodsType.Item ? InhabitantsItems : InhabitantsGift),
            })];
        comrade.Give(gifts);
        chosen.Accept(comrade, gifts);
    }

    private static Project Named(Request request)
    {
        var guild = Guilds.Require(request.Player);
        return new Project(request, guild, GuildBase.Of(request, guild).At(request.Int("buildId")), (UpgradeKind)request.Int("donateId"));
    }

    private static void Describe(Player player, Project project, JsonObject reply) =>
        reply["donate"] = project.ToDonation(player.Section<Donor>().Gold, LimitOf(player));

    private static int LimitOf(Player player)
    {
        int limit = UsualLimit + LimitPerLevel * player.Section<Progress>().Level;
        return limit + (int)((long)limit * (Vip.VipLevel.Of(player)?.Donation ?? 0) / VipParts);
    }

    /// <summary>"id:count".</summary>
    private static Goods ReadItem(string text) =>
        text.Split(':') is [var id, var count] && IsCount(id, out int item) && IsCount(count, out int number)
            ? Goods.Item(item, number)
            : throw new Refusal(ErrorCode.Malformed);

    private static bool IsCount(string text, out int number) =>
        int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out number) && number > 0;
}
