namespace Game.Towers.Climb;

public enum FloorType
{
    TowerFloor = 0,

    /// <summary>A chest that can be claimed once.</summary>
    Rewards = 1,

    Optional = 2,
}
