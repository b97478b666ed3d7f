namespace Game.App.Framework;

public interface INotification
{
    string Name { get; }

    object? Body { get; }

    string? Type { get; }
}

/// <summary>A named message with a body and a type.</summary>
public sealed record Notification(string Name, object? Body = null, string? Type = null) : INotification;
