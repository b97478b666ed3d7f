namespace Tools.Bench;

/// <summary>Three new rivals in an arena, whom the server chooses by trial battles.</summary>
internal sealed class ArenaRivals : Figure
{
    private const int Draws = 20;

    public override string Name => "arena_rivals";

    public override double? Most => 100;

    public override double Measure()
    {
        using var visit = new ServerVisit();
        visit.Reach("arena.colosseum");
        string arena = $"&bigArena=1&childArena={visit.Post("ArenaService.getBigArena", "")["children"]![0]!["childId"]}";
        visit.Post("ArenaService.enterSmallArena", arena);
        return Samples.MedianOf(Draws, () => visit.Post("ArenaService.refreshSmallArena", arena));
    }
}
