namespace Game.Quests.Areas;

public class CityDetailsBaseVO : BaseVO
{
    /// <summary>The map's id, or the event's.</summary>
    public string? id;

    public QuestType type;
    public List<QuestAreaVO>? areas;

    /// <summary>The whole world map again, when it has changed.</summary>
    public List<QuestMapVO>? maps;

    /// <summary>For completing the map.</summary>
    public List<QuestRewardNewVO>? newCollectFullRewards;
}
