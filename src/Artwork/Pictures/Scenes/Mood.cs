using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>The colours of a scene: its sky from top to horizon, the silhouettes before it, its lights, and what people dye.</summary>
internal sealed record Mood(SKColor High, SKColor Middle, SKColor Low, SKColor Far, SKColor Near, SKColor Moon, SKColor Lamp, SKColor Cloth)
{
    /// <summary>Of the dusk that lies over all places without a hue of their own.</summary>
    public const float UsualHue = 262;

    /// <summary>A night in one hue whose horizon glows in another, some degrees further.</summary>
    public static Mood Of(float hue = UsualHue, float light = 1, float shift = 48)
    {
        float horizon = hue + shift;
        return new Mood(
            Colours.Of(hue, 0.19f * light, 0.20f), Colours.Of(hue + 8, 0.31f * light, 0.34f), Colours.Of(horizon, 0.50f * light, 0.34f),
            Colours.Of(hue + 20, 0.36f * light, 0.28f), Colours.Of(hue, 0.16f, 0.14f),
            Colours.Of(44, 0.96f, 0.12f), Colours.Of(40, 0.85f, 0.42f), Colours.Of(hue - 36, 0.50f, 0.38f));
    }
}
