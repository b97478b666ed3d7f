namespace Engine.Drawing;

/// <summary>How a widget's picture was drawn last time; it tells what is moving. Widgets keep it for the painter.</summary>
/// <param name="Key">As it was on the canvas.</param>
/// <param name="Unscaled">As it would be if no container around the widget were scaled.</param>
internal readonly record struct DrawnBefore(CopyKey Key, CopyKey Unscaled)
{
    private bool IsFirst => Key == default;

    public bool KeepsTint(in CopyKey key) => IsFirst || Key.Tint == key.Tint;

    /// <summary>The widget itself isn't changing; a container around it may be.</summary>
    public bool KeepsSize(in CopyKey unscaled) => IsFirst || IsSameShape(Unscaled, unscaled);

    /// <summary>Nothing changes the picture's size. Of a scaled container that is only known the second time.</summary>
    public bool IsAtRest(in CopyKey key, in CopyKey unscaled) => IsFirst ? key == unscaled : IsSameShape(Key, key);

    private static bool IsSameShape(in CopyKey a, in CopyKey b) => a with { Tint = 0 } == b with { Tint = 0 };
}
