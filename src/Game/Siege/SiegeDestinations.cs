namespace Game.Siege;

[Destinations]
internal static class SiegeDestinations
{
    // Steps and attacks take ordinary stamina and mana, which the bars and the versus screen only reckon with in the normal mode.
    [GoTo(ApplicationFacade.MODULE_CASTLE_WORLD_MAP)]
    private static void OpenMap()
    {
        if (PlayerSettingsProxy.IsNightmareQuest)
            PlayerSettingsProxy.crtQuestMode = QuestMode.EQM_Normal;
        CastleSiegeProxy.Instance?.getCastles();
    }

    [OpenWith(MapEntries.Siege)]
    private static void OpenFromWorldMap(string? _) => OpenMap();

    [GoTo(ApplicationFacade.MODULE_CASTLE_SIEGE_RANK)]
    private static void OpenRankings() => CastleSiegeProxy.Instance?.getCastleRank();
}
