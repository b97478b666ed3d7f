namespace Game.Siege;

[Destinations]
internal static class SiegeDestinations
{
    [GoTo(ApplicationFacade.MODULE_CASTLE_WORLD_MAP)]
    private static void OpenMap() => CastleSiegeProxy.Instance?.getCastles();

    [OpenWith(MapEntries.Siege)]
    private static void OpenFromWorldMap(string? _) => OpenMap();

    [GoTo(ApplicationFacade.MODULE_CASTLE_SIEGE_RANK)]
    private static void OpenRankings() => CastleSiegeProxy.Instance?.getCastleRank();
}
