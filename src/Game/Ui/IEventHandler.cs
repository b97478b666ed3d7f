namespace Game.Ui;

/// <summary>Hears of an animation's end.</summary>
public interface IEventHandler
{
    void EventHandler();
}
