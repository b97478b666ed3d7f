namespace Game.Siege.Records;

/// <summary>What holds for all castles. Times are hours.</summary>
public sealed class CastleCommon
{
    /// <summary>The votes with which a guild claims a castle.</summary>
    public float claimNum;

    public float siegeTime;
    public float combatTime;
    public float recoveryTime;
    public float claimTime;
    public float protectionTime;
    public float injuryTime;
    public float centerFactor;
}
