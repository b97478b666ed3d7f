namespace Game.Siege.Records;

public enum DefenseItemType
{
    WALL = 1,
    GATE = 2,
    TROOPS = 3,
    LORD = 4,
    GARRISON = 5,
}
