namespace Game.App;

/// <summary>An event that a newer view sends to its mediator.</summary>
public sealed class NotificationArgs(string? name = null, object? body = null) : EventArgs
{
    public string? EventName = name;
    public object? EventBody = body;
}
