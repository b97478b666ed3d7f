namespace Game.Quests.Areas;

/// <summary>The areas of a map.</summary>
public sealed class AreaListVO : CityDetailsBaseVO
{
    public int x;
    public int y;
    public QuestMapVO? map;
    public QuestRewardVO? collectFullRewards;
    public QuestCompletionFlag claimFullRewards;

    /// <summary>Open boss fights of this map.</summary>
    public List<BossItemVO>? bossList;

    /// <summary>The map has just been completed.</summary>
    public bool cityCompleting;

    public CityEvent_DynamicCityDetailsData? extraCityDetails;
}
