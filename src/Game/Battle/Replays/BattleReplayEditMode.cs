namespace Game.Battle.Replays;

public enum BattleReplayEditMode
{
    /// <summary>Watch and delete.</summary>
    Normal = 0,

    /// <summary>Choose a slot for the battle just played.</summary>
    Save = 1,
}
