namespace Game.Asleep.Widgets;

/// <summary>A single value with an event.</summary>
public sealed class StructEventArgs<T>(T data) : EventArgs where T : struct
{
    public readonly T Data = data;
}
