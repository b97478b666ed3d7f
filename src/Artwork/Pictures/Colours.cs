using SkiaSharp;

namespace Artwork.Pictures;

internal static class Colours
{
    /// <summary>
    /// A colour by hue angle, lightness and strength (0 to 1) as the eye sees them, so that blue and yellow of one
    /// lightness look equally light.
    /// </summary>
    public static SKColor Of(float hue, float lightness, float strength)
    {
        var (a, b) = Direction(hue);
        float chroma = strength * 0.32f;
        for (; chroma > 0.002f; chroma *= 0.92f)
        {
            if (TryRgb(lightness, a * chroma, b * chroma, out var colour))
                return colour;
        }

        TryRgb(lightness, 0, 0, out var grey);
        return grey;
    }

    public static SKColor Fade(this SKColor colour, float alpha) =>
        colour.WithAlpha((byte)Math.Clamp(MathF.Round(colour.Alpha * alpha), 0, 255));

    public static SKColor Mix(this SKColor colour, SKColor other, float share) => new(
        Mix(colour.Red, other.Red, share), Mix(colour.Green, other.Green, share),
        Mix(colour.Blue, other.Blue, share), Mix(colour.Alpha, other.Alpha, share));

    private static byte Mix(byte from, byte to, float share) => (byte)MathF.Round(from + (to - from) * share);

    /// <summary>The direction of a hue in the plane of opponent colours, taken from the pure colour of that angle.</summary>
    private static (float A, float B) Direction(float hue)
    {
        hue = (hue % 360 + 360) % 360;
        var pure = SKColor.FromHsl(hue, 100, 50);
        float r = Linear(pure.Red), g = Linear(pure.Green), b = Linear(pure.Blue);
        float l = MathF.Cbrt(0.41222147f * r + 0.53633254f * g + 0.05144599f * b);
        float m = MathF.Cbrt(0.21190350f * r + 0.68069955f * g + 0.10739696f * b);
        float s = MathF.Cbrt(0.08830246f * r + 0.28171884f * g + 0.62997870f * b);
        float x = 1.97799850f * l - 2.42859221f * m + 0.45059371f * s;
        float y = 0.02590404f * l + 0.78277177f * m - 0.80867577f * s;
        float length = MathF.Sqrt(x * x + y * y);
        return (x / length, y / length);
    }

    private static float Linear(byte value)
    {
        float v = value / 255f;
        return v <= 0.04045f ? v / 12.92f : MathF.Pow((v + 0.055f) / 1.055f, 2.4f);
    }

    private static bool TryRgb(float lightness, float a, float b, out SKColor colour)
    {
        float l = Cube(lightness + 0.39633778f * a + 0.21580376f * b);
        float m = Cube(lightness - 0.10556135f * a - 0.06385417f * b);
        float s = Cube(lightness - 0.08948418f * a - 1.29148555f * b);
        float red = 4.07674166f * l - 3.30771159f * m + 0.23096993f * s;
        float green = -1.26843800f * l + 2.60975740f * m - 0.34131940f * s;
        float blue = -0.00419609f * l - 0.70341861f * m + 1.70761470f * s;
        colour = new SKColor(Byte(red), Byte(green), Byte(blue));
        return Fits(red) && Fits(green) && Fits(blue);
    }

    private static float Cube(float value) => value * value * value;

    private static bool Fits(float value) => value is >= -0.002f and <= 1.002f;

    private static byte Byte(float linear)
    {
        float v = Math.Clamp(linear, 0, 1);
        v = v <= 0.0031308f ? v * 12.92f : 1.055f * MathF.Pow(v, 1 / 2.4f) - 0.055f;
        return (byte)MathF.Round(v * 255);
    }
}
