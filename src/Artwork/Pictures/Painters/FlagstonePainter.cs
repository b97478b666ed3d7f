using Artwork.Pictures.Scenes;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A floor of worn slabs for a board. Each cell has slabs of its own, so that cells are seen and join into one floor.</summary>
internal sealed class FlagstonePainter : Painter
{
    private const float Cell = 100;

    protected override SKSizeI UsualSize => new((int)Cell, (int)Cell);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var scene = TowerRoom.SceneOf(canvas, size.Width, subject);
        var (tone, chance) = (subject.Tone("clay"), new Random(subject.Seed));
        var stone = new Masonry(
            scene, chance, TowerRoom.Underfoot(tone.Dark), TowerRoom.Underfoot(tone.Dark.Mix(tone.Base, 0.6f)), TowerRoom.Underfoot(tone.Base));
        scene.Paint(SKRect.Create(size), () =>
        {
            canvas.DrawColor(stone.Joint);
            for (float top = 0; top < size.Height; top += Cell)
            {
                for (float left = 0; left < size.Width; left += Cell)
                    DrawCell(stone, SKRect.Create(left, top, Cell, Cell));
            }
        });
    }

    /// <summary>Two rows, each of one slab or two.</summary>
    private static void DrawCell(Masonry stone, SKRect cell)
    {
        var chance = stone.Chance;
        float half = cell.Top + cell.Height * (0.42f + 0.16f * chance.NextSingle());
        bool isWholeAbove = chance.Next(3) == 0;
        foreach (var (top, bottom, isWhole) in (ReadOnlySpan<(float, float, bool)>)[(cell.Top, half, isWholeAbove), (half, cell.Bottom, !isWholeAbove
            && chance.Next(3) == 0)])
        {
            float middle = isWhole ? cell.Right : cell.Left + cell.Width * (0.30f + 0.40f * chance.NextSingle());
            DrawSlab(stone, new SKRect(cell.Left, top, middle, bottom));
            if (!isWhole)
                DrawSlab(stone, new SKRect(middle, top, cell.Right, bottom));
        }
    }

    private static void DrawSlab(Masonry stone, SKRect place)
    {
        var (canvas, chance) = (stone.Scene.Canvas, stone.Chance);
        var slab = SKRect.Inflate(place, -1.3f, -1.3f);
        var colour = stone.In(0.15f + 0.50f * chance.NextSingle());
        using var face = Polygon.Of([
            new(slab.Left, slab.Top + Worn()), new(slab.Left + Worn(), slab.Top),
            new(slab.Right - Worn(), slab.Top), new(slab.Right, slab.Top + Worn()),
            new(slab.Right, slab.Bottom - Worn()), new(slab.Right - Worn(), slab.Bottom),
            new(slab.Left + Worn(), slab.Bottom), new(slab.Left, slab.Bottom - Worn())]);
        stone.Scene.FillLit(face, new SKPoint(1.6f, 1.8f), colour.Mix(stone.Lit, 0.5f), (1, colour));
        if (chance.Next(9) != 0)
            return;
        using var crack = Brush.Solid(stone.Joint.Fade(0.8f)).Line(1.3f);
        var from = new SKPoint(slab.Left + slab.Width * (0.25f + 0.5f * chance.NextSingle()), slab.Top);
        for (int i = 0; i < 4; i++)
        {
            var to = new SKPoint(from.X + 9 * (chance.NextSingle() - 0.35f), from.Y + slab.Height * 0.17f);
            canvas.DrawLine(from, to, crack);
            from = to;
        }

        float Worn() => 2 + 4 * chance.NextSingle();
    }
}
