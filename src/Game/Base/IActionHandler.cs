namespace Game.Base;

/// <summary>Hears actions by name, as older views and the native layer send them.</summary>
public interface IActionHandler
{
    void handleAction(string actionName, object? data = null, object? sender = null);
}
