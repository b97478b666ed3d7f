namespace Game.Quests.Walks;

/// <summary>What a step of a quest brought.</summary>
public sealed class QuestMoveVO : BaseVO
{
    public string? id;

    /// <summary>In per cent.</summary>
    public int progress;

    // Gained by this step.
    public int exp;
    public int gold;

    public bool hasNext;
    public bool canAdvance = true;

    /// <summary>The last quest of its map.</summary>
    public bool isMapFinal;

    /// <summary>The bonus experience comes from the VIP level.</summary>
    public bool vipBonusExp;

    public int bonusExp;

    /// <summary>Card ids of the rewards.</summary>
    public List<string>? card;

    public int totalReward;

    /// <summary>Background picture.</summary>
    public string? res;

    /// <summary>Quest points for a step.</summary>
    public int costAP;

    /// <summary>Must be beaten before the quest goes on.</summary>
    public List<BossItemVO>? limitedBoss;

    public DropVO? drop;
    public CityEvent_DynamicQuestEnterData? extraCityEventMove;
}
