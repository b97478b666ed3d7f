namespace Game.GuildWar.Battlegrounds;

/// <summary>How a battleground's picture is laid out, in pixels of the unscaled picture.</summary>
public sealed class GvGBattleGroundBGImageConfig
{
    // The built-in picture, the downloadable one, and the size shown.
    public int LocalTexWidth;
    public int LocalTexHeight;
    public int OTATexWidth;
    public int OTATexHeight;
    public int BGWidth;
    public int BGHeight;

    // Each side's buildings: offset from the map's centre and size of a cell.
    public int PlayerXToCenter;
    public int PlayerYToCenter;
    public int EnemyXToCenter;
    public int EnemyYToCenter;
    public int PlayerGridWidth;
    public int PlayerGridHeight;
    public int EnemyGridWidth;
    public int EnemyGridHeight;
}
