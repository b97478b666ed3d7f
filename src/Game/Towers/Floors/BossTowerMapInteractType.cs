namespace Game.Towers.Floors;

/// <summary>What an interaction turned out to be.</summary>
public enum BossTowerMapInteractType
{
    None = 0,
    enter = 1,
    exit = 2,
    boss = 3,
    chest = 4,

    /// <summary>A fight against a robot opponent.</summary>
    robot = 5,
}
