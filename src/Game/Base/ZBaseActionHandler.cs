namespace Game.Base;

/// <summary>Passes named actions on to whoever handles them.</summary>
public class ZBaseActionHandler
{
    public IActionHandler? handler { get; set; }

    public virtual void SendActionToHandler(string action, object? data = null, object? sender = null) =>
        handler?.handleAction(action, data, sender ?? this);
}
