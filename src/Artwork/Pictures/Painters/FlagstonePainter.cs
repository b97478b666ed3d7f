using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A floor of worn slabs in four sizes. Its pattern repeats with each cell of a board, so that cells join into one floor.</summary>
internal sealed class FlagstonePainter : Painter
{
    private const float Cell = 100;

    /// <summary>The slabs of a cell, which they fill together.</summary>
    private static readonly SKRect[] slabs = [new(0, 0, 62, 46), new(62, 0, 100, 72), new(0, 46, 34, 100), new(34, 46, 62, 100), new(62, 72, 100, 100)];

    protected override SKSizeI UsualSize => new((int)Cell, (int)Cell);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var stone = subject.Tone("stone");
        var chance = new Random(subject.Seed);
        var dull = stone.Dark.Mix(SKColors.Gray, 0.25f).Mix(stone.Edge, 0.25f);
        canvas.Clear(dull.Mix(SKColors.Black, 0.55f));
        for (float top = 0; top < size.Height; top += Cell)
        {
            for (float left = 0; left < size.Width; left += Cell)
            {
                foreach (SKRect slab in slabs)
                    DrawSlab(canvas, SKRect.Create(left + slab.Left, top + slab.Top, slab.Width, slab.Height), dull.Mix(stone.Base, 0.28f * chance.NextSingle()), chance);
            }
        }
    }

    private static void DrawSlab(SKCanvas canvas, SKRect place, SKColor colour, Random chance)
    {
        var face = SKRect.Inflate(place, -1, -1);
        using (var worn = Brush.Linear(new(face.Left, face.Top), new(face.Right, face.Bottom), colour.Mix(SKColors.White, 0.10f), colour, colour.Mix(SKColors.Black, 0.16f)))
            canvas.DrawRoundRect(face, 3, 3, worn);
        using var edge = Brush.Solid(SKColors.White.Fade(0.10f));
        canvas.DrawRect(face.Left + 3, face.Top, face.Width - 6, 1, edge);
        if (chance.Next(3) != 0)
            return;
        using var crack = Brush.Solid(SKColors.Black.Fade(0.28f)).Line(1.2f);
        float x = face.Left + face.Width * (0.3f + 0.4f * chance.NextSingle());
        canvas.DrawLine(x, face.Top, x + 5, face.MidY, crack);
        canvas.DrawLine(x + 5, face.MidY, x - 2, face.MidY + face.Height * 0.2f, crack);
    }
}
