namespace Game.Guild.Raids;

[Destinations]
internal static class RaidDestinations
{
    [OpenWith(MapEntries.GuildBosses)]
    private static void ListBosses(string? mapId) => GuildBossProxy.Instance?.GetGuildBossList(mapId);
}
