using SkiaSharp;

namespace Artwork.Pictures.Painting;

/// <summary>The marks that a broad dry brush leaves: a pattern of values from -1 to 1 that can be laid edge to edge.</summary>
internal static class Bristles
{
    public const int Side = 256;

    /// <summary>After this many units the marks that <see cref="Mark"/> leaves begin anew.</summary>
    public const int Film = Side * FilmScale;

    private const int FilmScale = 2;

    private static readonly float[] Marks = Make(3, -4);

    private static readonly Lazy<SKImage> Upright = new(() => MakeFilm(Marks)), Lying = new(() => MakeFilm(Make(4, -1)));

    /// <summary>The marks along a level line.</summary>
    public static void Read(float y, Span<float> line)
    {
        int top = ((int)y & (Side - 1)) * Side, below = ((int)y + 1 & (Side - 1)) * Side;
        for (int x = 0; x < Side; x++)
            line[x] = float.Lerp(Marks[top + x], Marks[below + x], y - (int)y);
    }

    /// <summary>
    /// The marks for what is large, opaque and has no volume of its own: drawn over it, they darken it here and there. They aren't stretched,
    /// which would take many times as long.
    /// </summary>
    public static SKPaint OverGround()
    {
        using var shader = Lying.Value.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat);
        return new SKPaint { Shader = shader, IsAntialias = true };
    }

    /// <summary>
    /// The same for what leaves parts of an area free, which stay free. Laid in pieces, since only opaque things take a repeated pattern fast.
    /// </summary>
    public static void Mark(SKCanvas canvas, SKRect area)
    {
        using var paint = new SKPaint { BlendMode = SKBlendMode.SrcATop };
        var film = Upright.Value;
        for (float top = MathF.Floor(area.Top); top < area.Bottom; top += film.Height)
        {
            for (float left = MathF.Floor(area.Left); left < area.Right; left += film.Width)
                canvas.DrawImage(film, left, top, SKSamplingOptions.Default, paint);
        }
    }

    private static SKImage MakeFilm(float[] marks)
    {
        const float darkest = 0.24f;
        using var film = new SKBitmap(new SKImageInfo(Side, Side));
        film.Pixels = [.. marks.Select(mark => SKColors.Black.Fade((0.5f - mark / 2) * darkest))];
        using var small = SKImage.FromBitmap(film);
        using var large = SKSurface.Create(new SKImageInfo(Film, Film));
        using (var shader = small.ToShader(
            SKShaderTileMode.Repeat, SKShaderTileMode.Repeat,
            new SKSamplingOptions(SKFilterMode.Linear), SKMatrix.CreateScale(FilmScale, FilmScale)))
        using (var tiles = new SKPaint { Shader = shader })
            large.Canvas.DrawPaint(tiles);
        return large.Snapshot();
    }

    /// <param name="right">With <paramref name="down"/> the direction of the brush.</param>
    private static float[] Make(int right, int down)
    {
        var chance = new Random(11);
        float[] fine = Smear(Noise(chance), 30, 3), broad = Smear(Smear(Noise(chance), 40, 8), 8, 8);
        float[] marks = new float[Side * Side];
        Level(fine);
        Level(broad);
        for (int i = 0; i < marks.Length; i++)
            marks[i] = Math.Clamp(fine[i] * 0.25f + broad[i] * 0.5f, -1, 1);
        return marks;

        // Averages along the strokes and across them.
        float[] Smear(float[] from, int length, int width) => Average(Average(from, length, right, down), width, 4, 4);
    }

    private static float[] Noise(Random chance)
    {
        float[] noise = new float[Side * Side];
        for (int i = 0; i < noise.Length; i++)
            noise[i] = chance.NextSingle() - 0.5f;
        return noise;
    }

    private static float[] Average(float[] from, int count, int right, int down)
    {
        float[] to = new float[from.Length];
        for (int y = 0; y < Side; y++)
        {
            for (int x = 0; x < Side; x++)
            {
                float sum = 0;
                for (int i = 0; i < count; i++)
                    sum += from[(y + i * down / 4 & (Side - 1)) * Side + (x + i * right / 4 & (Side - 1))];
                to[y * Side + x] = sum;
            }
        }

        return to;
    }

    private static void Level(float[] values)
    {
        float spread = MathF.Sqrt(values.Sum(v => v * v) / values.Length);
        for (int i = 0; i < values.Length; i++)
            values[i] /= spread;
    }
}
