namespace Game.Player;

/// <summary>What the client notes about a player record.</summary>
public struct S_PlayerInfoFix
{
    /// <summary>The real seconds since start at which the record arrived. All its countdowns run from here.</summary>
    public float updateTime;
}
