using Artwork.Pictures.Scenes;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A floor of boards for a board of cells. They run across in even pictures and down in odd ones, so that cells are seen.</summary>
internal sealed class ParquetPainter : Painter
{
    private const int Cell = 100, Boards = 5;

    protected override SKSizeI UsualSize => new(Cell, Cell);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var scene = TowerRoom.SceneOf(canvas, size.Width, subject);
        var (tone, mood, chance) = (subject.Tone("wood"), scene.Mood, new Random(subject.Seed));
        canvas.Scale(size.Width / Cell, size.Height / Cell);
        SKColor dark = TowerRoom.Underfoot(tone.Dark.Mix(tone.Base, 0.35f)), light = TowerRoom.Underfoot(tone.Base.Mix(tone.Light, 0.45f));
        scene.Paint(SKRect.Create(Cell, Cell), () =>
        {
            canvas.DrawColor(tone.Dark.Mix(mood.Near, 0.70f));
            if (subject.Id % 2 == 1)
                canvas.RotateDegrees(90, Cell / 2, Cell / 2);
            for (int i = 0; i < Boards; i++)
            {
                float joint = Cell * (0.25f + 0.5f * chance.NextSingle()), top = (float)i * Cell / Boards;
                DrawBoard(scene, chance, new SKRect(0, top, joint, top + Cell / Boards), dark, light);
                DrawBoard(scene, chance, new SKRect(joint, top, Cell, top + Cell / Boards), dark, light);
            }
        });
    }

    private static void DrawBoard(Scene scene, Random chance, SKRect place, SKColor dark, SKColor light)
    {
        var canvas = scene.Canvas;
        var board = SKRect.Inflate(place, -0.9f, -0.9f);
        var wood = dark.Mix(light, 0.18f + 0.34f * chance.NextSingle());
        using (var shape = Polygon.Of(board))
            scene.FillLit(shape, new SKPoint(0.4f, 1.5f), wood.Mix(light, 0.55f), (1, wood));
        using var grain = Brush.Solid(dark.Fade(0.55f)).Line(1);
        for (int i = 0; i < 3; i++)
        {
            float y = board.Top + board.Height * (i + 0.5f + 0.5f * chance.NextSingle()) / 3.4f;
            float from = board.Left + board.Width * 0.5f * chance.NextSingle();
            canvas.DrawLine(from, y, from + (board.Right - from) * (0.4f + 0.6f * chance.NextSingle()), y + chance.NextSingle() - 0.5f, grain);
        }

        using var nail = Brush.Solid(scene.InkColour.Fade(0.8f));
        foreach (float x in (ReadOnlySpan<float>)[board.Left + 4, board.Right - 4])
            canvas.DrawCircle(x, board.MidY, 1.2f, nail);
    }
}
