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
    // Of a picture 240 x 240. Shown as large as in the siege, all have stones like the long wall's, or they would look like toys before it.
    private const float Side = 240, Middle = 120, Foot = 223;

    protected override SKSizeI UsualSize => new((int)Side, (int)Side);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        canvas.Scale(size.Width / Side, size.Height / Side);
        var (tone, mood, chance) = (subject.Tone("stone"), Mood.Of(subject.Look.Hue ?? Mood.UsualHue), new Random(subject.Seed));
        // Its lines are as thick as those of the long wall.
        var scene = new Scene(canvas, new SKSize(Side, 420), mood, subject.Seed);
        var stone = new Masonry(scene, chance, tone.Dark.Mix(mood.Near, 0.55f), tone.Dark.Mix(mood.Far, 0.12f), tone.Base.Mix(mood.Moon, 0.14f));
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
        const float Course = 17, Top = 74, Half = 30, Arch = 30, Spring = 160;
        var scene = stone.Scene;
        DrawShadow(scene, new SKRect(34, 40, 206, Foot));
        var wall = new StraightWall(stone, new SKRect(66, Top, 174, Foot));
        wall.DrawMerlons(92, 36, 2, 20, 0.5f);
        wall.Draw(Course, (_, down) => 0.46f - 0.002f * down);

        // The gate: a ring of wedges, and what is behind it
        scene.Ink(Opening(Arch + 10), stone.Joint);
        for (int i = 0; i < 9; i++)
        {
            float from = MathF.PI * (i + 0.08f) / 9, to = MathF.PI * (i + 0.92f) / 9;
            using var wedge = Polygon.Of([On(from, Arch), On(from, Arch + 10), On(to, Arch + 10), On(to, Arch)]);
            using var face = Brush.Solid(stone.In(0.45f + 0.3f * MathF.Sin(from) + 0.2f * (i % 2)));
            scene.Canvas.DrawPath(wedge, face);
        }

        using (var inside = Brush.Down(
            Spring - Arch, Foot, scene.InkColour, scene.Mood.Near.Mix(WallTorch.Shine, 0.30f), WallTorch.Shine.Mix(scene.Mood.Near, 0.35f)))
            scene.Ink(Opening(Arch), inside);
        using var opening = Opening(Arch);
        scene.Canvas.Save();
        scene.Canvas.ClipPath(opening, antialias: true);
        foreach (var (colour, width, shift) in (ReadOnlySpan<(SKColor, float, float)>)[
            (scene.InkColour, 5, 0), (scene.Mood.Near.Mix(scene.Mood.Moon, 0.40f), 2.4f, -0.5f),
        ])
        {
            using var bar = Brush.Solid(colour).Line(width);
            for (float x = Middle - 24; x < Middle + 30; x += 12)
                scene.Canvas.DrawLine(x + shift, Spring - Arch, x + shift, Foot - 18, bar);
            for (float y = Spring - 16; y < Foot - 20; y += 14)
                scene.Canvas.DrawLine(Middle - Arch, y + shift, Middle + Arch, y + shift, bar);
        }

        scene.Canvas.Restore();
        foreach (float x in (ReadOnlySpan<float>)[Middle - 56, Middle + 56])
        {
            var tower = new RoundTower(stone, x, Half, Foot, Course);
            tower.DrawWall(36);
            tower.DrawCrown(36, hasMerlons: true);
            foreach (float window in (ReadOnlySpan<float>)[86, 150])
                tower.DrawWindow(window, x < Middle ? 0.2f : -0.2f, 5);
        }

        DrawShield(scene, new SKPoint(Middle, 98), 13);

        static SKPoint On(float angle, float radius) => new(Middle - radius * MathF.Cos(angle), Spring - radius * MathF.Sin(angle));

        static SKPath Opening(float half) =>
            Polygon.Of([new(Middle - half, Foot), .. Enumerable.Range(0, 13).Select(i => On(MathF.PI * i / 12, half)), new(Middle + half, Foot)]);
    }

    private static void DrawBastion(Masonry stone, string engine)
    {
        const float Course = 22, Top = 150, Half = 86;
        DrawShadow(stone.Scene, new SKRect(34, Top, 206, Foot));
        using (var figure = new Depiction(engine, new SKRect(52, 23, 188, 111), Tone.Find("bronze")!))
        {
            stone.Scene.Canvas.Save();
            stone.Scene.Canvas.Translate(0, 111 - figure.Bounds.Bottom);
            figure.Draw(stone.Scene.Canvas);
            stone.Scene.Canvas.Restore();
        }

        var tower = new RoundTower(stone, Middle, Half, Foot, Course);
        tower.DrawWall(Top);
        tower.DrawCrown(Top, hasMerlons: true);
        foreach (float aside in (ReadOnlySpan<float>)[-0.62f, 0, 0.62f])
            tower.DrawWindow(194, aside, 6);
    }

    private static void DrawWall(Masonry stone)
    {
        const float Course = 19, Top = 36;
        var scene = stone.Scene;
        DrawShadow(scene, new SKRect(28, 20, 212, Foot));
        var wall = new StraightWall(stone, new SKRect(28, Top, 212, Foot));
        // Before those of the long wall
        wall.DrawMerlons(38.9f, 62.4f, 3, 32, 0.5f);
        wall.Draw(Course, (along, down) => 0.46f - 0.0018f * down + 0.06f * MathF.Sin(along / 26));
        foreach (float x in (ReadOnlySpan<float>)[40, Middle, Side - 40])
        {
            // A pillar that gets thicker downwards bears the wall.
            foreach (var (half, from, to) in (ReadOnlySpan<(float, float, float)>)[(11, 26, 70), (16, 70, 124), (21, 124, Foot - Top)])
            {
                scene.Ink(Polygon.Of(
                [
                    new(x - half + 4, Top + from), new(x + half - 4, Top + from), new(x + half, Top + from + 8),
                    new(x + half, Top + to), new(x - half, Top + to), new(x - half, Top + from + 8),
                ]), stone.Lit);
                stone.Lay((along, down) => new(x - half + along, Top + from + 8 + down),
                    half * 2, to - from - 8, Course, (along, down) => 0.36f + 0.009f * along - 0.0014f * (from + down), 1.5f);
            }
        }

        foreach (float x in (ReadOnlySpan<float>)[80, 160])
            DrawShield(scene, new SKPoint(x, Top + 62), 17);
    }

    /// <summary>What the moon at the right throws on the wall behind.</summary>
    private static void DrawShadow(Scene scene, SKRect place)
    {
        using var shade = Brush.Solid(scene.InkColour.Fade(0.7f)).Blur(6);
        scene.Canvas.DrawRect(place.Left - 14, place.Top + 10, place.Width, place.Height - 14, shade);
    }

    /// <summary>A shield of the defenders, hung on the wall.</summary>
    private static void DrawShield(Scene scene, SKPoint place, float half)
    {
        using (var shade = Brush.Solid(scene.InkColour.Fade(0.6f)))
            scene.Canvas.DrawOval(place.X - half * 0.15f, place.Y + half * 0.3f, half, half * 1.15f, shade);
        using var shield = new Figure("checked-shield", SKRect.Create(place.X - half, place.Y - half * 1.1f, half * 2, half * 2.3f));
        shield.Draw(scene.Canvas, Tone.Find("red")!);
    }
}
