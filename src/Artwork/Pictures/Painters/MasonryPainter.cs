using Artwork.Pictures.Scenes;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>Courses of hewn stones: flat for ledges, or bent into a storey of a round tower.</summary>
internal sealed class MasonryPainter(MasonryPainter.Shape shape) : Painter
{
    private const int CoursesOfStorey = 6, Merlons = 7;

    /// <summary>How much narrower a storey is than its ledge, on each side.</summary>
    private const float Overhang = 0.02f;

    public enum Shape { Flat, Storey, Battlements }

    protected override SKSizeI UsualSize => shape == Shape.Flat ? new(100, 100) : new(640, 240);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var tone = subject.Tone("stone");
        var chance = new Random(subject.Seed);
        var area = SKRect.Create(size);
        if (shape == Shape.Flat)
        {
            DrawFlat(canvas, area, tone, chance);
            return;
        }

        // Joints and outlines are as thick as in a picture of the whole screen.
        var scene = new Scene(canvas, new SKSize(size.Width, 720), Mood.Of(subject.Look.Hue ?? 262), subject.Seed);
        // The lamps of the town below light it up.
        var far = scene.Mood.Far;
        var stone = new Masonry(scene, chance, far.Mix(scene.Mood.Near, 0.52f), far.Mix(scene.Mood.Moon, 0.07f), far.Mix(scene.Mood.Moon, 0.32f));
        scene.Paint(() => DrawTower(stone, area, hasBattlements: shape == Shape.Battlements));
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
            stone.Lay((along, down) => new(merlon.Left + along, merlon.Top + down), merlon.Width, merlon.Height, course * 0.75f, (_, _) => light, 1.4f);
            using var edge = Brush.Solid(stone.Lit.Fade(0.3f + 0.6f * MathF.Max(0, light)));
            scene.Canvas.DrawRect(merlon.Left, merlon.Top, merlon.Width, 3, edge);
        }

        var rim = new SKRect(0, ledge + course * 0.2f, area.Right, area.Bottom - course * 0.12f);
        for (float share = 0.02f; share < 1; share += 0.064f)
            scene.Ink(Polygon.Of(new SKRect(Bend(body, share), ledge + course * 0.5f, Bend(body, share + 0.034f), area.Bottom + 9)), stone.In(LightAt(share) - 0.25f));
        scene.Ink(Polygon.Of(rim), stone.Joint);
        Lay(rim, rim.Height, 2.6f);

        void Lay(SKRect wall, float row, float length)
        {
            float way = wall.Width * 1.35f;
            stone.Lay((along, down) => new(Bend(wall, along / way), wall.Top + down), way, wall.Height, row, (along, _) => LightAt(along / way), length);
        }

        // The moon stands on the right.
        static float LightAt(float share) => 0.74f * MathF.Cos((share - 0.66f) * 2.4f) - 0.04f;
    }

    private static void DrawFlat(SKCanvas canvas, SKRect area, Tone stone, Random chance)
    {
        // A cell is one slab, a length of wall two stones.
        int rows = area.Height > 2 * area.Width ? 2 : 1, columns = area.Width > 2 * area.Height ? 2 : 1;
        float width = area.Width / columns, height = area.Height / rows;
        for (int i = 0; i < rows * columns; i++)
            DrawStone(canvas, SKRect.Create(i % columns * width, i / columns * height, width, height), stone, chance);
        using var seam = Brush.Solid(stone.Edge.Fade(0.8f)).Line(4);
        canvas.DrawRect(area, seam);
    }

    /// <summary>Stones get narrower towards the edges, where the wall turns away.</summary>
    private static float Bend(SKRect wall, float share)
    {
        const float arc = 1.25f;
        return wall.MidX + wall.Width / 2 * MathF.Sin((Math.Clamp(share, 0, 1) * 2 - 1) * arc) / MathF.Sin(arc);
    }

    public static void DrawStone(SKCanvas canvas, SKRect place, Tone stone, Random chance)
    {
        using (var mortar = new SKPaint { Color = stone.Edge })
            canvas.DrawRect(place, mortar);
        var colour = stone.Dark.Mix(stone.Base, chance.NextSingle() * 0.35f).Mix(SKColors.Gray, 0.35f).Mix(stone.Edge, 0.3f);
        var face = SKRect.Inflate(place, -1.2f, -1.2f);
        using var paint = Brush.Down(face.Top, face.Bottom, colour.Mix(stone.Light, 0.22f), colour, colour, colour.Mix(stone.Edge, 0.35f));
        canvas.DrawRoundRect(face, 4, 4, paint);
        using var pit = Brush.Solid(stone.Edge.Fade(0.22f));
        for (int i = 0; i < 3; i++)
            canvas.DrawOval(face.Left + face.Width * (0.2f + 0.6f * chance.NextSingle()), face.Top + face.Height * (0.2f + 0.6f * chance.NextSingle()), 3, 1.3f, pit);
    }
}
