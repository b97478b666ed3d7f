namespace Game.GuildWar.Donations;

/// <summary>One upgrade of a building.</summary>
public sealed class GvGUpgradeItemInfo
{
    public const int Repair = 0;
    public const int HighestLevel = -1;

    /// <summary>Its <see cref="GDS_GvGBuildingUpgrade"/>, or <see cref="Repair"/>.</summary>
    public int donateId;

    public int priority;
    public int level;
    public int gold;
    public int goldDonated;

    /// <summary>From 0 to 1.</summary>
    public float donatedPer;

    /// <summary>All is donated and the builders are at work. The seconds left and those of the whole work follow.</summary>
    public bool upgradeTag;

    public int leftTime;
    public long totaltime;

    /// <summary>Donations are open. If not, the guild's level or another upgrade's may be the reason.</summary>
    public bool enabledonatetag;

    public int guildLV;
    public int relyid;
    public int relylevel;

    /// <summary>The numbers of its description.</summary>
    public List<int>? desc;
}
