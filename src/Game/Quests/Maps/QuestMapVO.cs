namespace Game.Quests.Maps;

/// <summary>A map of the world map.</summary>
public sealed class QuestMapVO : CityBaseVO
{
    /// <summary>How much of the map's quests has been walked, in per cent.</summary>
    public int stepProgress;

    /// <summary>How many of the map's cards have been collected, in per cent.</summary>
    public int cardProgress;

    public int current_card;
    public int total_card;

    /// <summary>The guild's crest on its boss city.</summary>
    public CrestSetting? crest;

    /// <summary>Not 0 while a boss is fought in the guild's boss city.</summary>
    public int bossStatus;

    /// <summary>Not 0 once the reward for completing the map has been claimed.</summary>
    public int fullRewardFlag;

    public CityEvent_DynamicMapData? extraMapInfo;

    /// <summary>Starts the map's countdowns.</summary>
    public void FixData()
    {
        fixTime = Clock.RealTime;
        extraMapInfo?.fixTime = fixTime;
    }
}
