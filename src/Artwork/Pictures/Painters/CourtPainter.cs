using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>
/// The court of an old temple by night, seen from above: sand that has blown over its paving, below a wall with carved
/// pictures. It repeats to the right.
/// </summary>
internal sealed class CourtPainter : Painter
{
    private const float Wall = 148, Panels = 5;
    private const float SlabWidth = 100;

    private static readonly string[] carvings = ["scarab-beetle", "egyptian-walk", "anubis", "egyptian-bird", "egyptian-profile"];

    protected override SKSizeI UsualSize => new(700, 860);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        canvas.Scale(size.Width / UsualSize.Width, size.Height / UsualSize.Height);
        var natural = (SKSize)UsualSize;
        float hue = subject.Look.Hue ?? 37;
        var chance = new Random(subject.Seed);
        canvas.Clear(Colours.Of(hue, 0.39f, 0.22f));
        DrawPaving(canvas, natural, hue, chance);
        DrawSand(canvas, natural, hue, chance);
        DrawWall(canvas, natural, hue);
    }

    /// <summary>Slabs laid crosswise, so that nobody takes the ground for a wall. Sand covers some of them.</summary>
    private static void DrawPaving(SKCanvas canvas, SKSize size, float hue, Random chance)
    {
        const float Drop = SlabWidth * 0.5f;
        using var seam = Brush.Solid(Colours.Of(hue - 10, 0.24f, 0.2f).Fade(0.5f)).Line(2);
        for (float middle = Wall, row = 0; middle < size.Height + Drop; middle += Drop / 2, row++)
        {
            for (float left = row % 2 * SlabWidth / 2; left < size.Width; left += SlabWidth)
            {
                float light = chance.NextSingle();
                if (light < 0.35f)
                    continue;
                using var face = Brush.Solid(Colours.Of(hue + 4, 0.36f + 0.07f * light, 0.2f).Fade(0.75f));
                Around(size, left + SlabWidth, shift =>
                {
                    float x = left + shift;
                    using var slab = Polygon.Of([new(x, middle), new(x + SlabWidth / 2, middle - Drop / 2), new(x + SlabWidth, middle), new(x + SlabWidth / 2, middle + Drop / 2)]);
                    canvas.DrawPath(slab, face);
                    canvas.DrawPath(slab, seam);
                });
            }
        }
    }

    private static void DrawSand(SKCanvas canvas, SKSize size, float hue, Random chance)
    {
        for (int i = 0; i < 260; i++)
        {
            var at = new SKPoint(chance.NextSingle() * size.Width, Wall + chance.NextSingle() * (size.Height - Wall));
            float width = 22 + 74 * chance.NextSingle();
            using var drift = Brush.Solid((i % 3 == 0 ? Colours.Of(hue - 14, 0.24f, 0.25f) : Colours.Of(hue + 8, 0.50f, 0.24f)).Fade(0.09f));
            Around(size, at.X + width, shift => canvas.DrawOval(at.X + shift, at.Y, width, width * 0.36f, drift));
        }

        using var ripple = Brush.Solid(Colours.Of(hue + 10, 0.58f, 0.22f).Fade(0.28f)).Line(1.6f);
        using var pebble = Brush.Solid(Colours.Of(hue - 8, 0.27f, 0.15f).Fade(0.7f));
        for (int i = 0; i < 110; i++)
        {
            var at = new SKPoint(chance.NextSingle() * size.Width, Wall + 24 + chance.NextSingle() * (size.Height - Wall));
            float width = 10 + 16 * chance.NextSingle();
            Around(size, at.X + width, shift =>
            {
                if (i % 2 == 0)
                    canvas.DrawArc(SKRect.Create(at.X + shift, at.Y, width, width * 0.4f), 190, 160, false, ripple);
                else
                    canvas.DrawOval(at.X + shift, at.Y, width * 0.14f, width * 0.1f, pebble);
            });
        }
    }

    /// <summary>Carved panels between pilasters, and the shadow that the wall casts.</summary>
    private static void DrawWall(SKCanvas canvas, SKSize size, float hue)
    {
        SKColor lit = Colours.Of(hue + 6, 0.44f, 0.24f), dark = Colours.Of(hue - 10, 0.20f, 0.22f);
        using (var shadow = Brush.Down(Wall, Wall + 62, SKColors.Black.Fade(0.6f), SKColors.Black.Fade(0.22f), SKColors.Black.Fade(0)))
            canvas.DrawRect(0, Wall, size.Width, 62, shadow);
        using (var face = Brush.Down(0, Wall, dark, dark.Mix(lit, 0.55f)))
            canvas.DrawRect(0, 0, size.Width, Wall, face);

        float width = size.Width / Panels;
        foreach (var (index, carving) in carvings.Index())
        {
            var panel = SKRect.Create(index * width + 26, 14, width - 36, Wall - 34);
            using (var hollow = Brush.Solid(dark.Fade(0.55f)))
                canvas.DrawRoundRect(panel, 3, 3, hollow);
            using var outline = Glyphs.Fit(carving, SKRect.Inflate(panel, -8, -8));
            canvas.Save();
            canvas.Translate(0, 1.6f);
            using (var edge = Brush.Solid(lit))
                canvas.DrawPath(outline, edge);
            canvas.Restore();
            using (var relief = Brush.Solid(dark.Mix(lit, 0.35f)))
                canvas.DrawPath(outline, relief);

            var pilaster = SKRect.Create(index * width, 0, 18, Wall + 4);
            using (var stone = Brush.Linear(new(pilaster.Left, 0), new(pilaster.Right, 0), lit, dark.Mix(lit, 0.6f), dark))
                canvas.DrawRect(pilaster, stone);
        }

        using var ledge = Brush.Down(Wall - 8, Wall + 4, lit.Mix(SKColors.White, 0.15f), dark.Mix(lit, 0.4f));
        canvas.DrawRect(0, Wall - 8, size.Width, 12, ledge);
    }

    /// <summary>Draws what reaches over the right edge once more at the left one.</summary>
    private static void Around(SKSize size, float right, Action<float> draw)
    {
        draw(0);
        if (right > size.Width)
            draw(-size.Width);
    }
}
