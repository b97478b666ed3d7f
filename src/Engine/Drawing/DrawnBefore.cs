using SkiaSharp;

namespace Engine.Drawing;

/// <summary>How a widget's picture was drawn last time; it tells what is moving. Widgets keep it for the painter.</summary>
/// <param name="Key">As it was on the canvas.</param>
/// <param name="Unscaled">As it would be if no container around the widget were scaled.</param>
/// <param name="Size">In parts of pixels, for at its end a movement is slower than a pixel a frame.</param>
/// <param name="Tint">As exact, for the same reason.</param>
/// <param name="IsOnPixels">It was copied to whole pixels, wherever between them it stood.</param>
/// <param name="Lie">Only of a picture that isn't upright.</param>
internal readonly record struct DrawnBefore(
    CopyKey Key, CopyKey Unscaled, SKSize Size, Color Tint, bool IsOnPixels = false, Lie Lie = default)
{
    // What the place on the canvas leaves of a length's accuracy.
    private const float Still = 0.01f;

    private bool IsFirst => Key == default;

    /// <summary>
    /// Whether a copy in this colour is worth making. That is known the second time, since many things begin with a colour on its
    /// way to another one; but what begins much enlarged is coloured sooner as a small copy than on the canvas.
    /// </summary>
    public bool WantsTintedCopy(Color tint, in CopyKey key, in CopyKey unscaled) =>
        IsFirst ? key.Area > 2 * unscaled.Area : Tint.WithAlpha(1) == tint.WithAlpha(1);

    /// <summary>The widget itself isn't changing; a container around it may be.</summary>
    public bool KeepsSize(in CopyKey unscaled) => IsFirst || IsSameShape(Unscaled, unscaled);

    /// <summary>Nothing changes the picture's size. Of a scaled container that is only known the second time.</summary>
    public bool IsAtRest(in CopyKey key, in CopyKey unscaled, SKSize size) => IsFirst
        ? key == unscaled
        : IsSameShape(Key, key) && MathF.Abs(size.Width - Size.Width) < Still && MathF.Abs(size.Height - Size.Height) < Still;

    private static bool IsSameShape(in CopyKey a, in CopyKey b) => a with { Tint = 0 } == b with { Tint = 0 };
}
