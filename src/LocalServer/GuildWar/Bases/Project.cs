using System.Globalization;
using LocalServer.Guild;
using LocalServer.Inventory;

namespace LocalServer.GuildWar.Bases;

/// <summary>One upgrade of one building as it stands in this turn: what it needs next, and whether members can give it.</summary>
public sealed class Project(Turn turn, GuildRecord guild, Building building, UpgradeKind kind)
{
    /// <summary>Gold that an item counts for each gem that it is worth.</summary>
    private const int ItemRate = 100;

    private const int GoldPerMight = 200;
    private const int AtHighestLevel = -1;

    private readonly BaseUpgrade upgrade = BaseUpgrade.All[kind];
    private readonly Construction work = building.Works.GetValueOrDefault(kind) ?? throw new Refusal(ErrorCode.NotThere);

    public bool IsOpen => !IsRunning && Level < upgrade.Levels && HasGuildLevel && HasForerunner;

    public bool IsBegun => work.Donated.Count > 0;

    /// <summary>What is still missing for the next level: first the gold, then the items.</summary>
    public Goods[] Missing => [.. Price.Select(goods => goods with { Count = goods.Count - DonatedOf(goods) })];

    private int Level => work.LevelAt(turn.Now);

    private int NextLevel => Math.Min(Level + 1, upgrade.Levels);

    private bool IsRunning => work.IsRunning(turn.Now);

    private bool HasGuildLevel => guild.Level >= upgrade.GuildLevelFor(NextLevel);

    private bool HasForerunner => upgrade.After is not { } first || building.Works[first].LevelAt(turn.Now) >= upgrade.AfterLevel;

    private Goods[] Price => upgrade.PriceOf(NextLevel);

    private int Goal => Price.Sum(WorthOf);

    private int Gathered => Goal - Missing.Sum(WorthOf);

    /// <summary>All that members can donate to now.</summary>
    public static IEnumerable<Project> Open(Turn turn, GuildRecord guild) => GuildBase.Of(turn, guild).Buildings
        .SelectMany(building => building.Kind.Upgrades.Select(upgrade => new Project(turn, guild, building, upgrade)))
        .Where(project => project.IsOpen);

    /// <summary>Takes the gifts from the member. The last one sets the builders to work.</summary>
    public void Accept(Player member, IReadOnlyCollection<Goods> gifts)
    {
        Refusal.Unless(IsOpen, BaseError.DonationsClosed);
        foreach (var gift in gifts)
        {
            Refusal.Unless(Missing.Any(missing => missing.Kind == gift.Kind && missing.Count >= gift.Count), BaseError.MoreThanNeeded);
            member.Pay(gift);
            work.Donated[gift.Kind] = DonatedOf(gift) + gift.Count;
        }

        // What is too little for one might counts with the next gift.
        int before = member.Tally(Deed.GuildDonated);
        member.Did(Deed.GuildDonated, gifts.Sum(WorthOf));
        member.Did(Deed.MightEarned, member.Tally(Deed.GuildDonated) / GoldPerMight - before / GoldPerMight);
        if (Gathered < Goal)
            return;

        work.ReadyAt = turn.Now + upgrade.SecondsFor(++work.Paid);
        work.Donated.Clear();
    }

    /// <summary>As the list of a building's upgrades shows it.</summary>
    public JsonObject ToRow()
    {
        var row = Common();
        row["level"] = Level == upgrade.Levels ? AtHighestLevel : Level;
        row["enabledonatetag"] = IsOpen;
        row["guildLV"] = Level < upgrade.Levels && !HasGuildLevel ? upgrade.GuildLevelFor(NextLevel) : 0;
        (row["relyid"], row["relylevel"]) = HasForerunner ? (0, 0) : ((int)upgrade.After!, upgrade.AfterLevel);
        row["desc"] = Wire.List([Level * upgrade.Step, NextLevel * upgrade.Step]);
        return row;
    }

    /// <summary>As the donation dialog shows it.</summary>
    public JsonObject ToDonation(int donatedToday, int dailyLimit)
    {
        var donation = Common();
        donation["level"] = Level;
        (donation["goldAll"], donation["goldHave"], donation["itemRate"]) = (Goal, Gathered, ItemRate);
        (donation["donatedToday"], donation["donateLimit"]) = (donatedToday, dailyLimit);
        donation["desc"] = Wire.List(new[] { Level, NextLevel }.Select(level => (level * upgrade.Step).ToString(CultureInfo.InvariantCulture)));
        donation["items"] = Wire.List(Price.Skip(1).Select(item => new JsonObject
        {
            ["count"] = item.Count, ["donated"] = DonatedOf(item), ["gems"] = GemsOf(item), ["extra"] = item.ToJson(),
        }));
        return donation;
    }

    private JsonObject Common() => new()
    {
        ["donateId"] = (int)kind, ["gold"] = Price[0].Count, ["goldDonated"] = DonatedOf(Price[0]), ["donatedPer"] = (float)Gathered / Goal,
        ["upgradeTag"] = IsRunning, ["leftTime"] = Math.Max(0, work.ReadyAt - turn.Now), ["totaltime"] = upgrade.SecondsFor(NextLevel),
    };

    private int DonatedOf(Goods goods) => IsRunning ? goods.Count : work.Donated.GetValueOrDefault(goods.Kind);

    /// <summary>What the shop asks for one, in gems or in gold.</summary>
    private int GemsOf(Goods item)
    {
        var price = ItemShop.PriceOf(turn.World.Item(item.Id)!.Price, 1);
        return price.Kind == Goods.Gold(0).Kind ? price.Count / ItemRate : price.Count;
    }

    private int WorthOf(Goods goods) => goods.Type == GoodsType.Item ? goods.Count * GemsOf(goods) * ItemRate : goods.Count;
}
