using SkiaSharp;

namespace Artwork.Pictures.Beasts;

/// <summary>Head and chest of a beast, painted in layers as people are.</summary>
internal sealed class PaintedBeast : LayeredFigure
{
    private readonly IBeastBody body;

    /// <param name="area">Its chest ends at the lower edge.</param>
    /// <param name="isDeep">Whether all that there is of its chest is seen.</param>
    /// <param name="isFramed">Whether a frame may cut off its shoulders.</param>
    /// <param name="isClose">Whether that frame is so small that only its upper part is shown.</param>
    public PaintedBeast(Beast beast, SKRect area, Tone own, bool isDeep = false, bool isFramed = false, bool isClose = false) : base(own)
    {
        body = beast.Shape(own.Base);
        layers.IsFramed = isFramed;
        body.Add(layers);
        var whole = layers.Bounds;
        float foot = isClose ? body.Bust : isFramed && !isDeep ? body.Belt : body.Foot;
        IsCut = beast.Ground != "ground" && whole.Bottom > foot + 1;
        // What is painted of a chest ends unevenly, but not what floats.
        if (isDeep && IsCut)
            foot = beast.Ground == "mist" ? whole.Bottom : whole.Bottom - 8;
        var core = layers.Core;
        HasGround = core.Width < whole.Width;
        var (left, right) = isFramed && (IsCut || foot < body.Foot)
            ? (MathF.Max(core.Left, body.Core.Left), MathF.Min(core.Right, body.Core.Right))
            : (core.Left, core.Right);
        float height = foot - whole.Top, scale = MathF.Min(area.Height / height, area.Width * 0.98f / (right - left));
        Stand(area, new SKRect(whole.Left, whole.Top, whole.Right, foot), (left + right) / 2, scale, MathF.Max(height, whole.Width) + 6);
    }

    /// <summary>Whether its body would go on below the lower edge, as a bust does.</summary>
    public bool IsCut { get; }

    /// <summary>Whether it has brought what it stands on, which the frame may cut off.</summary>
    public bool HasGround { get; }

    protected override void DrawFeatures(SKCanvas canvas) => body.DrawFeatures(canvas);
}
