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

    private const int Trials = 24;

    private const int Peers = 5;

    /// <summary>Those who are near by their cards, of whom the nearest by all that they have are taken.</summary>
    private const int Shortlist = 6;

    /// <summary>Rivals for the best party that the player can send.</summary>
    public static IReadOnlyList<Face> For(Player player, Difficulty difficulty, int count = 1, Func<Face, bool>? filter = null)
    {
        var party = Parties.Strongest(player);
        var real = Near(
            player, StrengthFor(party.Strength, difficulty), count + Shortlist, face => !face.IsInhabitant && filter?.Invoke(face) != false);
        var near = Near(player, StrengthFor(InGear(player, party.Strength, party), difficulty), count + Shortlist, filter).Union(real);
        var own = Side.Of(player, party);
        int wanted = StrengthFor(own.Strength, difficulty);
        return [.. Sort(player.Turn, near, wanted, face => StrengthAgainst(own, Side.Of(player.Turn.Other(face.Uid)))).Take(count)];
    }

    /// <summary>
    /// How strong a rival proves in trial battles against this side. Clans and skills that suit each other badly make two rivals
    /// of the same <see cref="Side.Strength"/> as unlike as an easy and a hard one.
    /// </summary>
    public static int StrengthAgainst(Side own, Side rival)
    {
        int won = Resolver.CountVictories(own, rival, Rules.Usual, Trials);
        return (int)(own.Strength * Math.Pow((Trials - won + 0.5) / (won + 0.5), 1 / Steepness));
    }

    /// <summary>Those who are nearest to this strength, real players first, never the player. Fewer only if fewer fit the filter.</summary>
    /// <param name="strengthOf">For a mode in which they field something other than their current parties.</param>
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

    /// <summary>The nearest first by what they really field, and real players before inhabitants.</summary>
    public static IEnumerable<Face> Sort(Turn turn, IEnumerable<Face> faces, int strength, Func<Face, int> fielded) => faces
        .Select(face => (Face: face, Distance: Distance(fielded(face), strength)))
        .OrderBy(rival => rival.Face.IsInhabitant || rival.Distance > RealReach)
        .ThenBy(rival => rival.Distance + Blur * turn.Random.NextDouble())
        .Select(rival => rival.Face);

    /// <summary>
    /// What cards of this strength are worth in this player's hands. Inhabitants of the same strength have equipment, talents
    /// and combos too, so only the difference between theirs and the player's counts.
    /// </summary>
    /// <param name="party">The party that fights; null for the current one.</param>
    /// <param name="sideOf">What a mode adds to the parties; null for what counts everywhere.</param>
    public static int InGear(Player player, int strength, Party? party = null, Func<Player, Party?, Side>? sideOf = null)
    {
        sideOf ??= Side.Of;
        double usual = Faces.All(player.Turn)
            .Where(face => face.IsInhabitant && face.Uid != player.Uid)
            .OrderBy(face => Distance(face.Strength, strength))
            .Take(Peers)
            .Average(face => sideOf(player.Turn.Other(face.Uid), null).Boost);
        return (int)(strength * sideOf(player, party).Boost / usual);
    }

    public static int StrengthFor(int strength, Difficulty difficulty) =>
        (int)(strength * difficulty switch { Difficulty.Easy => 0.75, Difficulty.Normal => 0.95, _ => 1.15 });

    /// <summary>Decides a fight that nobody can watch.</summary>
    public static bool Beats(int strength, int other, Random luck) =>
        luck.NextDouble() < 1 / (1 + Math.Pow(Math.Max(1.0, other) / Math.Max(1, strength), Steepness));

    internal static double Distance(long strength, long other) => Math.Abs(Math.Log(Math.Max(1.0, strength) / Math.Max(1, other)));
}
