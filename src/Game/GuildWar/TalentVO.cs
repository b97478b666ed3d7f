namespace Game.GuildWar;

/// <summary>A talent of the player.</summary>
public partial class TalentVO
{
    /// <summary>All classes have the talent.</summary>
    [NotOnWire]
    public bool isShared;

    [NotOnWire]
    public int talentId;

    /// <summary>0 before the talent is learnt.</summary>
    public int level;

    public int upgradeAt;

    /// <summary>Seconds that the next upgrade takes.</summary>
    public int timeRequire;

    /// <summary>What the next upgrade costs, 0 when there is none.</summary>
    public int classCoinCost;

    public int maxLevel;

    /// <summary>Seconds left of a running upgrade.</summary>
    public float leftTime;

    [NotOnWire]
    public bool isCombat;

    public void FixData(int id, bool isShared, bool isCombat)
    {
        talentId = id;
        this.isShared = isShared;
        this.isCombat = isCombat;
    }
}
