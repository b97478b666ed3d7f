using System.Collections.Concurrent;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>
/// Fog of the hue over one cell of a board: banks of cloud behind each other. The number at the end of the name says which cell of a board it is,
/// counted row by row: a bank over one goes on over the next, and after the last column or row over the first. Below the cells lie their
/// brims, which are seen where the neighbour has no fog.
/// </summary>
internal sealed class FogPainter(bool isBrim) : Painter
{
    private const int Columns = 9, Rows = 6;

    /// <summary>How wide the pictures are for a cell: a brim has a shadow.</summary>
    private const float Reach = 1.5f, BrimReach = 1.7f;

    /// <summary>This many outlines take turns.</summary>
    private const int Outlines = 6;

    /// <summary>Of a cell, and of the room around all of them into which the outer ones swell.</summary>
    private const int Side = 100, Margin = 25;

    private const int Across = Columns * Side, Down = Rows * Side;

    /// <summary>The banks over which somebody looks, and how large the eyes are.</summary>
    private static readonly Dictionary<int, float> Lurkers = new() { [3] = 4.4f, [9] = 3.2f, [13] = 5, [17] = 6.4f, [22] = 3.6f };

    private static readonly SKSamplingOptions Smoothly = new(SKFilterMode.Linear);

    private static readonly SKColor Ember = SKColor.Parse("FFC24A");

    /// <summary>The fog of a whole board, by its hue. Few hues are in use.</summary>
    private static readonly ConcurrentDictionary<float, Lazy<SKImage>> Wholes = new();

    /// <summary>What lies within the brim of each outline, which shows through at the edge.</summary>
    private static readonly Lazy<SKImage>[] Insides =
        [.. Enumerable.Range(0, Outlines).Select(number => new Lazy<SKImage>(() => PaintInside(number)))];

    protected override SKSizeI UsualSize => new((int)(Side * (isBrim ? BrimReach : Reach)), (int)(Side * (isBrim ? BrimReach : Reach)));

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        float hue = subject.Look.Hue ?? 275;
        if (isBrim)
        {
            canvas.Scale(size.Width / UsualSize.Width);
            canvas.Translate(UsualSize.Width / 2f, UsualSize.Height / 2f);
            using var outline = Swell(subject.Id);
            DrawBrim(canvas, outline, new Air(hue));
            return;
        }

