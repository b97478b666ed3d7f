using LocalServer.Battle;
using LocalServer.Decks;

namespace LocalServer.People;

/// <summary>Finds opponents by strength. Nobody is scaled to fit.</summary>
public static class Rivals
{
    /// <summary>Real players who are this near go before inhabitants; as a ratio's logarithm, about a tenth.</summary>
    private const double RealReach = 0.1;

    /// <summary>How much luck may change a distance, so that asking again brings other faces.</summary>
    private const double Blur = 0.08;

    /// <summary>Fits the chances of real battles: 9, 6 and 3 in 10 against an easy, a normal and a hard rival.</summary>
    private const double Steepness = 7.5;

    /// <summary>Rivals for the best party that the player can send.</summary>
    public static IReadOnlyList<Face> For(Player player, Difficulty difficulty, int count = 1, Func<Face, bool>? filter = null) =>
        Near(player, StrengthFor(InGear(player, Parties.BestStrength(player)), difficulty), count, filter);

    /// <summary>Those who are nearest to this strength, real players first, never the player. Fewer only if fewer fit the filter.</summary>
    /// <param name="strengthOf">For a mode in which they field something else than their current parties.</param>
    public static IReadOnlyList<Face> Near(
        Player player, int strength, int count = 1, Func<Face, bool>? filter = null, Func<Face, int>? strengthOf = null) =>
        Near(player.Turn, strength, count, face => face.Uid != player.Uid && filter?.Invoke(face) != false, strengthOf);

    public static IReadOnlyList<Face> Near(
        Turn turn, int strength, int count = 1, Func<Face, bool>? filter = null, Func<Face, int>? strengthOf = null) => [.. Faces.All(turn)
        .Where(face => face.Strength > 0 && filter?.Invoke(face) != false)
        .Select(face => (Face: face, Distance: Distance(strengthOf?.Invoke(face) ?? face.Strength, strength)))
        .OrderBy(rival => rival.Face.IsInhabitant || rival.Distance > RealReach)
        .ThenBy(rival => rival.Distance + Blur * turn.Random.NextDouble())
        .Take(count)
        .Select(rival => rival.Face)];

    /// <summary>
    /// What cards of this strength are worth in this player's hands. Inhabitants of the same strength have equipment and talents
    /// too, so only what the player has more or less than they counts.
    /// </summary>
    /// <param name="party">The party that fights; null for the current one.</param>
    public static int InGear(Player player, int strength, Party? party = null)
    {
        var peer = Faces.All(player.Turn).Where(face => face.IsInhabitant && face.Uid != player.Uid).MinBy(face => Distance(face.Strength, strength))!;
        return (int)(strength * Side.Of(player, party).Boost / Side.Of(player.Turn.Other(peer.Uid)).Boost);
    }

    public static int StrengthFor(int strength, Difficulty difficulty) =>
        (int)(strength * difficulty switch { Difficulty.Easy => 0.75, Difficulty.Normal => 0.95, _ => 1.15 });

    /// <summary>Decides a fight that nobody can watch.</summary>
    public static bool Beats(int strength, int other, Random luck) =>
        luck.NextDouble() < 1 / (1 + Math.Pow(Math.Max(1.0, other) / Math.Max(1, strength), Steepness));

    internal static double Distance(long strength, long other) => Math.Abs(Math.Log(Math.Max(1.0, strength) / Math.Max(1, other)));
}
