using System.Globalization;

namespace Game.GuildWar.Classes;

/// <summary>The player's classes and their talents. Maps are keyed by class or talent id.</summary>
public sealed class ClassInfo : BaseVO
{
    /// <summary>What talents are raised with.</summary>
    public int classCoin;

    public int selectedClass;

    /// <summary>The record opens the class screen, rather than answering a change.</summary>
    [NotOnWire] public bool isInit;

    /// <summary>The place, from 0, on which the class screen centres when it opens.</summary>
    [NotOnWire] public int clickClass;

    public Dictionary<string, TalentVO> sharedTalent = [];

    /// <summary>The classes with their guild war talents, in the order shown.</summary>
    public Dictionary<string, ClassVO> classes = [];

    /// <summary>The same classes with their combat talents.</summary>
    public Dictionary<string, ClassVO> combatClasses = [];

    /// <summary>Tells classes and talents their ids and where they belong.</summary>
    public void FixData()
    {
        foreach ((string id, var talent) in sharedTalent)
            talent.FixData(int.Parse(id, CultureInfo.InvariantCulture), isShared: true, isCombat: false);

        foreach ((string id, var playerClass) in classes)
            playerClass.FixData(int.Parse(id, CultureInfo.InvariantCulture), isCombat: false);

        foreach ((string id, var playerClass) in combatClasses)
            playerClass.FixData(int.Parse(id, CultureInfo.InvariantCulture), isCombat: true);
    }
}
