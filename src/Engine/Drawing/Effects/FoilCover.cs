using SkiaSharp;

namespace Engine.Drawing.Effects;

/// <summary>
/// The colours of a foil over a card, and a shine that sweeps over it now and then, as over metal. It needs a main texture
/// to be there; "_Switch" at 0 turns it off.
/// </summary>
internal sealed class FoilCover : Effect
{
    private const float SweepSeconds = 1.1f;
    private const float PeriodSeconds = 3.2f;
    private const float Slant = 0.35f;

    private static readonly Lazy<SKImage> Band = new(MakeBand);
    private static readonly Lazy<Texture> Sheen = new(() => Texture.FromImage("Foil", MakeSheen()));

    private readonly SKPaint paint = new() { BlendMode = SKBlendMode.Plus };

    public override void Draw(Painter painter, Material material, Box2 shape, Color tint)
    {
        if (material.GetFloat("_Switch") <= 0 || material.MainTexture is not { IsDiscarded: false })
            return;
        var box = painter.Enter(shape);
        paint.ColorF = new SKColorF(1, 1, 1, tint.A);
        Shimmer(painter, box, ref material.LastDrawn[0]);
        float time = (float)(Clock.GameTime % PeriodSeconds);
        if (time < SweepSeconds)
            Sweep(painter.Canvas, box, time);
        painter.WakeAt(time < SweepSeconds ? Clock.GameTime : Clock.GameTime - time + PeriodSeconds);
        painter.Leave();
    }

    /// <summary>Stretching takes nearly as long as adding the light, so a card that keeps its size has a copy of just that size.</summary>
    private void Shimmer(Painter painter, SKRect box, ref DrawnBefore before)
    {
        var pixels = Painter.ToPixels(SKRect.Create(box.Size));
        var key = new CopyKey((int)pixels.Width, (int)pixels.Height, CopyKey.OneUnit, CopyLook.Plain, CopyKey.NoTint);
        bool isCopied = painter is { IsUpright: true, IsOnGpu: false } && before.IsAtRest(key, default, box.Size)
            && key is { Width: > 0 and <= CopyMaker.LongestSide, Height: > 0 and <= CopyMaker.LongestSide };
        before = new DrawnBefore(key, key, box.Size, default);
        if (isCopied && CopyMaker.FindOrMake(Sheen.Value, key, key) is { } copy)
            painter.Canvas.DrawImage(copy, Painter.ToPixels(box), CopyMaker.Exact, paint);
        else if (Sheen.Value.Natural is { } natural)
            painter.Canvas.DrawImage(natural, box, CopyMaker.Linear, paint);
    }

    private void Sweep(SKCanvas canvas, SKRect box, float time)
    {
        canvas.ClipRect(SKRectI.Round(box));
        float width = box.Width * 0.6f;
        float lean = box.Height * Slant;
        float from = box.Left - width;
        float to = box.Right + lean;
        canvas.Translate(from + (to - from) * time / SweepSeconds, box.Top);
        canvas.Skew(-Slant, 0);
        canvas.DrawImage(Band.Value, new SKRect(0, 0, width, box.Height), CopyMaker.Exact, paint);
    }

    /// <summary>Weak below, where cards are dark: there it would lie like a mist.</summary>
    private static SKImage MakeSheen()
    {
        const int side = 96;
        using var surface = SKSurface.Create(new SKImageInfo(side, side, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        using var colors = SKShader.CreateLinearGradient(
            new SKPoint(0, 0), new SKPoint(side, side),
            [
                new SKColor(0x4CFF5FA8), new SKColor(0x10FFD36A), new SKColor(0x4C5FFFC0), new SKColor(0x104FA8FF),
                new SKColor(0x4CB46BFF), new SKColor(0x10FF7AC0), new SKColor(0x4CFFD36A),
            ],
            null, SKShaderTileMode.Clamp);
        using var strength = SKShader.CreateLinearGradient(
            new SKPoint(0, 0), new SKPoint(0, side),
            [new SKColor(0xFF000000), new SKColor(0xB0000000), new SKColor(0x28000000)], null, SKShaderTileMode.Clamp);
        using var fading = SKShader.CreateBlend(SKBlendMode.DstIn, colors, strength);
        using var paint = new SKPaint { Shader = fading };
        surface.Canvas.DrawPaint(paint);
        return surface.Snapshot();
    }

    /// <summary>So fine that it needs no sampling, which would take a third of the time.</summary>
    private static SKImage MakeBand()
    {
        const int width = 1024;
        using var surface = SKSurface.Create(new SKImageInfo(width, 1, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        using var light = SKShader.CreateLinearGradient(
            new SKPoint(0, 0), new SKPoint(width, 0),
            [
                new SKColor(0x00FF9AD5), new SKColor(0x30FF9AD5), new SKColor(0x48FFE08A), new SKColor(0xA0FFFFFF),
                new SKColor(0x489AFFD0), new SKColor(0x309AC8FF), new SKColor(0x009AC8FF),
            ],
            [0, 0.22f, 0.38f, 0.5f, 0.62f, 0.78f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = light };
        surface.Canvas.DrawPaint(paint);
        return surface.Snapshot();
    }
}
