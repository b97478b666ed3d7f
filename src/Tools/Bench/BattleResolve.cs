using System.Diagnostics;
using LocalServer.Battle;
using LocalServer.Decks;

namespace Tools.Bench;

/// <summary>A battle between two full parties, with its record.</summary>
internal sealed class BattleResolve : Figure
{
    private const int Battles = 2_000;
    private const int Strength = 40_000;

    public override string Name => "battle_resolve";

    public override double? Most => 2;

    public override double Measure()
    {
        var luck = new Random(1);
        Side[] sides = [.. Enumerable.Range(0, 21).Select(_ => new Side(PartyMaker.Recruit(Strength, Party.Squads, luck)))];
        Fight(sides, Battles / 4);
        var watch = Stopwatch.StartNew();
        Fight(sides, Battles);
        return watch.Elapsed.TotalMilliseconds / Battles;
    }

    private static void Fight(Side[] sides, int battles)
    {
        for (int seed = 0; seed < battles; seed++)
            Resolver.Fight(sides[seed % sides.Length], sides[(seed + 1) % sides.Length], Rules.Usual, seed);
    }
}
