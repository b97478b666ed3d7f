namespace Game.Battle.Playback;

/// <summary>Lets a developer step through a battle round by round.</summary>
public sealed class DevBattleReplayData
{
    /// <summary>When off, each round waits for the developer.</summary>
    public bool AutoPlay = true;

    public int StepSize;
    public int CurrentStep;
}
