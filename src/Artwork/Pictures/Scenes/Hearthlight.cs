using Artwork.Pictures.Figures;
using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>The one fire of a room. What lies near it is warm and bright, the rest keeps the colours of the night.</summary>
internal readonly record struct Hearthlight(SKPoint Place, float Reach)
{
    public static readonly SKColor Warm = Colours.Of(28, 0.66f, 0.42f);
    public static readonly SKColor Hot = Colours.Of(42, 0.90f, 0.45f);

    /// <summary>0 in the dark, 1 at the fire.</summary>
    public float At(float x, float y)
    {
        float across = (x - Place.X) / Reach, down = (y - Place.Y) / Reach;
        return 1 / (1 + across * across + down * down);
    }

    public SKColor On(SKColor dark, float x, float y) => At(x, y) is var light ? dark.Mix(Warm, light * 0.62f) : dark;

    /// <summary>A surface whose side towards the fire is the brighter one.</summary>
    public SKPaint Shade(SKRect area, SKColor dark)
    {
        var (x, y) = (Place.X - area.MidX, Place.Y - area.MidY);
        float far = MathF.Max(1, MathF.Sqrt(x * x + y * y));
        var (across, down) = (x / far * area.Width / 2, y / far * area.Height / 2);
        var stone = On(dark, area.MidX, area.MidY);
        float light = At(area.MidX, area.MidY);
        return Brush.Linear(new(area.MidX + across, area.MidY + down), new(area.MidX - across, area.MidY - down),
            stone.Mix(Hot, 0.05f + 0.22f * light), stone, stone.Mix(SKColors.Black, 0.28f));
    }

    /// <summary>Colours of a thing that stands in this light.</summary>
    public Tone On(string tone, Mood mood, float x, float y)
    {
        float light = At(x, y);
        var own = Tone.Find(tone)!;
        return own with { Light = Dim(own.Light), Base = Dim(own.Base), Dark = Dim(own.Dark), Edge = own.Edge.Mix(mood.Near, 0.6f) };

        SKColor Dim(SKColor colour) => colour.Mix(mood.Near, 0.58f - 0.45f * light).Mix(Warm, light * 0.30f);
    }

    /// <summary>A painted figure in this light, with a bright edge towards the fire and a shadow at its foot.</summary>
    public void Put(Scene scene, string glyph, SKRect area, string tone, float turn = 0, bool stands = true)
    {
        using var figure = new Figure(glyph, area, turn);
        var bounds = figure.Bounds;
        if (stands)
        {
            float flat = 0.035f * scene.Height / bounds.Width;
            Light.Shade(scene.Canvas, new SKPoint(bounds.MidX, bounds.Bottom), bounds.Width * 0.64f, flat, SKColors.Black.Fade(0.75f));
        }

        float light = At(bounds.MidX, bounds.MidY);
        float side = Place.X < bounds.MidX ? -1 : 1;
        figure.DrawBacklight(scene.Canvas, Warm.Mix(Hot, light).Fade(0.25f + 0.75f * light), 0.03f, new SKPoint(side * 0.014f, -0.008f));
        figure.Draw(scene.Canvas, On(tone, scene.Mood, bounds.MidX, bounds.MidY), isPlain: true);
    }
}
