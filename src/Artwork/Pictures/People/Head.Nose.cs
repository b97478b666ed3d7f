using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.People;

/// <summary>A nose has a bridge in the light, a side in the shade and wings.</summary>
internal partial class Head
{
    /// <summary>Young faces have few lines.</summary>
    private bool IsSoft => person.Age == 0 || person.IsWoman && person.Age < 3 && person.Nose != "hooked";

    /// <summary>Half its width at the wings, and where it ends.</summary>
    private (float Wide, float Low) SizeOfNose => person.Nose switch
    {
        "hooked" => (person.IsWoman ? 4 : 4.8f, 13.2f),
        "broad" => (person.IsWoman ? 5.4f : 6.4f, 11.6f),
        "snub" => (person.Age == 0 ? 3 : person.IsWoman ? 3.4f : 4.4f, person.Age == 0 ? 10.2f : 9.8f),
        _ => IsSoft ? (3.4f, 10.6f) : (4.5f, 12),
    };

    private void DrawNose(SKCanvas canvas)
    {
        var (wide, low) = SizeOfNose;
        float root = On(0, 0).X + turn * 0.6f, x = On(0, 0).X + turn * 3.2f, hook = person.Nose == "hooked" ? 1.6f + turn : 0;
        float ball = person.Nose is "broad" or "snub" ? 0.8f : 0.5f;
        // A mask or a helmet lies over the bridge.
        float top = person.Has("mask") || person.Hat == "helm" ? low - 7 : Level - 5;
        var dark = skin.Mix(Shade, 0.34f);
        using (var side = Curves.Closed(
            new(root + 1.4f, top), new(root + 1.4f, top), new(root + 2.2f + hook, (top + low) / 2 - 1), new(x + wide * 0.9f, low - 3.4f),
            new(x + wide * 1.05f, low - 0.6f), new(x + wide * 0.3f, low + 0.8f), new(x + wide * ball, low - 2.6f),
            new(root + 0.9f + hook * 0.7f, (top + low) / 2)))
        using (var shade = Brush.Down(top, low, dark.Fade(IsSoft ? 0 : 0.35f), dark.Fade(0.6f), dark))
            canvas.DrawPath(side, shade);
        using (var under = Curves.Closed(
            new(x - wide * 0.9f, low - 1), new(x, low - 0.6f), new(x + wide, low - 1),
            new(x + wide * 0.3f, low + 1.8f), new(x - wide * 0.5f, low + 1.5f)))
        using (var shade = Brush.Solid(dark))
            canvas.DrawPath(under, shade);
        if (person.Nose is "broad" or "snub")
        {
            using (var red = Brush.Radial(x, low - 3, wide * 1.1f, SKColor.Parse("E8503C").Fade(0.2f), SKColor.Parse("E8503C").Fade(0)))
                canvas.DrawCircle(x, low - 3, wide * 1.1f, red);
        }

        using (var bright = Brush.Solid(SKColor.Parse("FFF6E4").Fade(0.5f)))
        {
            canvas.DrawOval(x - wide * 0.2f, low - 3.4f, wide * 0.3f, wide * 0.24f, bright);
            if (top < 0)
            {
                using (var ridge = Curves.Closed(
                    new(root - 0.4f, top + 4), new(root + 0.7f + hook * 0.6f, top + 7), new(x + 0.2f, low - 5.6f), new(x - 1, low - 5.8f)))
                    canvas.DrawPath(ridge, bright);
            }
        }

        using var line = Brush.Solid(skin.Mix(SKColor.Parse("4A1224"), 0.72f)).Line(0.9f);
        using (var wing = Curves.Open(new(x + wide * 0.74f, low - 3.6f), new(x + wide * 1.2f, low - 1.4f), new(x + wide * 0.7f, low + 0.3f)))
            canvas.DrawPath(wing, line);
        if (!IsSoft)
        {
            using (var wing = Curves.Open(new(x - wide * 0.8f, low - 3), new(x - wide * 1.15f, low - 1), new(x - wide * 0.7f, low + 0.3f)))
                canvas.DrawPath(wing, line);
        }

        using (var foot = Curves.Open(new(x - wide * 0.62f, low + 0.2f), new(x - wide * 0.2f, low - 0.2f), new(x, low + 0.9f),
            new(x + wide * 0.3f, low), new(x + wide * 0.62f, low + 0.2f)))
            canvas.DrawPath(foot, line);
        // The farther side of the bridge stands out before the cheek.
        if (IsSoft && turn < 0.8f || top > 0)
            return;
        using var bridge = Curves.Open(
            new(root + 2.6f, top + 2), new(root + 2.4f + hook * 1.3f, top + 7), new(x + wide * 0.62f, low - 6), new(x + wide * 0.9f, low - 4));
        using var thin = Brush.Solid(skin.Mix(Shade, IsSoft ? 0.3f : 0.5f)).Line(IsSoft ? 0.6f : 0.8f);
        canvas.DrawPath(bridge, thin);
    }
}
