namespace Game.Towers.Floors;

/// <summary>How the player stands in the boss tower.</summary>
public sealed class BossTowerMapStateVO
{
    /// <summary>Seconds for a point of endurance.</summary>
    public int enduranceRecoverySpeed;

    /// <summary>Seconds of the wait for the next point that have passed.</summary>
    public int enduranceRecoveryLeftTime;

    public int enduranceNum;
    public int enduranceNumMax;
    public int tokenNum;
    public int tokenNumMax;

    // Opened and beaten on this floor.
    public int treasureNum;
    public int treasureNumMax;
    public int bossNum;
    public int bossNumMax;
}
