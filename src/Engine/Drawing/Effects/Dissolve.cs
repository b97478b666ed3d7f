using SkiaSharp;

namespace Engine.Drawing.Effects;

/// <summary>
/// Burns a picture away along a noise while "_Factor" (or "_Amount") goes from 0 to 1. The rim of the holes is
/// "_InnerFactor" wide and goes from "_InnerDissloveColor" to "_OutDissloveColor".
/// </summary>
internal sealed class Dissolve : Effect
{
    // The holes are worked out on a small field and stretched over the picture: pixel by pixel it would take ten times as long.
    private const int Side = 160;

    private static readonly Lazy<byte[]> Noise = new(MakeNoise);

    private readonly byte[] holes = new byte[Side * Side * 4];
    private readonly byte[] rim = new byte[Side * Side * 4];
    private readonly SKPaint layer = new();
    private readonly SKPaint cut = new() { BlendMode = SKBlendMode.DstIn };
    private readonly SKPaint burn = new() { BlendMode = SKBlendMode.SrcATop };

    public override void Draw(Painter painter, Material material, Box2 shape, Color tint)
    {
        float progress = Math.Clamp(MathF.Max(material.GetFloat("_Factor"), material.GetFloat("_Amount")), 0f, 1f);
        if (material.MainTexture is not { } picture || progress >= 1f)
            return;
        if (progress <= 0f)
        {
            painter.DrawPicture(picture, shape, default, tint, ref material.LastDrawn[0]);
            return;
        }

        float width = Math.Clamp(material.GetFloat("_InnerFactor"), 0.04f, 0.4f);
        Work(progress, width, material.GetColor("_InnerDissloveColor"), material.GetColor("_OutDissloveColor"));
        var canvas = painter.Canvas;
        layer.ColorF = new SKColorF(1, 1, 1, tint.A);
        painter.Clip(shape);
        canvas.SaveLayer(layer);
        painter.DrawPicture(picture, shape, default, tint.WithAlpha(1), ref material.LastDrawn[0]);
        var box = painter.Enter(shape);
        Lay(canvas, rim, box, burn);
        Lay(canvas, holes, box, cut);
        painter.Leave();
        canvas.Restore();
        painter.Leave();
    }

    private static void Lay(SKCanvas canvas, byte[] pixels, SKRect box, SKPaint paint)
    {
        using var image = SKImage.FromPixelCopy(new SKImageInfo(Side, Side, SKColorType.Rgba8888, SKAlphaType.Unpremul), pixels);
        canvas.DrawImage(image, box, new SKSamplingOptions(SKFilterMode.Linear), paint);
    }

    private void Work(float progress, float width, Color inner, Color outer)
    {
        // Wholly there at 0, wholly gone at 1, the rim included.
        float level = progress * (1 + width);
        byte[] field = Noise.Value;
        for (int i = 0; i < field.Length; i++)
        {
            float left = field[i] / 255f + width - level;
            float burnt = Math.Clamp(left / width, 0f, 1f);
            var color = Color.Lerp(inner, outer, burnt);
            int at = i * 4;
            holes[at + 3] = (byte)Math.Clamp(left * 3000f, 0f, 255f);
            rim[at] = (byte)(color.R * 255);
            rim[at + 1] = (byte)(color.G * 255);
            rim[at + 2] = (byte)(color.B * 255);
            rim[at + 3] = (byte)(Math.Clamp(2f - 2f * burnt, 0f, 1f) * 255);
        }
    }

    private static byte[] MakeNoise()
    {
        var info = new SKImageInfo(Side, Side, SKColorType.Rgba8888, SKAlphaType.Opaque);
        using var surface = SKSurface.Create(info);
        using var clouds = SKShader.CreatePerlinNoiseFractalNoise(0.05f, 0.05f, 3, 7f);
        using var opaque = SKColorFilter.CreateColorMatrix([1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 0, 0, 0, 1]);
        using var paint = new SKPaint { Shader = clouds, ColorFilter = opaque };
        surface.Canvas.DrawPaint(paint);
        using var pixels = surface.PeekPixels();
        ReadOnlySpan<byte> parts = pixels.GetPixelSpan<byte>();

        // Clouds crowd about the middle. By their rank they fill the range evenly, and the burning keeps its pace.
        int[] order = new int[Side * Side];
        byte[] values = new byte[order.Length];
        for (int i = 0; i < order.Length; i++)
        {
            order[i] = i;
            values[i] = parts[i * 4];
        }

        Array.Sort(values, order);
        byte[] field = new byte[order.Length];
        for (int rank = 0; rank < order.Length; rank++)
            field[order[rank]] = (byte)(rank * 255L / order.Length);
        return field;
    }
}
