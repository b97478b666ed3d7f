namespace Game.Quests.Walks;

public sealed class QuestEnterVO : BaseVO
{
    public string? id;
    public string? nextId;

    /// <summary>In per cent.</summary>
    public int progress;

    public int exp;
    public int gold;
    public bool hasNext;
    public bool canAdvance = true;

    /// <summary>The last quest of its map.</summary>
    public bool isMapFinal;

    /// <summary>Card ids of the rewards.</summary>
    public List<string>? card;

    public int totalReward;

    /// <summary>Background picture.</summary>
    public string? res;

    public string? nextRes;

    /// <summary>Quest points for a step.</summary>
    public int costAP;

    /// <summary>Must be beaten before the quest goes on.</summary>
    public List<BossItemVO>? limitedBoss;

    public QuestType questType;
    public string QuestSoundName = "";
    public CityEvent_DynamicQuestEnterData? extraCityEventData;
}