        canvas.DrawImage(Insides[subject.Id % Outlines].Value, SKRect.Create(size), Smoothly);
        var place = SKRect.Create(subject.Id % Columns * Side, subject.Id / Columns % Rows * Side, Side * Reach, Side * Reach);
        var whole = Wholes.GetOrAdd(hue, static hue => new(() => PaintWhole(new Air(hue))));
        using var inside = new SKPaint { BlendMode = SKBlendMode.SrcIn };
        canvas.DrawImage(whole.Value, place, SKRect.Create(size), Smoothly, inside);
    }

    /// <summary>The cell and round heaps along its border, which reach beyond it: alone it is a cloud, domed above and flat below.</summary>
    private static SKPath Swell(int number)
    {
        var chance = new Random(number % Outlines + 3);
        int tall = chance.Next(2) * 2 - 1;
        using var builder = new SKPathBuilder();
        builder.AddRect(new SKRect(-46, -46, 46, 46));
        Puff(tall * 11, 68, 31 + 5 * chance.NextSingle(), -1);
        Puff(tall * -25, 60, 20 + 4 * chance.NextSingle(), -1);
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            Puff(side * 24, 57 + 3 * chance.NextSingle(), 18 + 4 * chance.NextSingle(), 1);
            foreach (int down in (ReadOnlySpan<int>)[-1, 1])
                Heap(side * 38, down * 38, 26, 25);
            float swell = 21 + 6 * chance.NextSingle();
            Heap(side * (64 - swell), side * tall * 6, swell, 28);
        }

        return builder.Detach();

        void Puff(float along, float beyond, float size, int down) => Heap(along, down * (beyond - size), size * 1.2f, size);

        void Heap(float x, float y, float across, float high) => builder.AddOval(new SKRect(x - across, y - high, x + across, y + high));
    }

    /// <summary>Thin mist that creeps over the floor, and before it the cloud with a crisp edge of light above.</summary>
    private static void DrawBrim(SKCanvas canvas, SKPath outline, Air air)
    {
        using (var mist = Brush.Solid(air.Shade.Fade(0.7f)).Line(9).Blur(3))
            canvas.DrawPath(outline, mist);

        using (var ink = Brush.Solid(air.Ink.Mix(air.Shade, 0.3f)).Line(3))
            canvas.DrawPath(outline, ink);
        using (var lit = Brush.Down(-70, 70, air.Edge, air.Edge, air.Lit, air.Lit))
            canvas.DrawPath(outline, lit);
        canvas.ClipPath(outline, antialias: true);
        canvas.Translate(1, 2.6f);
        using var body = Brush.Down(-70, 70, air.Lit, air.Lit, air.Body, air.Body);
        canvas.DrawPath(outline, body);
    }

    private static SKImage PaintInside(int number)
    {
        const int Pixels = (int)(Side * Reach);
        using var surface = SKSurface.Create(new SKImageInfo(Pixels, Pixels));
        surface.Canvas.Translate(Pixels / 2f, Pixels / 2f + 1);
        surface.Canvas.Scale(0.90f);
        using var outline = Swell(number);
        using var fill = Brush.Solid(SKColors.Black).Blur(4);
        surface.Canvas.DrawPath(outline, fill);
        return surface.Snapshot();
    }

    private static SKImage PaintWhole(Air air)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Across + 2 * Margin, Down + 2 * Margin));
        var canvas = surface.Canvas;
        canvas.DrawColor(air.Night);
        canvas.Translate(Margin, Margin);
        DrawBanks(canvas, air);
        return surface.Snapshot();
    }

    /// <summary>Long banks, the nearer ones before the others.</summary>
    private static void DrawBanks(SKCanvas canvas, Air air)
    {
        const int Banks = 26, More = 6;
        var chance = new Random(11);
        (float X, float Half, float High, int Number)[] banks = [.. Enumerable.Range(0, Banks).Select(i =>
            (Across * (i * 0.382f + 0.12f * chance.NextSingle()) % Across, 95 + 130 * chance.NextSingle(), 34 + 34 * chance.NextSingle(), i))];
        // What reaches over an end comes in again at the other one.
        for (int i = -More; i < Banks + More; i++)
        {
            var (x, half, high, number) = banks[(i + Banks) % Banks];
            foreach (float middle in (ReadOnlySpan<float>)[x - Across, x, x + Across])
            {
                if (middle + half > -2 * Margin && middle - half < Across + 2 * Margin)
                    DrawBank(canvas, number, new((int)middle, Down * (i + 1) / Banks), half, high, air);
            }
        }
    }

    /// <summary>Heaps side by side, highest in the middle, above an underside that is lost in the dark.</summary>
    private static void DrawBank(SKCanvas canvas, int number, SKPoint foot, float half, float high, Air air)
    {
        var chance = new Random(number);
        int count = (int)(half / 17);
        (SKPoint Place, float Size)[] heaps = [.. Enumerable.Range(0, count + 1).Select(i =>
        {
            float aside = 2f * i / count - 1, size = high * (0.30f + 0.42f * chance.NextSingle()) * (1.15f - 0.80f * aside * aside);
            return (foot + new SKPoint(aside * (half - size), -high * 0.62f * (1 - aside * aside) - size * 0.2f), size);
        })];
        if (canvas.QuickReject(new SKRect(foot.X - half * 1.2f, foot.Y - high * 2, foot.X + half * 1.2f, foot.Y)))
            return;

        if (Lurkers.TryGetValue(number, out float eyes))
        {
            float x = foot.X - half * 0.1f;
            DrawEyes(canvas, new(x, MathF.Min(Top(x - 2 * eyes), Top(x + 2 * eyes)) - eyes * 0.9f), eyes, air);
        }

        // Each colour is opaque and begins further below the edge, which takes half the time of clipping.
        using var shade = Brush.Down(foot.Y - high * 0.8f, foot.Y - high * 0.1f, air.Body, air.Shade, air.Night);
        Fill(air.Ink, -1.8f);
        Fill(air.Edge, 0);
        Fill(air.Lit, 2);
        Fill(air.Body, 9);
        FillWith(shade, high * 0.5f);
        using var light = Brush.Solid(air.Edge.Fade(0.4f)).Line(1.8f);
        foreach (var (place, size) in heaps.Where((heap, i) => i % 2 == 0 && heap.Size > high * 0.5f))
            canvas.DrawArc(new SKRect(place.X - size, place.Y - size * 0.6f, place.X + size, place.Y + size), 195, 95, useCenter: false, light);

        void Fill(SKColor colour, float below)
        {
            using var fill = Brush.Solid(colour);
            FillWith(fill, below);
        }

        void FillWith(SKPaint fill, float below)
        {
            const float Step = 2.5f;
            using var builder = new SKPathBuilder();
            builder.MoveTo(foot.X - half * 1.2f, foot.Y);
            for (float x = foot.X - half * 1.2f; x < foot.X + half * 1.2f; x += Step)
                builder.LineTo(x, below < 0 ? Math.Min(Top(x - 1.8f), Top(x + 1.8f)) + below : Math.Max(Top(x), Top(x - below * 0.5f) + below));
            builder.LineTo(foot.X + half * 1.2f, foot.Y);
            using var shape = builder.Detach();
            canvas.DrawPath(shape, fill);
        }

        float Top(float x)
        {
            // They rest on a long low one.
            float end = (x - foot.X) / half / 1.15f, top = foot.Y - high * 0.36f * MathF.Sqrt(Math.Max(0, 1 - end * end));
            foreach (var (place, size) in heaps)
            {
                float across = (x - place.X) / size / 1.25f;
                if (across is > -1 and < 1)
                    top = MathF.Min(top, place.Y - size * MathF.Sqrt(1 - across * across));
            }

            return top;
        }
    }

    /// <summary>Somebody looks out of the dark behind a bank. It has nothing to do with who is there.</summary>
    private static void DrawEyes(SKCanvas canvas, SKPoint middle, float size, Air air)
    {
        Light.Shade(canvas, middle, size * 8, 0.75f, air.Ink);
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            var eye = middle + new SKPoint(side * size * 2.2f, 0);
            Light.Glow(canvas, eye, size * 3.2f, Ember.Fade(0.4f));
            using var shape = Curves.Closed(
                eye + new SKPoint(-side * size, size * 0.5f), eye + new SKPoint(0, -size * 0.5f), eye + new SKPoint(side * size * 1.2f, -size * 0.8f),
                eye + new SKPoint(side * size * 0.5f, size * 0.7f));
            using var fill = Brush.Solid(Ember.Mix(SKColors.White, 0.3f));
            canvas.DrawPath(shape, fill);
        }
    }

    /// <summary>The colours of fog at night.</summary>
    private sealed record Air(float Hue)
    {
        public SKColor Night { get; } = Colours.Of(Hue, 0.26f, 0.18f);
        public SKColor Ink { get; } = Colours.Of(Hue, 0.23f, 0.17f);
        public SKColor Shade { get; } = Colours.Of(Hue, 0.31f, 0.20f);
        public SKColor Body { get; } = Colours.Of(Hue - 4, 0.37f, 0.20f);
        public SKColor Lit { get; } = Colours.Of(Hue - 8, 0.43f, 0.19f);
        public SKColor Edge { get; } = Colours.Of(Hue - 14, 0.58f, 0.15f);
    }
}
