using SkiaSharp;

namespace Engine.Drawing.Effects;

/// <summary>
/// A shine that sweeps over a card now and then, as over metal. It needs a main texture to be there; "_Switch" at 0 turns
/// it off.
/// </summary>
internal sealed class FoilCover : Effect
{
    private const float SweepSeconds = 1.1f;
    private const float PeriodSeconds = 3.2f;
    private const float Slant = 0.35f;

    private static readonly Lazy<SKImage> band = new(MakeBand);

    private readonly SKPaint paint = new() { BlendMode = SKBlendMode.Plus };

    public override void Draw(Painter painter, Material material, Box2 shape, Color tint)
    {
        if (material.GetFloat("_Switch") <= 0 || material.MainTexture is not { IsDiscarded: false })
            return;
        float time = (float)(Clock.GameTime % PeriodSeconds);
        if (time >= SweepSeconds)
        {
            Display.WakeAt(Clock.GameTime - time + PeriodSeconds);
            return;
        }

        Display.WakeAt(Clock.GameTime);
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
        canvas.DrawImage(band.Value, new SKRect(0, 0, width, box.Height), new SKSamplingOptions(SKFilterMode.Linear), paint);
        painter.Leave();
    }

    private static SKImage MakeBand()
    {
        const int width = 128;
        using SKSurface surface = SKSurface.Create(new SKImageInfo(width, 1, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        using SKShader light = SKShader.CreateLinearGradient(
            new SKPoint(0, 0), new SKPoint(width, 0),
            [new SKColor(0x00FF9AD5), new SKColor(0x30FF9AD5), new SKColor(0x48FFE08A), new SKColor(0xA0FFFFFF), new SKColor(0x489AFFD0), new SKColor(0x309AC8FF), new SKColor(0x009AC8FF)],
            [0, 0.22f, 0.38f, 0.5f, 0.62f, 0.78f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = light };
        surface.Canvas.DrawPaint(paint);
        return surface.Snapshot();
    }
}
