using System.Numerics;
using SkiaSharp;

namespace Artwork.Pictures.Painting;

/// <summary>Gives flat colours light, shade and the marks of a broad brush.</summary>
internal static class Brushwork
{
    private const int MostPixels = 900;

    /// <param name="box">The square of the canvas that is painted.</param>
    /// <param name="colours">Draws the surfaces without any light.</param>
    /// <param name="pieces">Draws in white what bulges by itself, with gaps between.</param>
    /// <param name="whole">Draws all in white, without gaps.</param>
    /// <param name="softness">How evenly light passes into shade, from 0, in strokes, to 1.</param>
    public static unsafe void Paint(
        SKCanvas canvas, SKRect box, Lighting light, Action<SKCanvas> colours, Action<SKCanvas> pieces, Action<SKCanvas> whole, float softness = 0)
    {
        int side = Math.Clamp((int)MathF.Ceiling(box.Width * ZoomOf(canvas)), 8, MostPixels);
        var shown = PixelsIn(canvas.LocalClipBounds, box, side);
        if (shown.IsEmpty)
            return;
        using var bitmap = new SKBitmap(new SKImageInfo(side, side, SKColorType.Bgra8888, SKAlphaType.Premul));
        using (var flat = new SKCanvas(bitmap))
        {
            flat.Clear();
            flat.ClipRect(shown);
            flat.Scale(side / box.Width);
            flat.Translate(-box.Left, -box.Top);
            colours(flat);
        }

        var volume = new Volume(pieces, whole, box, side < 110 ? 64 : side < 260 ? 96 : 160);
        Shade((byte*)bitmap.GetPixels(), bitmap.RowBytes, side, shown, volume, light, softness);
        bitmap.NotifyPixelsChanged();
        using var image = SKImage.FromBitmap(bitmap);
        canvas.DrawImage(image, box, new SKSamplingOptions(SKFilterMode.Linear));
    }

    /// <summary>How many pixels a unit of the canvas has.</summary>
    public static float ZoomOf(SKCanvas canvas)
    {
        var matrix = canvas.TotalMatrix;
        return MathF.Sqrt(MathF.Abs(matrix.ScaleX * matrix.ScaleY - matrix.SkewX * matrix.SkewY));
    }

    /// <summary>From 0 to 1 between two values, without an edge at either.</summary>
    public static float Smooth(float from, float to, float value)
    {
        float t = Math.Clamp((value - from) / (to - from), 0, 1);
        return t * t * (3 - 2 * t);
    }

    /// <summary>What is seen of the square: a frame cuts off much of whoever is large.</summary>
    private static SKRectI PixelsIn(SKRect clip, SKRect box, int side)
    {
        float fit = side / box.Width;
        return SKRectI.Intersect(new(0, 0, side, side), SKRectI.Ceiling(
            new((clip.Left - box.Left) * fit, (clip.Top - box.Top) * fit, (clip.Right - box.Left) * fit, (clip.Bottom - box.Top) * fit),
            outwards: true));
    }

    private static unsafe void Shade(
        byte* pixels, int rowBytes, int side, SKRectI shown, Volume volume, Lighting light, float softness)
    {
        float step = volume.Side / (float)side;
        // Brush marks keep their size on small pictures, and grow on large ones.
        float brush = 1 / MathF.Max(1, side / 256f);
        Vector3 key = Of(light.Key), back = Of(light.Back), ground = Of(light.Ground), shade = Of(light.Shade);
        // Where the light falls there are hard edges, as between strokes of a broad brush, unless it is to be soft.
        float rough = 0.06f * (1 - softness * 0.8f), dark = 0.22f - softness * 0.3f, day = 0.36f + softness * 0.1f,
            glint = 0.95f + softness * 0.13f, rim = 0.62f - softness * 0.14f, high = 0.64f - softness * 0.2f, full = 0.74f + softness * 0.12f;
        Span<Vector4> surfaces = stackalloc Vector4[volume.Side];
        Span<float> marks = stackalloc float[Bristles.Side];
        for (int y = shown.Top; y < shown.Bottom; y++)
        {
            volume.Read((y + 0.5f) * step, surfaces);
            Bristles.Read(y * brush, marks);
            byte* p = pixels + y * rowBytes + shown.Left * 4;
            float depth = y / (float)side - 0.5f;
            for (int x = shown.Left; x < shown.Right; x++, p += 4)
            {
                if (p[3] == 0)
                    continue;

                float across = Math.Clamp((x + 0.5f) * step - 0.5f, 0, volume.Side - 1.01f), bristle = x * brush;
                int left = (int)across, first = (int)bristle;
                var surface = Vector4.Lerp(surfaces[left], surfaces[left + 1], across - left);
                float mark = float.Lerp(marks[first & (Bristles.Side - 1)], marks[first + 1 & (Bristles.Side - 1)], bristle - first);
                float length = MathF.Sqrt(surface.X * surface.X + surface.Y * surface.Y + 0.25f);
                float right = surface.X / length, down = surface.Y / length, ahead = 0.5f / length;

                float lit = -0.46f * right - 0.60f * down + 0.62f * ahead - depth * 0.22f - surface.W * 0.42f + mark * rough;
                float body = Smooth(dark, day, lit), bright = lit > high ? Smooth(high, full, lit) : 0;
                float below = down > 0.30f ? Smooth(0.30f, 0.80f, down) * (1 - body) * 0.35f : 0;

                float most = p[3] / 255f;
                var colour = new Vector3(p[2], p[1], p[0]) * ((1 + mark * rough) / 255);
                colour *= shade + (new Vector3(0.92f) - shade) * body + key * (0.16f * bright) + ground * below;
                if (bright > 0)
                {
                    // Dark surfaces stay dark in the light, or hair would look grey.
                    float sheen = 0.05f + 0.16f * MathF.Max(colour.X, MathF.Max(colour.Y, colour.Z));
                    colour += (new Vector3(most) - colour) * key * (sheen * bright) + key * (Smooth(0.88f, glint, lit) * 0.27f * most);
                }

                // Light from behind reaches the outer edge only.
                if (surface.Z > 0.4f)
                    colour += (back * most - colour) * (Smooth(0.42f, 0.56f, (0.85f * right - 0.30f * down) * surface.Z + mark * 0.05f) * rim);
                colour = Vector3.Clamp(colour, Vector3.Zero, new Vector3(most)) * 255;
                p[2] = (byte)colour.X;
                p[1] = (byte)colour.Y;
                p[0] = (byte)colour.Z;
            }
        }

        static Vector3 Of(SKColor colour) => new Vector3(colour.Red, colour.Green, colour.Blue) / 255;
    }
}
