namespace Artwork.Pictures.Painting;

/// <summary>A surface of round lumps, large ones and smaller ones on them.</summary>
internal static class Billows
{
    private const int Finest = 8;

    /// <summary>How high it is, from 0 to about 1: lumps with creases between them.</summary>
    public static float Height(float x, float y)
    {
        float height = 0, share = 0.55f;
        for (int fine = 1; fine <= Finest; fine *= 2, share *= 0.48f)
            height += share * MathF.Abs(Drift(x * fine, y * fine));
        return height;
    }

    /// <summary>From -1 to 1, rising and falling about once in a unit.</summary>
    public static float Drift(float x, float y)
    {
        int left = (int)MathF.Floor(x), top = (int)MathF.Floor(y);
        float right = x - left, down = y - top, across = Brushwork.Smooth(0, 1, right);
        return 1.4f * float.Lerp(
            float.Lerp(Slope(0, 0), Slope(1, 0), across), float.Lerp(Slope(0, 1), Slope(1, 1), across), Brushwork.Smooth(0, 1, down));

        // At each corner of a unit the surface leans its own way.
        float Slope(int i, int j)
        {
            uint mix = (uint)((left + i) * 374761393 + (top + j) * 668265263);
            mix = (mix ^ mix >> 13) * 1274126177;
            var (sine, cosine) = MathF.SinCos((mix ^ mix >> 16) % 1024 * MathF.Tau / 1024);
            return cosine * (right - i) + sine * (down - j);
        }
    }
}
