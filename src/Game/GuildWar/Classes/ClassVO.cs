using System.Globalization;

namespace Game.GuildWar.Classes;

/// <summary>One of the player's classes.</summary>
public sealed class ClassVO
{
    /// <summary>1 warrior, 2 mage, 3 ranger, 4 monk.</summary>
    [NotOnWire] public int classId;

    /// <summary>Experience gathered in the current level.</summary>
    public int xp;

    public int level;

    /// <summary>The talents that only this class has, by id.</summary>
    public Dictionary<string, TalentVO> talent = [];

    public void FixData(int id, bool isCombat)
    {
        classId = id;
        foreach ((string talentId, var own) in talent)
            own.FixData(int.Parse(talentId, CultureInfo.InvariantCulture), isShared: false, isCombat);
    }
}
