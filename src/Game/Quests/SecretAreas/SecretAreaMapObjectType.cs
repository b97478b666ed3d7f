namespace Game.Quests.SecretAreas;

public enum SecretAreaMapObjectType
{
    None = 0,
    Guard = 1,
    GiantGuard = 2,
    Treasure = 3,

    /// <summary>The exit.</summary>
    Export = 4,
    Player = 5,
}
