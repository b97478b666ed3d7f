namespace Game.GuildWar.Classes;

/// <summary>A talent of the player.</summary>
public sealed class TalentVO
{
    /// <summary>All classes have the talent.</summary>
    [NotOnWire] public bool isShared;

    [NotOnWire] public int talentId;

    /// <summary>0 before the talent is learnt.</summary>
    public int level;

    public int upgradeAt;

    /// <summary>Seconds that the next upgrade takes.</summary>
    public int timeRequire;

    /// <summary>What the next upgrade costs, 0 when there is none.</summary>
    public int classCoinCost;

    public int maxLevel;

    /// <summary>Seconds that a running upgrade still took when the record came.</summary>
    public float leftTime;

    private readonly float arrival = Clock.RealTime;

    [NotOnWire] public bool isCombat;

    /// <summary>Right even after the machine has slept or another screen was open.</summary>
    public float SecondsLeft => leftTime - (Clock.RealTime - arrival);

    public bool IsRunning => SecondsLeft > 0;

    /// <summary>The share of a running upgrade that is still to come.</summary>
    public float ShareLeft => timeRequire < 1 ? 0 : SecondsLeft / timeRequire;

    public void FixData(int id, bool isShared, bool isCombat)
    {
        talentId = id;
        this.isShared = isShared;
        this.isCombat = isCombat;
    }

    /// <summary>Completes the running upgrade without waiting for the server.</summary>
    public void Upgrade(List<TalentVO> shareSkills)
    {
        level = (TalentUtils.FindRow(talentId, level + 1) ?? TalentUtils.Row(talentId, level)).level;
        leftTime = 0;
        timeRequire = TalentUtils.CalculateGvGClassTalentByType(talentId, level, shareSkills, TalentType.Gift_Up_Time);
        upgradeAt = 0;
        classCoinCost = TalentUtils.CalculateGvGClassTalentByType(talentId, level, shareSkills, TalentType.Gift_Up_Cost);
    }
}
