using Artwork.Pictures.Scenes;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>
/// The court of an old temple by night, seen from in front and above: slabs under blown sand, below a wall with painted carvings. The
/// number at the end of the name says which of three stretches it is: each has gardens of its own, and goes on where the one before it ends.
/// </summary>
internal sealed class CourtPainter : Painter
{
    private const int Stretches = 3;
    private const float Width = 700, Height = 860, Wall = 148, Panels = 5;

    /// <summary>On which the lines of ink depend.</summary>
    private const float Land = 460;

    private static readonly string[] Carvings = ["scarab-beetle", "egyptian-walk", "anubis", "egyptian-bird", "egyptian-profile"];

    protected override SKSizeI UsualSize => new((int)Width, (int)Height);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        canvas.Scale(size.Width / Width, size.Height / Height);
        int stretch = subject.Id % Stretches;
        var scene = new Scene(canvas, new SKSize(Width, Land), Mood.Of(subject.Look.Hue ?? 268), stretch);
        // The brush leaves the same marks in each, so that they join.
        canvas.Scale(Width / Bristles.Film, 1);
        scene.Paint(new SKRect(0, 0, Bristles.Film, Height), () =>
        {
            canvas.Save();
            canvas.Scale(Bristles.Film / Width, 1);
            // The same in all, or they wouldn't join.
            var ground = new NileCourt(scene, new Random(1));
            DrawPaving(scene);
            DrawSand(scene, new Random(2));
            DrawWall(scene, ground);
            foreach (int shift in (ReadOnlySpan<int>)[-1, 0])
            {
                int shown = (stretch + shift + Stretches) % Stretches;
                canvas.Save();
                canvas.Translate(shift * Width, 0);
                Furnish(new NileCourt(scene, new Random(shown)), shown);
                canvas.Restore();
            }

            canvas.Restore();
        });
    }

    /// <summary>
    /// The path leaves two places free in each stretch: one below the wall, from 490 to 810, the other before it, from 190 to 410. What stands
    /// beyond the right edge is seen in the next stretch.
    /// </summary>
    private static void Furnish(NileCourt court, int stretch)
    {
        switch (stretch)
        {
            case 0:
                court.Palm(new(528, 262), 210, -0.05f);
                court.Column(new(600, 236), 13, 170);
                court.Column(new(720, 236), 13, 170);
                court.Plinth(new(660, 242), 26, 22);
                court.Cat(new(660, 224), 74);
                court.Pool(new SKRect(545, 268, 778, 404));
                court.Papyrus(new(536, 430), 92);
                court.Papyrus(new(784, 300), 84);
                court.Jar(new(796, 436), 40, NileCourt.Red);
                court.Obelisk(new(356, 560), 24, 300);
                court.Palm(new(226, 540), 176, -0.10f);
                court.Papyrus(new(250, 556), 66);
                court.Brazier(new(282, 610), 92);
                court.Jar(new(66, 606), 56, NileCourt.Teal);
                court.Jar(new(106, 618), 44, NileCourt.Red);
                break;
            case 1:
                court.Palm(new(530, 330), 250, -0.06f);
                court.Palm(new(788, 320), 230, 0.05f);
                court.Shrine(new(660, 410), 92, 226);
                court.Brazier(new(528, 386), 96);
                court.Brazier(new(790, 386), 96);
                court.Column(new(236, 560), 17, 200);
                court.Column(new(352, 560), 17, 296);
                court.Stump(new(296, 612), 17, 96);
                court.Papyrus(new(372, 618), 74);
                court.Jar(new(150, 616), 50, NileCourt.Lapis);
                break;
            default:
                court.Palm(new(560, 280), 200, 0.04f);
                court.Palm(new(742, 270), 214, -0.04f);
                court.Obelisk(new(650, 300), 20, 214);
                court.Palm(new(606, 420), 190, -0.08f);
                court.Papyrus(new(700, 428), 100);
                court.Jar(new(518, 424), 62, NileCourt.Teal);
                court.Jar(new(552, 438), 46, NileCourt.Gold);
                court.Plinth(new(334, 560), 50, 44);
                court.Cat(new(334, 524), 190);
                court.Brazier(new(236, 592), 100);
                court.Papyrus(new(384, 622), 70);
                court.Papyrus(new(70, 622), 74);
                break;
        }
    }

    /// <summary>Slabs laid crosswise, so that nobody takes the ground for a wall.</summary>
    private static void DrawPaving(Scene scene)
    {
        const float Across = 100, Down = 56;
        var chance = new Random(3);
        var (canvas, mood) = (scene.Canvas, scene.Mood);
        SKColor joint = mood.Near.Mix(mood.Far, 0.62f), shade = mood.Far.Mix(NileCourt.Sand, 0.18f), sun = mood.Far.Mix(NileCourt.Sand, 0.32f);
        canvas.DrawColor(joint);
        for (int row = 0; Wall + (row - 1) * Down / 2 < Height; row++)
        {
            float middle = Wall + row * Down / 2;
            for (float left = row % 2 * Across / 2; left < Width; left += Across)
            {
                var colour = shade.Mix(sun, chance.NextSingle());
                float worn = 3 + 5 * chance.NextSingle();
                foreach (float x in (ReadOnlySpan<float>)[left, left - Width])
                {
                    if (x + Across <= 0)
                        continue;
                    // Its corners are worn, each a little differently.
                    SKPoint At(float across, float down) => new(x + across, middle + down);
                    float half = Across / 2, deep = Down / 2, less = worn * 0.6f;
                    using var slab = Polygon.Of([
                        At(worn, -1), At(half - worn, less - deep), At(half + 3, 2 - deep), At(Across - 3, -1),
                        At(Across - worn, 2), At(half + worn, deep - less), At(half, deep - 2), At(3, 1)]);
                    scene.FillLit(slab, new SKPoint(-1.6f, 1.4f), colour.Mix(mood.Moon, 0.13f), (1, colour));
                }
            }
        }
    }

    /// <summary>Blown together in drifts, with ripples on them.</summary>
    private static void DrawSand(Scene scene, Random chance)
    {
        var sand = scene.Mood.Far.Mix(NileCourt.Sand, 0.62f);
        for (int i = 0; i < 46; i++)
        {
            var at = new SKPoint(chance.NextSingle() * Width, Wall + 30 + chance.NextSingle() * (Height - Wall));
            float wide = 34 + 70 * chance.NextSingle();
            foreach (float x in (ReadOnlySpan<float>)[at.X, at.X - Width, at.X + Width])
            {
                if (x + wide < 0 || x - wide > Width)
                    continue;
                using var drift = Brush.Radial(0, 0, wide, sand.Fade(0.75f), sand.Fade(0.4f), sand.Fade(0));
                scene.Canvas.Save();
                scene.Canvas.Translate(x, at.Y);
                scene.Canvas.Scale(1, 0.34f);
                scene.Canvas.DrawCircle(0, 0, wide, drift);
                scene.Canvas.Restore();
                using var ripple = Brush.Solid(sand.Mix(scene.Mood.Moon, 0.3f).Fade(0.28f)).Line(1.4f);
                for (int line = -1; line <= 1; line++)
                    scene.Canvas.DrawArc(SKRect.Create(x - wide * 0.4f + line * 9, at.Y + line * 6 - 4, wide * 0.7f, 9), 195, 130, false, ripple);
            }
        }
    }

    /// <summary>Painted carvings between columns, each in the light of a lamp.</summary>
    private static void DrawWall(Scene scene, NileCourt court)
    {
        const float Panel = Width / Panels;
        var (canvas, stone) = (scene.Canvas, court.Stone);
        using (var contact = Brush.Down(Wall, Wall + 64, scene.InkColour.Fade(0.85f), scene.InkColour.Fade(0.3f), scene.InkColour.Fade(0)))
            canvas.DrawRect(0, Wall, Width, 64, contact);
        using (var face = Brush.Down(0, Wall, stone.Shade, stone.Body.Mix(NileCourt.Sand, 0.2f)))
            canvas.DrawRect(0, 0, Width, Wall, face);
        foreach (var (index, carving) in Carvings.Index())
        {
            var panel = SKRect.Create(index * Panel + 22, 30, Panel - 44, Wall - 50);
            Light.Shine(canvas, new SKPoint(panel.MidX, panel.Bottom), Panel * 0.55f, NileCourt.Fire.Mix(scene.Mood.Near, 0.5f));
            using var outline = Glyphs.Fit(carving, panel);
            court.Carve(outline, index % 2 == 0 ? NileCourt.Lapis : NileCourt.Red, 1.8f);
        }

        court.Add(Polygon.Of(new SKRect(-9, Wall - 14, Width + 9, Wall)), stone.Body.Mix(stone.Lit, 0.4f), 2);
        // Half of the first one stands at either end.
        for (int i = 0; i <= Panels; i++)
            court.Column(new SKPoint(i * Panel, Wall + 4), 12, 168);
    }
}
