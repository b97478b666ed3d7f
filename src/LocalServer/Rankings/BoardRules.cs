using System.Collections.Concurrent;
using System.Globalization;
using LocalServer.World;

namespace LocalServer.Rankings;

/// <summary>What kind of board it is: a line of a mode's "boards.table".</summary>
/// <param name="CalendarKey">Each edition of this calendar line has a list of its own; "-" for one list for ever.</param>
/// <param name="Levels">The inhabitants who take part, written "5-19" or "5-".</param>
/// <param name="Daily">What ordinary play earns somebody in a day while the board runs. A guild earns what its members do.</param>
internal sealed record BoardRules(
    string Key, BoardRules.Ranked Ranks, string CalendarKey, (int Least, int Most) Levels, int Daily, BoardRules.Growth Grows)
{
    private static readonly ILookup<string, RewardTier> AllTiers = DataFiles.All("*boardTiers.table").SelectMany(DataRow.Read)
        .ToLookup(row => row["board"], row => new RewardTier(row.Number("from"), row.Number("to"), Goods.List(row["rewards"])));

    public enum Ranked
    {
        Players,
        Guilds,
    }

    public enum Growth
    {
        /// <summary>Wins and the like: the strong earn a little more.</summary>
        Even,

        /// <summary>Damage and the like: the daily figure is for each 1,000 of strength.</summary>
        ByStrength,

        /// <summary>Victories over each other: the stronger of two has more. <see cref="Contest"/> has the details.</summary>
        Contest,
    }

    /// <summary>By key. Tests add their own.</summary>
    public static ConcurrentDictionary<string, BoardRules> All { get; } =
        new(DataFiles.All("*boards.table").SelectMany(DataRow.Read).Select(Read).ToDictionary(rules => rules.Key));

    /// <summary>Its lines of a "boardTiers.table".</summary>
    public IReadOnlyList<RewardTier> Tiers { get; init; } = [];

    /// <summary>What a party may cost in these battles; null for no limit. The column "cost" may be missing.</summary>
    public int? MostCost { get; init; }

    /// <summary>The merit that a victory brings on average. The column may be missing.</summary>
    public int Merit { get; init; }

    /// <summary>Its rewards come by mail with the text "attachment.source." + this.</summary>
    public string MailSource { get; init; } = "ranking_" + Key.Replace('.', '_');

    public CalendarLine? Line => CalendarKey == "-" ? null : Calendar.Line(CalendarKey);

    public bool Admits(Inhabitant inhabitant) => inhabitant.Level >= Levels.Least && inhabitant.Level <= Levels.Most;

    private static BoardRules Read(DataRow row)
    {
        int[] levels = Array.ConvertAll(row["levels"]
            .Split('-'), level => level == "" ? int.MaxValue : int.Parse(level, CultureInfo.InvariantCulture));
        return new BoardRules(
            row["key"], row.Choice<Ranked>("ranks"), row["calendar"], (levels[0], levels[1]), row.Number("daily"), row.Choice<Growth>("grows"))
        {
            Tiers = [.. AllTiers[row["key"]]],
            MostCost = row.Columns.Contains("cost") && row["cost"] != "-" ? row.Number("cost") : null,
            Merit = row.Columns.Contains("merit") ? row.Number("merit") : 0,
        };
    }
}
