using SkiaSharp;

namespace Artwork.Pictures.Beasts;

/// <summary>Head and chest of a beast, painted in layers as people are.</summary>
internal sealed class PaintedBeast : LayeredFigure
{
    private readonly IBeastBody body;

    /// <param name="area">Its chest ends at the lower edge.</param>
    /// <param name="isDeep">Whether all that there is of its chest is seen.</param>
    /// <param name="isFramed">Whether a frame may cut off its shoulders.</param>
    public PaintedBeast(Beast beast, SKRect area, Tone own, bool isDeep = false, bool isFramed = false) : base(own)
    {
        body = beast.Shape(own.Base);
        layers.IsFramed = isFramed;
        body.Add(layers);
        var whole = layers.Bounds;
        IsCut = beast.Ground != "ground" && whole.Bottom > body.Foot + 1;
        // What is painted of a chest ends unevenly, but not what floats.
        float foot = !isDeep || !IsCut ? body.Foot : beast.Ground == "mist" ? whole.Bottom : whole.Bottom - 8;
        var (left, right) = isFramed && IsCut
            ? (MathF.Max(whole.Left, body.Core.Left), MathF.Min(whole.Right, body.Core.Right))
            : (whole.Left, whole.Right);
        float height = foot - whole.Top, scale = MathF.Min(area.Height / height, area.Width * 0.98f / (right - left));
        Stand(area, new SKRect(whole.Left, whole.Top, whole.Right, foot), (left + right) / 2, scale, MathF.Max(height, whole.Width) + 6);
    }

    /// <summary>Whether its body would go on below the lower edge, as a bust does.</summary>
    public bool IsCut { get; }

    protected override void DrawFeatures(SKCanvas canvas) => body.DrawFeatures(canvas);
}
