namespace Game.Asleep.Widgets.Lists;

/// <summary>Tells which element an item stands for.</summary>
public sealed class ItemEventArgs(object? body) : EventArgs
{
    public object? body { get; } = body;
}
