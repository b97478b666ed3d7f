namespace Game.Server;

public sealed class ExtraVO
{
    /// <summary>Seconds that maintenance still takes.</summary>
    public int maintainanceRemain;

    /// <summary>Seconds until the player's suspension ends.</summary>
    public int banDownCount;
}
