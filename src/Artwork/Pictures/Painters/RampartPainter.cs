using Artwork.Pictures.Figures;
using Artwork.Pictures.Scenes;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>
/// A castle's long wall at night, which runs on at both sides. Torches hang between the places where its defences stand, and a paved
/// way leads from the gate over the meadow to the viewer.
/// </summary>
internal sealed class RampartPainter : Painter
{
    // Of a picture 1640 x 420.
    private const float Top = 40, Foot = 196, Bottom = 420, Gate = 760, GateHalf = 37, Between = 260;

    private static readonly SKColor Fire = SKColor.Parse("FFB050");

    protected override SKSizeI UsualSize => new(1640, 420);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        canvas.Scale(size.Height / Bottom);
        float width = size.Width * Bottom / size.Height;
        var (tone, mood, chance) = (subject.Tone("stone"), Mood.Of(subject.Look.Hue ?? Mood.UsualHue), new Random(subject.Seed));
        var scene = new Scene(canvas, new SKSize(width, Bottom), mood, subject.Seed);
        scene.Paint(() =>
            DrawWall(new Masonry(scene, chance, tone.Dark.Mix(mood.Near, 0.70f), tone.Dark.Mix(mood.Far, 0.35f), tone.Base.Mix(mood.Far, 0.45f))));
        DrawMeadow(scene, chance);
        CastleParts.Gate(scene, Gate, Foot + 3, GateHalf);
        DrawWay(scene, chance);
        CastleParts.GateLight(scene, new SKPoint(Gate, Foot + 3), GateHalf * CastleParts.Opening);
        for (float x = Gate - 2.5f * Between; x < width; x += Between)
            DrawTorch(canvas, new SKPoint(x, 108));
    }

    private static void DrawWall(Masonry stone)
    {
        const float Step = Between / 4;
        var wall = new StraightWall(stone, new SKRect(-9, Top, stone.Scene.Width + 9, Foot + 9));
        wall.DrawMerlons(25.5f, Step, (int)(stone.Scene.Width / Step) + 1, Top - 10, 0.42f);
        wall.Draw(20, (along, down) => 0.32f - 0.0016f * down + 0.05f * MathF.Sin(along / 70));
    }

    private static void DrawMeadow(Scene scene, Random chance)
    {
        var (mood, grass) = (scene.Mood, Colours.Of(112, 0.34f, 0.30f));
        float shift = chance.NextSingle() * 6;
        float Edge(float x) => Foot + 3 * MathF.Sin(x / 90 + shift) + 2 * MathF.Sin(x / 31);
        using (var ground = scene.Below(Edge, 12))
            scene.Spread(ground, grass.Mix(mood.Far, 0.45f), grass.Mix(mood.Far, 0.3f), grass.Mix(mood.Near, 0.5f), mood.Near.Mix(grass, 0.2f));
        using (var contact = Brush.Down(Foot - 8, Foot + 22, scene.InkColour.Fade(0), scene.InkColour.Fade(0.55f), scene.InkColour.Fade(0)))
            scene.Canvas.DrawRect(0, Foot - 8, scene.Width, 30, contact);
        for (float x = 0; x < scene.Width; x += 14 + 70 * chance.NextSingle())
        {
            if (MathF.Abs(x - Gate) > 74)
                Greenery.Bush(scene, chance, new(x, Edge(x) + 3), 7 + 9 * chance.NextSingle(), 0);
        }

        Greenery.Tussocks(scene, chance, Enumerable.Range(0, 150).Select(_ =>
        {
            float depth = MathF.Pow(chance.NextSingle(), 1.3f);
            return (new SKPoint(scene.Width * chance.NextSingle(), Foot + 12 + (Bottom - Foot) * 0.97f * depth), 3 + 6 * depth);
        }), grass.Mix(mood.Near, 0.35f));
    }

    /// <summary>Rows of slabs, which get larger towards the viewer.</summary>
    private static void DrawWay(Scene scene, Random chance)
    {
        const float Row = 16, Rows = 11;
        static SKPoint At(float across, float down) => new(Gate + across * (36 + 136 * down), Foot + 3 + (Bottom - Foot) * down);

        var stone = scene.Mood.Low.Mix(scene.Mood.Lamp, 0.35f);
        using (var bed = Polygon.Of([At(-1, 0), At(1, 0), At(1, 1), At(-1, 1)]))
            scene.Fill(bed, stone.Mix(scene.Mood.Near, 0.72f), stone.Mix(scene.Mood.Near, 0.9f));
        new Masonry(scene, chance, stone.Mix(scene.Mood.Near, 0.76f), stone.Mix(scene.Mood.Near, 0.45f), stone.Mix(scene.Mood.Near, 0.15f)).Lay(
            (along, deep) => At(along / Row / 4 - 1, MathF.Pow(deep / Row / Rows, 1.5f)),
            Row * 8, Row * Rows, Row, (_, deep) => 0.6f - 0.4f * deep / Row / Rows, 1.5f);
        Greenery.Tussocks(scene, chance, Enumerable.Range(0, 44).Select(i =>
        {
            float down = MathF.Pow(chance.NextSingle(), 0.8f);
            return (At(i % 2 == 0 ? -1.02f : 1.02f, down), 3 + 5 * down);
        }), Colours.Of(112, 0.30f, 0.28f).Mix(scene.Mood.Near, 0.4f));
    }

    private static void DrawTorch(SKCanvas canvas, SKPoint flame)
    {
        Light.Shine(canvas, flame, 130, Fire.Mix(SKColors.Black, 0.45f).Fade(0.8f));
        Light.Glow(canvas, flame, 60, Fire.Fade(0.4f));
        Light.Shine(canvas, new SKPoint(flame.X, Foot + 24), 150, Fire.Mix(SKColors.Black, 0.4f).Fade(0.8f), 0.32f);
        using var torch = new Figure("primitive-torch", SKRect.Create(flame.X - 20, flame.Y - 14, 40, 52), turn: -45);
        torch.Draw(canvas, Tone.Find("fire")!);
    }
}
