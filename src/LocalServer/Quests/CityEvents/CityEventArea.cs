using System.Globalization;
using LocalServer.World;

namespace LocalServer.Quests.CityEvents;

/// <summary>
/// An endless road of the city event. Its texts are "cityevent.area.NUMBER.name" and ".des", with {0} for the bonus and {1} for the bounty.
/// </summary>
/// <param name="Cost">Stamina for a step.</param>
/// <param name="Bonus">Per cent more score for the same stamina.</param>
/// <param name="Strength">Of a party for which its boss is a match.</param>
/// <param name="Bounty">The score for beating its boss.</param>
public sealed record CityEventArea(int Number, int Cost, int Bonus, int Boss, int Strength, int Bounty, string Scene)
{
    public static IReadOnlyList<CityEventArea> All { get; } =
    [
        .. DataRow.Read(DataFiles.PathOf("Quests", "cityEventAreas.table")).Select(row => new CityEventArea(
            row.Number("number"), row.Number("cost"), row.Number("bonus"),
            row.Number("boss"), row.Number("strength"), row.Number("bounty"), row["scene"])),
    ];

    /// <summary>The event's id, "_" and the area's number.</summary>
    public string IdIn(CityEvent fair) => FormattableString.Invariant($"{fair.Id}_{Number}");

    public string Text(Request request, string which) => string.Format(
        CultureInfo.InvariantCulture,
        request.World.TextOf(FormattableString.Invariant($"cityevent.area.{Number}.{which}"), request.Language),
        Bonus,
        Bounty);
}
