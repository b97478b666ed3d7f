using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Engine.Drawing.Effects;

/// <summary>
/// A shine that sweeps over a card now and then. Its colours are those of the main texture from left to right; "_Switch"
/// at 0 turns it off.
/// </summary>
internal sealed class FoilCover : Effect
{
    private const float SweepSeconds = 1.1f;
    private const float PeriodSeconds = 3.2f;
    private const float Slant = 0.35f;

    private readonly ConditionalWeakTable<Texture, SKImage> bands = [];
    private readonly SKPaint paint = new() { BlendMode = SKBlendMode.Plus };

    public override void Draw(Painter painter, Material material, Box2 shape, Color tint)
    {
        if (material.GetFloat("_Switch") <= 0 || material.MainTexture is not { } colors)
            return;
        float time = (float)(Clock.GameTime % PeriodSeconds);
        if (time >= SweepSeconds)
        {
            Display.WakeAt(Clock.GameTime - time + PeriodSeconds);
            return;
        }

        Display.WakeAt(Clock.GameTime);
        if (FindBand(colors) is not { } band)
            return;
        SKRect box = painter.Enter(shape);
        SKCanvas canvas = painter.Canvas;
        canvas.ClipRect(SKRectI.Round(box));
        float width = box.Width * 0.6f;
        float lean = box.Height * Slant;
        float from = box.Left - width;
        float to = box.Right + lean;
        canvas.Translate(from + (to - from) * time / SweepSeconds, box.Top);
        canvas.Skew(-Slant, 0);
        paint.ColorF = new SKColorF(1, 1, 1, tint.A);
        canvas.DrawImage(band, new SKRect(0, 0, width, box.Height), new SKSamplingOptions(SKFilterMode.Linear), paint);
        painter.Leave();
    }

    private SKImage? FindBand(Texture colors)
    {
        if (bands.TryGetValue(colors, out SKImage? band))
            return band;
        if (colors.Natural is not { } image)
            return null;
        band = MakeBand(image);
        bands.Add(colors, band);
        return band;
    }

    private static SKImage MakeBand(SKImage colors)
    {
        const int width = 128;
        using SKSurface surface = SKSurface.Create(new SKImageInfo(width, 1, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        SKCanvas canvas = surface.Canvas;
        canvas.DrawImage(colors, new SKRect(0, 0, width, 1), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        using SKShader light = SKShader.CreateLinearGradient(
            new SKPoint(0, 0), new SKPoint(width, 0),
            [SKColors.Transparent, SKColors.White.WithAlpha(60), SKColors.White.WithAlpha(170), SKColors.White.WithAlpha(60), SKColors.Transparent],
            [0, 0.3f, 0.5f, 0.7f, 1], SKShaderTileMode.Clamp);
        using var shape = new SKPaint { Shader = light, BlendMode = SKBlendMode.DstIn };
        canvas.DrawPaint(shape);
        return surface.Snapshot();
    }
}
