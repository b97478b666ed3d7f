using System.Numerics;
using SkiaSharp;

namespace Engine.Drawing;

/// <summary>Where the virtual screen lies in a window: as large as fits, in the middle, with bars where the shapes differ.</summary>
public readonly record struct Letterbox(float Scale, SKRect Frame)
{
    /// <param name="width">Of the window, in its own pixels.</param>
    /// <param name="height">Of the window as well.</param>
    public static Letterbox Of(int width, int height)
    {
        float scale = MathF.Min((float)width / Screen.Width, (float)height / Screen.Height);
        var frame = SKRect.Create(
            MathF.Round((width - Screen.Width * scale) / 2), MathF.Round((height - Screen.Height * scale) / 2),
            Screen.Width * scale, Screen.Height * scale);
        return new Letterbox(scale, frame);
    }

    /// <summary>A point of the window, from its top left, in virtual pixels from the screen's bottom left.</summary>
    public Vector2 ToScreen(Vector2 pixel) => new((pixel.X - Frame.Left) / Scale, Screen.Height - (pixel.Y - Frame.Top) / Scale);

    /// <summary>A point of the screen in the window's pixels.</summary>
    public Vector2 ToWindow(Vector2 point) => new(Frame.Left + point.X * Scale, Frame.Top + (Screen.Height - point.Y) * Scale);
}
