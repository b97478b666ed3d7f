namespace Game.Events;

public class EventConsumptionInfo
{
}
