namespace Game.Quests.Maps;

/// <summary>The world map.</summary>
public sealed class MapListVO : BaseVO
{
    public List<QuestMapVO>? maps;

    /// <summary>The player's open boss fights.</summary>
    public List<BossItemVO>? bossList;

    /// <summary>1 when nightmare mode is open to the player.</summary>
    public int QuestModeLockedFlag;

    public CityEventSweepCheck? sweep;

    /// <summary>Starts the countdowns of all maps: call it as soon as the list arrives.</summary>
    public void FixData()
    {
        foreach (var map in maps ?? [])
            map.FixData();
    }
}
