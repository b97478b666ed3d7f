using System.Collections.Concurrent;
using Artwork.Pictures.Beasts;
using Artwork.Pictures.Figures;
using Artwork.Pictures.People;
using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>Where a card's figure is met, and what light there is. "CardPlaces.txt" lists them.</summary>
internal sealed class CardPlace
{
    private const int MostKept = 24;

    public static readonly SKColor Night = SKColor.Parse("0B0716");

    private static readonly Lazy<CardPlace[]> All = new(() => [.. FigureFiles.LinesOf("Scenes").Select(line => new CardPlace(line.Name, line.Text))]);

    /// <summary>By the hue of the clan: from the upper left, and behind the figure from the right.</summary>
    private static readonly Dictionary<string, Func<float, Lighting>> Lights = new()
    {
        ["fire"] = hue => new(SKColor.Parse("FFC878"), Colours.Of(hue, 0.85f, 0.5f), SKColor.Parse("E07A30"), Colours.Of(hue + 60, 0.50f, 0.18f)),
        ["lantern"] = hue => new(SKColor.Parse("FFDFA0"), Colours.Of(hue, 0.85f, 0.5f), SKColor.Parse("B87A40"), Colours.Of(hue + 40, 0.50f, 0.18f)),
        ["window"] = hue => new(SKColor.Parse("FFF2E8"), SKColor.Parse("D8D0FF"), Colours.Of(hue, 0.6f, 0.3f), Colours.Of(260, 0.50f, 0.18f)),
        ["moon"] = hue => new(SKColor.Parse("FFF4DC"), SKColor.Parse("FFF3D0"), Colours.Of(hue + 20, 0.6f, 0.3f), Colours.Of(hue, 0.50f, 0.18f)),
        ["water"] = hue => new(SKColor.Parse("EAFFF6"), SKColor.Parse("B4F4EC"), Colours.Of(190, 0.5f, 0.4f), Colours.Of(250, 0.50f, 0.18f)),
        ["dawn"] = hue => new(SKColor.Parse("FFF6E0"), SKColor.Parse("FFE7A0"), Colours.Of(hue - 40, 0.7f, 0.3f), Colours.Of(hue, 0.56f, 0.18f)),
        ["dusk"] = hue => new(SKColor.Parse("FFE6D8"), SKColor.Parse("FFB48C"), Colours.Of(hue + 60, 0.6f, 0.3f), Colours.Of(280, 0.52f, 0.18f)),
    };

    /// <summary>Small ones, by size and hue: many cards share a place, and are painted at the same time.</summary>
    private readonly ConcurrentDictionary<(SKSizeI, float), Lazy<SKImage>> pictures = new();

    private readonly string name;
    private readonly string light;
    private readonly string[] parts;
    private readonly string[] figures;

    private CardPlace(string name, string line)
    {
        this.name = name;
        (light, parts, figures) = line.Split(' ', StringSplitOptions.RemoveEmptyEntries) is [var kind, var layers, .. var there]
            ? (kind, layers.Split(','), there)
            : throw new FormatException($"{name}: a place has a light and layers");
        if (!Lights.ContainsKey(light))
            throw new FormatException($"{name}: no place has a light like \"{light}\"");
        if (Array.Find(parts, part => !SceneParts.Has(part)) is { } unknown)
            throw new FormatException($"{name}: no place has a layer like \"{unknown}\"");
        // Otherwise a slip of the pen would send a card to another place, and nobody would notice.
        if (Array.Find(figures, glyph => !Glyphs.Has(glyph) && !Cast.Lines.ContainsKey(glyph) && !Bestiary.Lines.ContainsKey(glyph)) is { } nobody)
            throw new FormatException($"{name}: there is no figure \"{nobody}\"");
    }

    public static CardPlace Of(Look card)
    {
        if (Array.Find(All.Value, place => place.figures.Contains(card.Glyph)) is { } own)
            return own;
        var open = Array.FindAll(All.Value, place => place.name[0] == '0' + Math.Max(card.Clan, 1));
        return open[Subject.SeedOf(card.Glyph!) % open.Length];
    }

    /// <summary>Whether creatures come out of open water there.</summary>
    public bool IsWater => parts[^1] is "lake" or "sea";

    /// <summary>Whether creatures swim there, wherever else they are met.</summary>
    public bool IsUnderWater => parts.Contains("deep");

    /// <summary>Whether it has a floor, as rooms, tents and balconies do: nobody leaves stones lying around there.</summary>
    public bool IsIndoors => parts[0] is not ("sky" or "pit" or "deep");

    /// <param name="softness">How many times smaller it is painted, so that it lies out of focus behind the figure.</param>
    public void Draw(SKCanvas canvas, SKSize size, float hue, float softness)
    {
        var small = new SKSizeI((int)MathF.Ceiling(size.Width / softness), (int)MathF.Ceiling(size.Height / softness));
        // Sizes follow the window's, which may change for days.
        if (pictures.Count > MostKept)
            pictures.Clear();
        var picture = pictures.GetOrAdd((small, hue), _ => new(() => Paint(small, hue))).Value;
        canvas.DrawImage(picture, new SKRect(0, 0, size.Width, size.Height), new SKSamplingOptions(SKFilterMode.Linear));
    }

    private SKImage Paint(SKSizeI size, float hue)
    {
        using var surface = SKSurface.Create(new SKImageInfo(size.Width, size.Height));
        SceneParts.Draw(SceneOn(surface.Canvas, size, hue), parts);
        // Shelves and hearths have colours of their own, but the clan's is in the air. Bare walls and the open land have it anyway.
        float air = parts[0] switch { "sky" => 0, "wall" or "pit" => 0.3f, _ => 0.75f };
        using (var tint = Brush.Solid(Colours.Of(hue, 0.56f, 0.6f).Fade(air)).Mode(SKBlendMode.SoftLight))
            surface.Canvas.DrawPaint(tint);
        using (var dusk = Brush.Down(
            0, size.Height, Night.Fade(0), Colours.Of(hue, 0.2f, 0.35f).Fade(0.1f), Colours.Of(hue, 0.12f, 0.3f).Fade(0.45f)))
            surface.Canvas.DrawPaint(dusk);
        return surface.Snapshot();
    }

    /// <summary>
    /// In a tall picture heads, horns and hats are in the middle. So the moon is small and in the corner there, and a tower stands to the side, as if
    /// the picture went on to the right.
    /// </summary>
    private Scene SceneOn(SKCanvas canvas, SKSizeI size, float hue)
    {
        var (mood, seed) = (MoodIn(hue), Subject.SeedOf(name));
        return size.Width > size.Height * 1.5f
            ? new Scene(canvas, size, mood, seed)
            : new Scene(canvas, new SKSize(size.Width * (parts.Contains("tower") ? 1.7f : 1), size.Height), mood, seed)
            {
                Moon = new(size.Width - size.Height * 0.085f, size.Height * 0.085f), MoonRadius = size.Height * 0.042f,
            };
    }

    public Lighting LightIn(float hue) => Lights[light](hue);

    /// <summary>A night in the clan's colour, unless the sun is about to rise or has just set.</summary>
    private Mood MoodIn(float hue) => light switch
    {
        "dawn" => Mood.Of(hue, 1.4f) with
        {
            High = Colours.Of(hue, 0.42f, 0.3f),
            Middle = Colours.Of(100, 0.72f, 0.3f),
            Low = Colours.Of(62, 0.9f, 0.4f),
        },
        "dusk" => Mood.Of(hue, 1.65f, 120),
        _ => Mood.Of(hue, 1.5f, 30),
    };
}
