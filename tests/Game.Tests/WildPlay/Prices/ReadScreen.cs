using System.Globalization;
using System.Text.RegularExpressions;
using LocalServer.Players;

namespace Game.Tests.WildPlay.Prices;

/// <summary>The numbers that stood on a screen, and by which of them it told of a price or a reward.</summary>
internal sealed partial class ReadScreen
{
    /// <summary>What a corner of many screens counts.</summary>
    private static readonly string[] Purse =
    [
        .. new[] { PlayerValue.Gems, PlayerValue.RealmGems, PlayerValue.Gold, PlayerValue.FriendPoints, PlayerValue.Stamina, PlayerValue.Mana }
            .Select(value => Goods.Of(value, 0).Kind),
        Till.NightmareStamina, Till.NightmareMana, Till.Endurance,
    ];

    private readonly HashSet<long> numbers = [];

    /// <summary>Those that are written as amounts, "x5", and where.</summary>
    private readonly HashSet<(Label Place, long Amount)> amounts = [];

    /// <summary>How many things of a kind lie side by side.</summary>
    private readonly HashSet<int> rows;

    private ReadScreen(ViewObject place)
    {
        rows = [.. place.GetAll<TouchBox>().CountBy(box => box.Object.Path).Select(row => row.Value)];
        // Also what a list has half scrolled away. What stands around all screens names no price.
        foreach (var (label, number) in place.GetAll<Label>()
            .Where(label => label.GetInParents<TopStatusBar>() == null && label.GetInParents<ABP>() == null
                && label.GetInParents<ZFChatPanel>() == null)
            .SelectMany(label => Number().Matches(label.LaidOutText).Select(number => (label, number))))
        {
            long value = long.Parse(number.Groups["value"].Value, CultureInfo.InvariantCulture);
            numbers.Add(value);
            if (number.Groups["times"].Success)
                amounts.Add((label, value));
        }
    }

    public bool IsEmpty => numbers.Count == 0;

    public static ReadScreen Now() => new(World.Root);

    /// <summary>Only what belongs to a thing: the smallest group around it that has numbers. None where the whole view has none.</summary>
    public static ReadScreen Around(TouchBox thing)
    {
        // A lesson's frame stands for what it lies over, and a button of the side bar speaks of the whole screen.
        if (thing.GetInParents<FTEContextView>() != null || thing.GetInParents<ToolBarTemplate>() != null)
            return Now();
        var group = new ReadScreen(thing.Object);
        var allViews = MainContainer.instance!.RootPanel.Object;
        for (var place = thing.Object.Parent; group.numbers.Count == 0 && place != null && place != allViews; place = place.Parent)
            group = new ReadScreen(place);
        return group;
    }

    /// <summary>Takes over what a later screen shows of the same rewards.</summary>
    public void Add(ReadScreen later) => amounts.UnionWith(later.amounts);

    /// <param name="before">What the player was looking at when a reward came. Some of it may stand there, and the rest here.</param>
    public bool Tells(Till.Change change, ReadScreen? before = null) =>
        numbers.Contains(Math.Abs(change.Count))
        || (change.Count > 0 && AddUpTo(change.Count, before == null ? amounts : amounts.Union(before.amounts)))
        || (!Purse.Contains(change.Kind) && ShowsStock(change.Total));

    /// <summary>Each of some things side by side has its price, as the fields of a card to scratch have.</summary>
    public bool ShowsAsMany(Till.Change price) => !Purse.Contains(price.Kind) && rows.Contains(-price.Count);

    public override string ToString() => string.Join(' ', numbers.Order());

    /// <summary>A bar shows what there is now, and a slot what would be left. That says nothing about what is always in sight.</summary>
    private bool ShowsStock(int total) => total > 0 && numbers.Contains(total);

    /// <summary>Several rewards of a kind may stand side by side.</summary>
    private static bool AddUpTo(long sum, IEnumerable<(Label Place, long Amount)> amounts)
    {
        HashSet<long> sums = [0];
        foreach ((_, long amount) in amounts)
            sums.UnionWith([.. sums.Select(part => part + amount).Where(part => part <= sum)]);
        return sums.Contains(sum);
    }

    [GeneratedRegex("(?<times>x ?)?(?<![0-9:])(?<value>[0-9]{1,18})(?![0-9:%]|[.][0-9])")]
    private static partial Regex Number();
}
