using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>The colours of a scene: its sky from top to horizon, the silhouettes before it and its lights.</summary>
internal sealed record Mood(SKColor High, SKColor Middle, SKColor Low, SKColor Far, SKColor Near, SKColor Moon, SKColor Lamp)
{
    /// <summary>A night in one hue whose horizon glows in the next warmer one.</summary>
    public static Mood Of(float hue, float light = 1)
    {
        var horizon = hue + 48;
        return new Mood(
            Colours.Of(hue, 0.19f * light, 0.20f), Colours.Of(hue + 8, 0.31f * light, 0.34f), Colours.Of(horizon, 0.50f * light, 0.34f),
            Colours.Of(hue + 20, 0.36f * light, 0.28f), Colours.Of(hue, 0.16f, 0.14f),
            Colours.Of(85, 0.95f, 0.16f), Colours.Of(70, 0.84f, 0.45f));
    }
}
