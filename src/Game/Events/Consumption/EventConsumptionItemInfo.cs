namespace Game.Events.Consumption;

public sealed class EventConsumptionItemInfo
{
    public int id;

    /// <summary>What must be spent for it.</summary>
    public int limit;

    /// <summary>1 when it can be claimed, 2 once it has been.</summary>
    public int status;

    public bool CanBeClaimed => status == 1;

    public List<QuestRewardNewVO>? rewards;
}
