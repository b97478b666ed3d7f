using SkiaSharp;

namespace Engine.Widgets;

/// <summary>A picture of something that is rooted to the ground: it can lean over, stretch and swell, while its foot stays where it is.</summary>
public sealed class BendingPicture : Picture
{
    [Copied] private float foot;
    [Copied] private float lean;
    [Copied] private float rise;
    [Copied] private float swell;

    /// <summary>The share of the height, from below, that always stays as it is.</summary>
    public float Foot
    {
        get => foot;
        set => Set(ref foot, value);
    }

    /// <summary>How far the top leans to the right, in degrees.</summary>
    public float Lean
    {
        get => lean;
        set => Set(ref lean, value);
    }

    /// <summary>The share by which it is higher than usual.</summary>
    public float Rise
    {
        get => rise;
        set => Set(ref rise, value);
    }

    /// <summary>The share by which its top is wider than usual.</summary>
    public float Swell
    {
        get => swell;
        set => Set(ref swell, value);
    }

    private Bending Bending => new(foot, float.DegreesToRadians(lean), rise, swell);

    /// <summary>What it shows while it is bent. An effect draws it as it is.</summary>
    private Texture? Bent => Bending.IsNone || Material?.Effect != null ? null : Shown;

    protected internal override void Draw(Painter painter)
    {
        if (Bent is { } bent)
            painter.DrawBent(bent, Shape, Bending, Style, painter.TintOf(this));
        else
            base.Draw(painter);
    }

    internal override SKRect FindCover(Painter painter, out bool isOnPixels)
    {
        if (Bent is not { } bent)
            return base.FindCover(painter, out isOnPixels);
        isOnPixels = false;
        return painter.CoverOf(bent, Shape, Bending, Style);
    }
}
