namespace Game.GuildWar;

/// <summary>The guild's standing in the league and the current period of the war.</summary>
public partial class GvGInfo
{
    /// <summary>League stage, 1 to 5.</summary>
    public int stage;

    /// <summary>One of <see cref="GvGPeriod"/>.</summary>
    public int period;

    /// <summary>Seconds left in the period when the record arrived.</summary>
    public int surpluseTime;

    // Progress towards promotion and demotion.
    public int currentRise;
    public int fullRise;
    public int currentSink;
    public int fullSink;

    public string? rivalGuild;

    /// <summary>Unix seconds.</summary>
    public int battleTime;

    /// <summary>The battle times that the guild can enrol for.</summary>
    public List<GVGEntryTime>? battleTimeZone;

    /// <summary>The battle time that the guild has chosen.</summary>
    public int timeID;

    /// <summary>When the record arrived.</summary>
    [NotOnWire]
    public float fixTime = Clock.RealTime;
}
