using Artwork.Pictures.Scenes;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A storey of a round tower, or its top.</summary>
internal sealed class StoreyPainter(bool hasBattlements) : Painter
{
    private const int CoursesOfStorey = 6, Merlons = 7;

    /// <summary>How much narrower a storey is than its ledge, on each side.</summary>
    private const float Overhang = 0.02f;

    protected override SKSizeI UsualSize => new(640, 240);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        // Joints and outlines are as thick as in a picture of the whole screen.
        var scene = new Scene(canvas, new SKSize(size.Width, 720), Mood.Of(subject.Look.Hue ?? Mood.UsualHue), subject.Seed);
        // The lamps of the town below light it up.
        var far = scene.Mood.Far;
        var stone = new Masonry(
            scene, new Random(subject.Seed), far.Mix(scene.Mood.Near, 0.52f), far.Mix(scene.Mood.Moon, 0.07f), far.Mix(scene.Mood.Moon, 0.32f));
        scene.Paint(() => DrawTower(stone, SKRect.Create(size), hasBattlements));
    }

    /// <summary>Each storey ends on a ledge, which throws its shadow on the one below.</summary>
    private static void DrawTower(Masonry stone, SKRect area, bool hasBattlements)
    {
        var scene = stone.Scene;
        float course = area.Height / CoursesOfStorey, ledge = area.Bottom - course, top = hasBattlements ? 3 * course : 0;
        var body = new SKRect(area.Width * Overhang, top, area.Width * (1 - Overhang), ledge);
        scene.Ink(Polygon.Of(new SKRect(body.Left, hasBattlements ? top : -9, body.Right, area.Bottom)), stone.Joint);
        Lay(body, course * 0.72f, 2);
        using (var shade = Brush.Down(0, course * 0.9f, scene.InkColour.Fade(0.7f), scene.InkColour.Fade(0)))
            scene.Canvas.DrawRect(body.Left, 0, hasBattlements ? 0 : body.Width, course, shade);
        for (int i = 0; hasBattlements && i < Merlons; i++)
        {
            var merlon = new SKRect(Bend(body, 2 * i / (2f * Merlons - 1)), 1.5f * course, Bend(body, (2 * i + 1) / (2f * Merlons - 1)), 3 * course);
            float light = LightAt((2 * i + 0.5f) / (2f * Merlons - 1));
            scene.Ink(Polygon.Of(merlon), stone.Joint);
            stone.Lay((along, down) => new(merlon.Left + along, merlon.Top + down),
                merlon.Width, merlon.Height, course * 0.75f, (_, _) => light, 1.4f);
            using var edge = Brush.Solid(stone.Lit.Fade(0.3f + 0.6f * MathF.Max(0, light)));
            scene.Canvas.DrawRect(merlon.Left, merlon.Top, merlon.Width, 3, edge);
        }

        var rim = new SKRect(0, ledge + course * 0.2f, area.Right, area.Bottom - course * 0.12f);
        for (float share = 0.02f; share < 1; share += 0.064f)
            scene.Ink(Polygon.Of(
                new SKRect(Bend(body, share), ledge + course * 0.5f, Bend(body, share + 0.034f), area.Bottom + 9)), stone.In(LightAt(share) - 0.25f));
        scene.Ink(Polygon.Of(rim), stone.Joint);
        Lay(rim, rim.Height, 2.6f);

        void Lay(SKRect wall, float row, float length)
        {
            float way = wall.Width * 1.35f;
            stone.Lay((along, down) => new(Bend(wall, along / way), wall.Top + down),
                way, wall.Height, row, (along, _) => LightAt(along / way), length);
        }

        // The moon stands on the right.
        static float LightAt(float share) => 0.74f * MathF.Cos((share - 0.66f) * 2.4f) - 0.04f;
    }

    /// <summary>Stones get narrower towards the edges, where the wall turns away.</summary>
    private static float Bend(SKRect wall, float share)
    {
        const float arc = 1.25f;
        return wall.MidX + wall.Width / 2 * MathF.Sin((Math.Clamp(share, 0, 1) * 2 - 1) * arc) / MathF.Sin(arc);
    }
}
