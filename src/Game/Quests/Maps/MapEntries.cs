namespace Game.Quests.Maps;

/// <summary>
/// Where the world map hands over to other features. Each owner declares its entry with <see cref="OpenWithAttribute"/> and
/// gets the id of the map or event.
/// </summary>
public static class MapEntries
{
    public const string GuildBosses = Prefix + MapKinds.Guild;
    public const string BossTower = Prefix + MapKinds.BossTower;
    public const string SecretArea = Prefix + MapKinds.SecretArea;
    public const string DragonNest = Prefix + MapKinds.DragonNest;
    public const string Maze = Prefix + MapKinds.Maze;
    public const string Siege = Prefix + MapKinds.Siege;
    public const string MagicBoat = Prefix + MapKinds.MagicBoat;
    public const string PirateBoat = Prefix + MapKinds.PirateBoat;

    /// <summary>A city event's sweep: by its row in the area list, or in place of the map while one runs.</summary>
    public const string Sweep = Prefix + "sweep";

    /// <summary>The list of world bosses, asked for on the map.</summary>
    public const string WorldBosses = Prefix + "worldBossList";

    /// <summary>The same, asked for during a walk.</summary>
    public const string WorldBossesOnWalk = Prefix + "worldBossListOnWalk";

    public const string WorldBossRanking = Prefix + "worldBossRanking";

    private const string Prefix = "map_";

    public static void Open(CityBaseVO map) => Open(Prefix + map.mapType, map.id);

    public static void Open(string entry, string? id)
    {
        if (!Destinations.OpenWith(entry, id))
            SideBarClickCommand.Open(entry, id);
    }
}
