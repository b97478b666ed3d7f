namespace Artwork.Pictures.Painting;

/// <summary>A surface that rises and falls softly, nowhere the same way.</summary>
internal static class Billows
{
    /// <summary>From -1 to 1, up and down about once in a unit.</summary>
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
