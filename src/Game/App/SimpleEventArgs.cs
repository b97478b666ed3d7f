namespace Game.App;

public interface IEventArgs
{
    object? Data { get; }
}

/// <summary>The single value that view and widget events carry.</summary>
public sealed class SimpleEventArgs(object? data = null) : EventArgs, IEventArgs
{
    public object? data = data;

    public object? Data => data;
}
