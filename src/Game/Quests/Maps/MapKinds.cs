namespace Game.Quests.Maps;

/// <summary>The values of <see cref="CityBaseVO.mapType"/>.</summary>
public static class MapKinds
{
    public const string City = "default";
    public const string Guild = "guild";
    public const string CityEvent = "cityEvent";
    public const string WorldBoss = "worldBoss";
    public const string BossTower = "bossTower";
    public const string SecretArea = "mysteries";
    public const string DragonNest = "dragons";
    public const string Maze = "maze";
    public const string Siege = "siege";
    public const string MagicBoat = "magicboat";
    public const string PirateBoat = "pirateBoat";

    /// <summary>A city with areas that stays for a while.</summary>
    public static bool IsEvent(this CityBaseVO map) => map.mapType is CityEvent or WorldBoss;

    public static bool IsBoat(this CityBaseVO map) => map.mapType is MagicBoat or PirateBoat;

    /// <summary>Only leads to the screen of another feature.</summary>
    public static bool IsDoor(this CityBaseVO map) => map.IsBoat() || map.mapType is BossTower or SecretArea or DragonNest or Maze or Siege;
}
