using Artwork.Pictures.Scenes;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A polished slab for each cell of a board, pale in even pictures and dark in odd ones, with brass where four of them meet.</summary>
internal sealed class MarblePainter : Painter
{
    private const int Cell = 100;

    protected override SKSizeI UsualSize => new(Cell, Cell);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var scene = TowerRoom.SceneOf(canvas, size.Width, subject);
        var (tone, mood, chance) = (subject.Tone("stone"), scene.Mood, new Random(subject.Seed));
        canvas.Scale(size.Width / Cell, size.Height / Cell);
        bool isPale = subject.Id % 2 == 0;
        var stone = TowerRoom.Underfoot(tone.Base.Mix(tone.Dark, isPale ? 0.35f : 0.75f));
        var vein = tone.Base.Mix(tone.Dark, isPale ? 0.85f : 0.2f);
        scene.Paint(SKRect.Create(Cell, Cell), () =>
        {
            canvas.DrawColor(scene.InkColour);
            var slab = new SKRect(1.3f, 1.3f, Cell - 1.3f, Cell - 1.3f);
            using (var shape = Polygon.Of(slab))
                scene.FillLit(shape, new SKPoint(1.6f, 1.8f), stone.Mix(tone.Light, 0.35f), (1, stone));
            // It mirrors the light of the far wall.
            using (var polish = Brush.Linear(new(0, 0), new(Cell, Cell), tone.Light.Fade(0.16f), tone.Light.Fade(0), tone.Light.Fade(0.07f)))
                canvas.DrawRect(slab, polish);
            for (int i = 0; i < 4; i++)
                DrawVein(canvas, chance, vein.Fade(0.25f + 0.3f * chance.NextSingle()));
            DrawCorners(scene);
        });
    }

    private static void DrawVein(SKCanvas canvas, Random chance, SKColor colour)
    {
        var at = new SKPoint(Cell * chance.NextSingle(), 3);
        float lean = 30 * (chance.NextSingle() - 0.3f);
        var way = new List<SKPoint> { at };
        while (at.Y < Cell - 14)
            way.Add(at += new SKPoint(lean * 0.5f + 14 * (chance.NextSingle() - 0.5f), 9 + 9 * chance.NextSingle()));
        canvas.Save();
        canvas.ClipRect(new SKRect(3, 3, Cell - 3, Cell - 3));
        using var line = Curves.Open([.. way]);
        using var paint = Brush.Solid(colour).Line(0.8f + 1.4f * chance.NextSingle());
        canvas.DrawPath(line, paint);
        canvas.Restore();
    }

    private static void DrawCorners(Scene scene)
    {
        const float Half = 11;
        var brass = SKColor.Parse("B98A48").Mix(scene.Mood.Near, 0.3f);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(0, 0), (Cell, 0), (0, Cell), (Cell, Cell)])
            scene.Ink(Polygon.Of([new(x - Half, y), new(x, y - Half), new(x + Half, y), new(x, y + Half)]), brass);
    }
}
