namespace Game.Quests.Dragons;

public enum DragonNestStatus
{
    None = 0,

    /// <summary>A run was left before its end.</summary>
    InBattle = 1,
}
