using System.Globalization;
using System.Text.RegularExpressions;
using LocalServer.Players;

namespace Game.Tests.WildPlay;

/// <summary>The numbers that stood on a screen, and by which of them it told of a price or a reward.</summary>
internal sealed partial class ReadScreen
{
    private readonly HashSet<long> numbers = [];

    /// <summary>Those that are written as amounts, "x5".</summary>
    private readonly List<long> amounts = [];

    private ReadScreen()
    {
        // Also what a list has half scrolled away.
        foreach (Match number in World.Root.GetAll<Label>().SelectMany(label => Number().Matches(label.LaidOutText)))
        {
            long value = long.Parse(number.Groups["value"].Value, CultureInfo.InvariantCulture);
            numbers.Add(value);
            if (number.Groups["times"].Success)
                amounts.Add(value);
        }
    }

    public static ReadScreen Now() => new();

    /// <summary>Several rewards of a kind may stand side by side.</summary>
    public bool Tells(Till.Change change) => numbers.Contains(Math.Abs(change.Count)) || (change.Count > 0 && AddUpTo(change.Count));

    /// <summary>A bar shows what there is now.</summary>
    public bool ShowsRefill(Till.Change gain) =>
        numbers.Contains(gain.Total) && (gain.Kind == Goods.Of(PlayerValue.Stamina, 0).Kind || gain.Kind == Goods.Of(PlayerValue.Mana, 0).Kind);

    public override string ToString() => string.Join(' ', numbers.Order());

    private bool AddUpTo(long sum)
    {
        HashSet<long> sums = [0];
        foreach (long amount in amounts)
            sums.UnionWith([.. sums.Select(part => part + amount).Where(part => part <= sum)]);
        return sums.Contains(sum);
    }

    [GeneratedRegex("(?<times>x ?)?(?<value>[0-9]{1,18})")]
    private static partial Regex Number();
}
