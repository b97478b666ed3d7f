namespace Game.GuildWar;

/// <summary>The season of the league.</summary>
public sealed class GvGStatus
{
    /// <summary>One of <see cref="GvGCurrentSeasonStatus"/>.</summary>
    public int gvgSeasonType;

    public int lastSeasonId;
    public int currentSeasonId;
    public int nextSeasonId;

    /// <summary>The guild qualifies for the league.</summary>
    public bool accessGVG;

    /// <summary>Seconds.</summary>
    public int remainTime;
}
