namespace Game.Asleep.Widgets;

/// <summary>Hears of an animation's end.</summary>
public interface IEventHandler
{
    void EventHandler();
}
