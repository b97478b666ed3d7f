namespace Game.Events;

public class EventConsumptionItemInfo
{
}
