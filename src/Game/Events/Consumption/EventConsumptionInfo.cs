namespace Game.Events.Consumption;

/// <summary>An event that rewards spending.</summary>
public sealed class EventConsumptionInfo
{
    public int curConsumption;
    public int tarConsumption;
    public List<EventConsumptionItemInfo>? consumptionItems;

    public bool HasGift => consumptionItems?.Exists(static tier => tier.CanBeClaimed) == true;
}
