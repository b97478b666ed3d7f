namespace Artwork.Pictures.Painting;

/// <summary>The marks that a broad dry brush leaves: a pattern of values from -1 to 1 that can be laid edge to edge.</summary>
internal static class Bristles
{
    public const int Side = 256;

    private static readonly float[] Marks = Make();

    /// <summary>The marks along a level line.</summary>
    public static void Read(float y, Span<float> line)
    {
        int top = ((int)y & (Side - 1)) * Side, below = ((int)y + 1 & (Side - 1)) * Side;
        for (int x = 0; x < Side; x++)
            line[x] = float.Lerp(Marks[top + x], Marks[below + x], y - (int)y);
    }

    private static float[] Make()
    {
        var chance = new Random(11);
        float[] fine = Smear(Noise(chance), 30, 3), broad = Smear(Smear(Noise(chance), 40, 8), 8, 8);
        float[] marks = new float[Side * Side];
        Level(fine);
        Level(broad);
        for (int i = 0; i < marks.Length; i++)
            marks[i] = Math.Clamp(fine[i] * 0.25f + broad[i] * 0.5f, -1, 1);
        return marks;
    }

    private static float[] Noise(Random chance)
    {
        float[] noise = new float[Side * Side];
        for (int i = 0; i < noise.Length; i++)
            noise[i] = chance.NextSingle() - 0.5f;
        return noise;
    }

    /// <summary>Averages along strokes that fall to the left, as a right hand makes them, and across them.</summary>
    private static float[] Smear(float[] from, int length, int width) => Average(Average(from, length, 3, -4), width, 4, 4);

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
