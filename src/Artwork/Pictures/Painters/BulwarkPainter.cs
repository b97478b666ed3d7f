using Artwork.Pictures.Figures;
using Artwork.Pictures.Scenes;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>
/// A part of a castle's defence on a clear ground, built as its long wall is: a gate between two towers, a bastion with an engine on it, or a piece
/// of the wall.
/// </summary>
internal sealed class BulwarkPainter(bool hasGate) : Painter
{
    // Of a picture 240 x 240.
    private const float Side = 240, Middle = 120, Foot = 223, Course = 11, Merlon = 22;

    private static readonly SKColor Fire = SKColor.Parse("FFB050");

    protected override SKSizeI UsualSize => new((int)Side, (int)Side);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        canvas.Scale(size.Width / Side, size.Height / Side);
        var (tone, mood, chance) = (subject.Tone("stone"), Mood.Of(subject.Look.Hue ?? 262), new Random(subject.Seed));
        // Its lines are as thick as those of the long wall.
        var scene = new Scene(canvas, new SKSize(Side, 420), mood, subject.Seed);
        var stone = new Masonry(scene, chance, tone.Dark.Mix(mood.Near, 0.48f), tone.Dark.Mix(mood.Moon, 0.10f), tone.Base.Mix(mood.Moon, 0.10f));
        Light.Shade(canvas, new SKPoint(Middle, Foot), Middle, 0.11f, SKColors.Black.Fade(0.9f));
        scene.Paint(() =>
        {
            if (hasGate)
                DrawGate(stone);
            else if (subject.Look.Glyph is { } engine)
                DrawBastion(stone, engine);
            else
                DrawWall(stone);
        });
        Greenery.Tussocks(scene, chance, Enumerable.Range(0, 26)
            .Select(i => (new SKPoint(14 + 212 * (i + chance.NextSingle()) / 26, Foot + 1 + 4 * chance.NextSingle()), 4 + 3 * chance.NextSingle()))
            .Where(tuft => !hasGate || MathF.Abs(tuft.Item1.X - Middle) > 36), Colours.Of(112, 0.30f, 0.28f).Mix(mood.Near, 0.4f));
    }

    private static void DrawGate(Masonry stone)
    {
        const float Top = 92, Half = 33, Arch = 31, Spring = 158;
        var scene = stone.Scene;
        var wall = new StraightWall(stone, new SKRect(60, Top, 180, Foot));
        wall.Draw(Course, (_, down) => 0.42f - 0.0016f * down);
        wall.DrawMerlons(72, 37, 3, Merlon, 0.66f);

        // The gate: a ring of wedges, and what is behind it
        scene.Ink(Opening(Arch + 9), stone.Joint);
        for (int i = 0; i < 9; i++)
        {
            float from = MathF.PI * (i + 0.08f) / 9, to = MathF.PI * (i + 0.92f) / 9;
            using var wedge = Polygon.Of([On(from, Arch), On(from, Arch + 9), On(to, Arch + 9), On(to, Arch)]);
            using var face = Brush.Solid(stone.In(0.45f + 0.3f * MathF.Sin(from) + 0.2f * (i % 2)));
            scene.Canvas.DrawPath(wedge, face);
        }

        using (var inside = Brush.Down(Spring - Arch, Foot, scene.InkColour, scene.Mood.Near.Mix(Fire, 0.30f), Fire.Mix(scene.Mood.Near, 0.35f)))
            scene.Ink(Opening(Arch), inside);
        using var opening = Opening(Arch);
        scene.Canvas.Save();
        scene.Canvas.ClipPath(opening, antialias: true);
        foreach (var (colour, width, shift) in (ReadOnlySpan<(SKColor, float, float)>)[
            (scene.InkColour, 5.4f, 0), (scene.Mood.Near.Mix(scene.Mood.Moon, 0.40f), 2.6f, -0.5f),
        ])
        {
            using var bar = Brush.Solid(colour).Line(width);
            for (float x = Middle - 25; x < Middle + 30; x += 12.5f)
                scene.Canvas.DrawLine(x + shift, Spring - Arch, x + shift, Foot - 15, bar);
            for (float y = Spring - 18; y < Foot - 18; y += 15)
                scene.Canvas.DrawLine(Middle - Arch, y + shift, Middle + Arch, y + shift, bar);
        }

        scene.Canvas.Restore();
        foreach (float x in (ReadOnlySpan<float>)[42, Side - 42])
        {
            var tower = new RoundTower(stone, x, Half, Foot, Course);
            tower.DrawWall(80);
            tower.DrawCrown(80, hasMerlons: true);
            tower.DrawWindow(142, x < Middle ? 0.25f : -0.25f, 8);
        }

        DrawShield(scene, new SKPoint(Middle, 108));

        static SKPoint On(float angle, float radius) => new(Middle - radius * MathF.Cos(angle), Spring - radius * MathF.Sin(angle));

        static SKPath Opening(float half) =>
            Polygon.Of([new(Middle - half, Foot), .. Enumerable.Range(0, 13).Select(i => On(MathF.PI * i / 12, half)), new(Middle + half, Foot)]);
    }

    private static void DrawBastion(Masonry stone, string engine)
    {
        const float Top = 158, Half = 80;
        using (var figure = new Depiction(engine, new SKRect(56, 22, 184, 126), Tone.Find("bronze")!))
        {
            stone.Scene.Canvas.Save();
            stone.Scene.Canvas.Translate(0, 126 - figure.Bounds.Bottom);
            figure.Draw(stone.Scene.Canvas);
            stone.Scene.Canvas.Restore();
        }

        var tower = new RoundTower(stone, Middle, Half, Foot, Course);
        tower.DrawWall(Top);
        tower.DrawCrown(Top, hasMerlons: true);
        foreach (float aside in (ReadOnlySpan<float>)[-0.62f, 0, 0.62f])
            tower.DrawWindow(198, aside, 8);
    }

    private static void DrawWall(Masonry stone)
    {
        const float Top = 76;
        var scene = stone.Scene;
        var wall = new StraightWall(stone, new SKRect(28, Top, 212, Foot));
        wall.Draw(Course, (along, down) => 0.50f - 0.0018f * down + 0.06f * MathF.Sin(along / 26));
        wall.DrawMerlons(24, 41.7f, 5, Merlon, 0.66f);
        foreach (float x in (ReadOnlySpan<float>)[36, Middle, Side - 36])
        {
            // A pillar that gets thicker downwards bears the wall.
            float Half(float down) => 11 + (down > 40 ? 4 : 0) + (down > 92 ? 5 : 0);
            foreach (var (from, to) in (ReadOnlySpan<(float, float)>)[(22, 40), (40, 92), (92, Foot - Top)])
            {
                float half = Half(to);
                scene.Ink(Polygon.Of(
                [
                    new(x - half + 3, Top + from), new(x + half - 3, Top + from), new(x + half, Top + from + 6),
                    new(x + half, Top + to), new(x - half, Top + to), new(x - half, Top + from + 6),
                ]), stone.Lit);
                stone.Lay((along, down) => new(x - half + along, Top + from + 6 + down),
                    half * 2, to - from - 6, Course, (along, down) => 0.34f + 0.011f * along - 0.0014f * (from + down), 1.6f);
            }
        }

        foreach (float x in (ReadOnlySpan<float>)[78, 162])
            DrawShield(scene, new SKPoint(x, 130));
    }

    /// <summary>A shield of the defenders, hung on the wall.</summary>
    private static void DrawShield(Scene scene, SKPoint place)
    {
        using (var shade = Brush.Solid(scene.InkColour.Fade(0.6f)))
            scene.Canvas.DrawOval(place.X - 2, place.Y + 4, 13, 15, shade);
        using var shield = new Figure("checked-shield", SKRect.Create(place.X - 13, place.Y - 14, 26, 30));
        shield.Draw(scene.Canvas, Tone.Find("red")!);
    }
}
