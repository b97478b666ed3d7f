namespace Game.GuildWar;

/// <summary>The guild's battlefield. Times are game clock seconds.</summary>
public sealed class GuildWarInfo
{
    /// <summary>The battlefield has not been created yet.</summary>
    public const int ST_WAIT_BF = 0;

    /// <summary>The war has not started.</summary>
    public const int ST_BF_NOWAR = 1;

    /// <summary>The war is running without the player.</summary>
    public const int ST_WAR_NOJOIN = 2;

    /// <summary>The war is running and the player has joined.</summary>
    public const int ST_WAR_JOINED = 3;

    public int status;
    public bool entered;
    public long battleFieldStartTime;
    public long warStartTime;
    public long warEndTime;

    /// <summary>Battle points for joining the war.</summary>
    public int mpCost;
}
