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
    private const float Course = 40, Foot = 196, Bottom = 420, Gate = 760, Between = 260, Length = 2.1f;

    private static readonly SKColor Fire = SKColor.Parse("FFB050");

    protected override SKSizeI UsualSize => new(1640, 420);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        canvas.Scale(size.Height / Bottom);
        float width = size.Width * Bottom / size.Height;
        var mood = Mood.Of(subject.Look.Hue ?? 262);
        var chance = new Random(subject.Seed);
        DrawWall(canvas, width, subject.Tone("stone"), mood, chance);
        DrawMeadow(canvas, width, mood, chance);
        DrawWay(canvas, mood, chance);
        for (float x = Gate - 2.5f * Between; x < width; x += Between)
            DrawTorch(canvas, new SKPoint(x, 108));
        DrawTufts(canvas, width, mood, chance);
    }

    private static void DrawWall(SKCanvas canvas, float width, Tone stone, Mood mood, Random chance)
    {
        const float ledge = 0.4f;
        for (float x = Course * 0.4f; x < width; x += Course * 2.4f)
            MasonryPainter.DrawStone(canvas, SKRect.Create(x, 0, Course * 1.4f, Course + 2), stone, chance);
        for (int i = 1; i * Course < Foot; i++)
        {
            for (float x = -i % 2 * Course; x < width; x += Course * Length)
                MasonryPainter.DrawStone(canvas, SKRect.Create(x, i * Course, Course * Length, Course), stone, chance);
        }

        using (var shade = Brush.Down(Course * (1 + ledge), Course * 2, SKColors.Black.Fade(0.55f), SKColors.Black.Fade(0)))
            canvas.DrawRect(0, Course * (1 + ledge), width, Course * (1 - ledge), shade);
        using var dusk = Brush.Down(0, Foot, mood.Near.Fade(0.10f), mood.Near.Fade(0.25f), mood.Near.Fade(0.6f)).Mode(SKBlendMode.SrcATop);
        canvas.DrawRect(0, 0, width, Foot + Course, dusk);
    }

    private static void DrawMeadow(SKCanvas canvas, float width, Mood mood, Random chance)
    {
        var grass = Colours.Of(112, 0.34f, 0.36f);
        var (shift, edge) = (chance.NextSingle() * 6, new List<SKPoint> { new(width, Bottom), new(0, Bottom) });
        for (float x = 0; x < width + 12; x += 12)
            edge.Add(new(x, Foot + 3 * MathF.Sin(x / 90 + shift) + 2 * MathF.Sin(x / 31)));
        using var ground = Polygon.Of([.. edge]);
        using (var paint = Brush.Down(Foot, Bottom, grass.Mix(mood.Far, 0.35f), grass.Mix(mood.Far, 0.2f), grass.Mix(mood.Near, 0.45f), mood.Near.Mix(grass, 0.2f)))
            canvas.DrawPath(ground, paint);
        using var contact = Brush.Down(Foot - 6, Foot + 22, SKColors.Black.Fade(0.5f), SKColors.Black.Fade(0));
        canvas.DrawRect(0, Foot - 6, width, 28, contact);
    }

    /// <summary>Rows of slabs, which get larger towards the viewer.</summary>
    private static void DrawWay(SKCanvas canvas, Mood mood, Random chance)
    {
        static SKPoint At(float across, float down) => new(Gate + across * (52 + 120 * down), Foot + (Bottom - Foot) * down);

        var stone = mood.Low.Mix(mood.Lamp, 0.35f);
        using (var bed = Polygon.Of([At(-1, 0), At(1, 0), At(1, 1), At(-1, 1)]))
        using (var paint = Brush.Down(Foot, Bottom, stone.Mix(mood.Near, 0.5f), stone.Mix(mood.Near, 0.8f)))
            canvas.DrawPath(bed, paint);
        for (float top = 0; top < 1;)
        {
            float bottom = top + 0.05f + 0.09f * top;
            for (float left = -1.04f + 0.08f * chance.NextSingle(); left < 0.88f;)
            {
                float right = MathF.Min(left + 0.24f + 0.2f * chance.NextSingle(), 1 + 0.06f * chance.NextSingle());
                using var slab = Polygon.Of([At(left, top), At(right - 0.03f, top), At(right - 0.03f, bottom - 0.012f), At(left, bottom - 0.012f)]);
                using var paint = Brush.Solid(stone.Mix(mood.Near, 0.22f + 0.42f * top + 0.16f * chance.NextSingle()));
                canvas.DrawPath(slab, paint);
                left = right;
            }

            top = bottom;
        }
    }

    private static void DrawTorch(SKCanvas canvas, SKPoint flame)
    {
        Light.Glow(canvas, flame, 105, Fire.Fade(0.6f));
        canvas.Save();
        canvas.Scale(1, 0.32f, flame.X, Foot + 24);
        Light.Glow(canvas, new SKPoint(flame.X, Foot + 24), 150, Fire.Fade(0.42f));
        canvas.Restore();
        using var torch = new Figure("primitive-torch", SKRect.Create(flame.X - 20, flame.Y - 14, 40, 52), turn: -45);
        torch.Draw(canvas, Tone.Find("fire")!);
    }

    private static void DrawTufts(SKCanvas canvas, float width, Mood mood, Random chance)
    {
        var lit = Colours.Of(100, 0.50f, 0.34f);
        for (int i = 0; i < 240; i++)
        {
            float depth = MathF.Pow(chance.NextSingle(), 1.3f), size = 5 + 11 * depth;
            var (x, y) = (width * chance.NextSingle(), Foot + 8 + (Bottom - Foot) * 0.97f * depth);
            if (MathF.Abs(x - Gate) < 60 + 120 * depth)
                continue;
            using var blade = Brush.Solid((i % 3 == 0 ? lit.Mix(mood.Near, depth * 0.7f) : mood.Near).Fade(0.6f)).Line(size * 0.15f);
            for (int lean = -1; lean <= 1; lean++)
                canvas.DrawLine(x + lean * size * 0.2f, y, x + lean * size * 0.6f, y - size * (lean == 0 ? 1.1f : 0.8f), blade);
        }
    }
}
