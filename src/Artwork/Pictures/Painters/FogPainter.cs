using System.Collections.Concurrent;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>
/// Fog of the hue over one cell of a board, in which shapes can be made out but not told apart. It swells into the neighbours, so that many
/// cells make one bank with a round and soft edge. The number at the end of the name says which cell of a board it is, counted row by row: what
/// drifts over one goes on over the next, and after the last column or row with the first.
/// </summary>
internal sealed class FogPainter : Painter
{
    private const int Columns = 9, Rows = 6;

    /// <summary>How wide the picture is for a cell.</summary>
    private const float Reach = 1.5f;

    /// <summary>Of a cell, and of the room around all of them into which the outer ones swell.</summary>
    private const int Side = 100, Margin = 25;

    private static readonly SKSamplingOptions Smoothly = new(SKFilterMode.Linear);

    private static readonly SKColor Ember = SKColor.Parse("FFC24A");

    /// <summary>The fog of a whole board, by its hue. Few hues are in use.</summary>
    private static readonly ConcurrentDictionary<float, Lazy<SKImage>> Wholes = new();

    protected override SKSizeI UsualSize => new((int)(Side * Reach), (int)(Side * Reach));

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        using (var swell = Swell(size.Width / 2, size.Width / Reach, new Random(subject.Id)))
        using (var edge = Brush.Solid(SKColors.Black).Blur(size.Width * 0.022f))
            canvas.DrawPath(swell, edge);
        var place = SKRect.Create(subject.Id % Columns * Side, subject.Id / Columns % Rows * Side, Side * Reach, Side * Reach);
        var whole = Wholes.GetOrAdd(subject.Look.Hue ?? 275, static hue => new(() => PaintWhole(hue)));
        using var inside = new SKPaint { BlendMode = SKBlendMode.SrcIn };
        canvas.DrawImage(whole.Value, place, SKRect.Create(size), Smoothly, inside);
    }

    /// <summary>The cell and round puffs along its border, which reach beyond it.</summary>
    private static SKPath Swell(float middle, float cell, Random chance)
    {
        const int Puffs = 16;
        using var builder = new SKPathBuilder();
        builder.AddRect(SKRect.Create(middle - cell * 0.46f, middle - cell * 0.46f, cell * 0.92f, cell * 0.92f));
        for (int i = 0; i < Puffs; i++)
        {
            // One fills the corner, a large one swells between two of them.
            float wide = i % 4 == 2 ? 0.19f : i % 4 == 0 ? 0.20f + 0.09f * chance.NextSingle() : 0.11f + 0.08f * chance.NextSingle();
            float angle = MathF.Tau * i / Puffs, across = MathF.Sin(angle), down = MathF.Cos(angle);
            float far = cell * 0.41f / MathF.Max(MathF.Abs(across), MathF.Abs(down));
            builder.AddCircle(middle + across * far, middle + down * far, cell * wide);
        }

        return builder.Detach();
    }

    private static SKImage PaintWhole(float hue)
    {
        SKColor night = Colours.Of(hue, 0.12f, 0.16f), slab = Colours.Of(hue, 0.25f, 0.18f);
        using var surface = SKSurface.Create(new SKImageInfo(Columns * Side + 2 * Margin, Rows * Side + 2 * Margin));
        var canvas = surface.Canvas;
        canvas.DrawColor(night);
        canvas.Translate(Margin, Margin);
        (SKPoint Place, int Number)[] cells = [.. Enumerable.Range(0, (Columns + 2) * (Rows + 2)).Select(i =>
        {
            int x = i % (Columns + 2) - 1, y = i / (Columns + 2) - 1;
            return (new SKPoint(x * Side, y * Side), (x + Columns) % Columns + (y + Rows) % Rows * Columns);
        })];
        foreach (var (place, number) in cells)
            DrawSlabs(canvas, new Random(number), place, night, slab);
        foreach (var (place, number) in cells)
            DrawShape(canvas, new Random(number + 100), place);
        DrawBanks(canvas, hue);
        foreach (var (place, number) in cells)
        {
            if (number % 2 == 0 && Thickness(place.X + Side / 2, place.Y + Side / 2) < 0.25f)
                DrawEyes(canvas, new Random(number), place);
        }

        return surface.Snapshot();
    }

    private static void DrawSlabs(SKCanvas canvas, Random chance, SKPoint cell, SKColor night, SKColor stone)
    {
        foreach (float top in (ReadOnlySpan<float>)[0, Side / 2])
        {
            float middle = Side * (0.3f + 0.4f * chance.NextSingle());
            foreach (var (from, to) in (ReadOnlySpan<(float, float)>)[(0, middle), (middle, Side)])
            {
                using var slab = Brush.Solid(night.Mix(stone, 0.35f + 0.45f * chance.NextSingle()));
                canvas.DrawRoundRect(cell.X + from + 2, cell.Y + top + 2, to - from - 4, Side / 2 - 4, 5, 5, slab);
            }
        }
    }

    /// <summary>Something dark that may stand there. It has nothing to do with what does.</summary>
    private static void DrawShape(SKCanvas canvas, Random chance, SKPoint cell)
    {
        if (chance.Next(5) < 2)
            return;
        SKPoint foot = cell + new SKPoint(35 + 30 * chance.NextSingle(), 70 + 20 * chance.NextSingle());
        float half = 13 + 17 * chance.NextSingle(), tall = 28 + 36 * chance.NextSingle(), lean = 0.5f * (chance.NextSingle() - 0.5f);
        SKPoint At(float across, float up) => foot + new SKPoint(half * (across + lean * up), -tall * up);
        using SKPaint ground = Brush.Solid(SKColors.Black.Fade(0.6f)).Blur(9), shape = Brush.Solid(SKColors.Black.Fade(0.75f)).Blur(4);
        canvas.DrawOval(foot.X, foot.Y, half * 1.5f, 11, ground);
        using var body = Curves.Closed(
            At(-1, 0), At(-1.05f, 0.4f), At(-0.65f, 0.7f), At(-0.35f, 1), At(0.25f, 0.95f), At(0.5f, 0.6f), At(1, 0.45f), At(1.05f, 0));
        canvas.DrawPath(body, shape);
    }

    /// <summary>Somebody looks out of it.</summary>
    private static void DrawEyes(SKCanvas canvas, Random chance, SKPoint cell)
    {
        SKPoint middle = cell + new SKPoint(32 + 36 * chance.NextSingle(), 34 + 30 * chance.NextSingle());
        float size = 3 + 1.6f * chance.NextSingle(), apart = size * 2.2f;
        Light.Shade(canvas, middle, size * 9, 0.9f, SKColors.Black.Fade(0.6f));
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            var eye = middle + new SKPoint(side * apart, 0);
            Light.Glow(canvas, eye, size * 3.4f, Ember.Fade(0.5f));
            using var shape = Curves.Closed(
                eye + new SKPoint(-side * size, size * 0.5f), eye + new SKPoint(0, -size * 0.5f), eye + new SKPoint(side * size * 1.2f, -size * 0.8f),
                eye + new SKPoint(side * size * 0.5f, size * 0.7f));
            using var fill = Brush.Solid(Ember.Mix(SKColors.White, 0.3f));
            canvas.DrawPath(shape, fill);
        }
    }

    /// <summary>Soft puffs, the nearer ones before the others.</summary>
    private static void DrawBanks(SKCanvas canvas, float hue)
    {
        const int Puffs = 250, More = 50;
        using var puff = PaintPuff(Colours.Of(hue, 0.20f, 0.20f), Colours.Of(hue, 0.38f, 0.24f), Colours.Of(hue - 14, 0.66f, 0.20f));
        using var paint = new SKPaint();
        var chance = new Random(4);
        (float X, float Size, float Stretch)[] puffs = [.. Enumerable.Range(0, Puffs)
            .Select(_ => (Columns * Side * chance.NextSingle(), MathF.Pow(chance.NextSingle(), 1.6f), chance.NextSingle()))];
        // What reaches over an end comes in again at the other one.
        for (int i = -More; i < Puffs + More; i++)
        {
            var (x, size, stretch) = puffs[(i + Puffs) % Puffs];
            float y = (float)(Rows * Side) * i / Puffs, thick = Thickness(x, y);
            float high = 24 + 44 * size + 16 * thick, wide = high * (1.15f + 0.4f * stretch);
            paint.Color = SKColors.White.Fade(0.08f + 0.84f * Brushwork.Smooth(0.1f, 0.55f, thick));
            foreach (float left in (ReadOnlySpan<float>)[x - Columns * Side, x, x + Columns * Side])
                canvas.DrawImage(puff, new SKRect(left - wide, y - high, left + wide, y + high), Smoothly, paint);
        }
    }

    /// <summary>Of the fog, from 0 to 1. Where it is thin the floor shows through.</summary>
    private static float Thickness(float x, float y)
    {
        float across = x * MathF.Tau / (Columns * Side), down = y * MathF.Tau / (Rows * Side);
        return 0.5f + 0.25f * MathF.Sin(2 * across + 3 * MathF.Sin(down)) + 0.25f * MathF.Sin(2 * down + 1.3f + 1.5f * MathF.Sin(across));
    }

    /// <summary>Lit from the upper left, with an edge that fades.</summary>
    private static SKImage PaintPuff(SKColor shade, SKColor body, SKColor lit)
    {
        const int Half = 64;
        using var surface = SKSurface.Create(new SKImageInfo(2 * Half, 2 * Half));
        using (var volume = Brush.Radial(Half * 0.72f, Half * 0.55f, Half * 1.35f, lit, body.Mix(lit, 0.45f), body, shade, shade))
            surface.Canvas.DrawPaint(volume);
        SKColor full = SKColors.Black;
        using (var edge = Brush.Radial(Half, Half, Half, full, full, full.Fade(0.85f), full.Fade(0.35f), full.Fade(0)).Mode(SKBlendMode.DstIn))
            surface.Canvas.DrawPaint(edge);
        return surface.Snapshot();
    }
}
