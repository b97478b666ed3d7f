using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>
/// Fog over one cell of a board, in which shapes can be made out but not told apart. It swells into the neighbours, so that many cells make one
/// bank with a round and soft edge. The number at the end of the name says which cell of the largest board it is, counted row by row: what drifts
/// over one goes on over the next.
/// </summary>
internal sealed class FogPainter : Painter
{
    private const int Columns = 9, Rows = 6;

    /// <summary>How wide the picture is for a cell.</summary>
    private const float Reach = 1.5f;

    /// <summary>Of a cell.</summary>
    private const int Side = 100;

    private static readonly SKColor Night = SKColor.Parse("150E2B"), Slab = SKColor.Parse("3A2C58");
    private static readonly SKColor Haze = SKColor.Parse("6C5CAE"), Lit = SKColor.Parse("C6BCEE");

    private static readonly Lazy<SKImage> Whole = new(PaintWhole);

    protected override SKSizeI UsualSize => new((int)(Side * Reach), (int)(Side * Reach));

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        using (var swell = Swell(size.Width / 2, size.Width / Reach, new Random(subject.Id)))
        using (var edge = Brush.Solid(SKColors.Black).Blur(size.Width * 0.022f))
            canvas.DrawPath(swell, edge);
        var place = SKRect.Create(subject.Id % Columns * Side, subject.Id / Columns % Rows * Side, Side * Reach, Side * Reach);
        using var inside = new SKPaint { BlendMode = SKBlendMode.SrcIn };
        canvas.DrawImage(Whole.Value, place, SKRect.Create(size), new SKSamplingOptions(SKFilterMode.Linear), inside);
    }

    /// <summary>The cell and round puffs along its border, which reach beyond it.</summary>
    private static SKPath Swell(float middle, float cell, Random chance)
    {
        const int Puffs = 16;
        using var builder = new SKPathBuilder();
        builder.AddRect(SKRect.Create(middle - cell * 0.46f, middle - cell * 0.46f, cell * 0.92f, cell * 0.92f));
        for (int i = 0; i < Puffs; i++)
        {
            // One fills the corner, a large one swells between two of them.
            float wide = i % 4 == 2 ? 0.19f : i % 4 == 0 ? 0.20f + 0.09f * chance.NextSingle() : 0.11f + 0.08f * chance.NextSingle();
            float angle = MathF.Tau * i / Puffs, across = MathF.Sin(angle), down = MathF.Cos(angle);
            float far = cell * 0.41f / MathF.Max(MathF.Abs(across), MathF.Abs(down));
            builder.AddCircle(middle + across * far, middle + down * far, cell * wide);
        }

        return builder.Detach();
    }

    /// <summary>All cells, and around them the room into which the outer ones swell.</summary>
    private static SKImage PaintWhole()
    {
        const float Margin = (Reach - 1) / 2 * Side;
        using var surface = SKSurface.Create(new SKImageInfo((int)((Columns + Reach - 1) * Side), (int)((Rows + Reach - 1) * Side)));
        var (canvas, chance) = (surface.Canvas, new Random(5));
        canvas.DrawColor(Night);
        canvas.Translate(Margin, Margin);
        SKPoint[] cells = [.. Enumerable.Range(0, (Columns + 2) * (Rows + 2)).Select(
            i => new SKPoint((i % (Columns + 2) - 1) * Side, (i / (Columns + 2) - 1) * Side))];
        Array.ForEach(cells, cell => DrawSlabs(canvas, chance, cell));
        Array.ForEach(cells, cell => DrawShape(canvas, chance, cell));
        canvas.ResetMatrix();
        using var banks = PaintBanks();
        canvas.DrawImage(banks, canvas.DeviceClipBounds, new SKSamplingOptions(SKCubicResampler.Mitchell));
        return surface.Snapshot();
    }

    private static void DrawSlabs(SKCanvas canvas, Random chance, SKPoint cell)
    {
        foreach (float top in (ReadOnlySpan<float>)[0, Side / 2])
        {
            float middle = Side * (0.3f + 0.4f * chance.NextSingle());
            foreach (var (from, to) in (ReadOnlySpan<(float, float)>)[(0, middle), (middle, Side)])
            {
                using var slab = Brush.Solid(Night.Mix(Slab, 0.35f + 0.45f * chance.NextSingle()));
                canvas.DrawRoundRect(cell.X + from + 2, cell.Y + top + 2, to - from - 4, Side / 2 - 4, 5, 5, slab);
            }
        }
    }

    /// <summary>Something dark that may stand there. It is the same on all floors: who remembers it knows nothing.</summary>
    private static void DrawShape(SKCanvas canvas, Random chance, SKPoint cell)
    {
        if (chance.Next(5) < 2)
            return;
        SKPoint foot = cell + new SKPoint(35 + 30 * chance.NextSingle(), 70 + 20 * chance.NextSingle());
        float half = 13 + 17 * chance.NextSingle(), tall = 28 + 36 * chance.NextSingle(), lean = 0.5f * (chance.NextSingle() - 0.5f);
        SKPoint At(float across, float up) => foot + new SKPoint(half * (across + lean * up), -tall * up);
        using SKPaint ground = Brush.Solid(SKColors.Black.Fade(0.6f)).Blur(9), shape = Brush.Solid(SKColor.Parse("0A0616")).Blur(4);
        canvas.DrawOval(foot.X, foot.Y, half * 1.5f, 11, ground);
        using var body = Curves.Closed(
            At(-1, 0), At(-1.05f, 0.4f), At(-0.65f, 0.7f), At(-0.35f, 1), At(0.25f, 0.95f), At(0.5f, 0.6f), At(1, 0.45f), At(1.05f, 0));
        canvas.DrawPath(body, shape);
    }

    /// <summary>Seen from above: round and lit where they are thick, with holes through which the floor shows.</summary>
    private static SKImage PaintBanks()
    {
        // Lumps are larger than cells, and lie across their borders.
        const int Lump = 56, Wide = (int)((Columns + Reach - 1) * 0.78f * Lump), High = (int)((Rows + Reach - 1) * 0.83f * Lump);
        float[] heights = [.. Enumerable.Range(0, Wide * High).Select(i =>
        {
            float x = i % Wide / (float)Lump, y = i / Wide / (float)Lump;
            return Billows.Height(x + 0.45f * Billows.Drift(x + 0.5f, y), y + 0.25f * Billows.Drift(x * 2, y * 2 + 0.8f));
        })];
        float HeightAt(int x, int y) => heights[Math.Clamp(y, 0, High - 1) * Wide + Math.Clamp(x, 0, Wide - 1)];

        using var bank = new SKBitmap(new SKImageInfo(Wide, High, SKColorType.Bgra8888, SKAlphaType.Unpremul));
        bank.Pixels = [.. heights.Select((height, i) =>
        {
            int x = i % Wide, y = i / Wide;
            float light = 0.42f + 1.25f * (HeightAt(x + 2, y + 4) - HeightAt(x - 2, y - 4)) + 0.8f * (height - 0.25f);
            float thick = Billows.Drift(x / (float)Lump, y / (float)Lump + 0.3f) + 0.9f * (height - 0.28f);
            return Night.Mix(Haze, 0.45f + 0.55f * Brushwork.Smooth(0.12f, 0.44f, light)).Mix(Lit, 0.85f * Brushwork.Smooth(0.42f, 0.95f, light))
                .Fade(0.20f + 0.74f * Brushwork.Smooth(-0.36f, 0.30f, thick));
        })];
        return SKImage.FromBitmap(bank);
    }
}
