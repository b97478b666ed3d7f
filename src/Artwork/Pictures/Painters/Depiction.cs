using Artwork.Pictures.Beasts;
using Artwork.Pictures.Figures;
using Artwork.Pictures.People;
using Artwork.Pictures.Scenes;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>
/// What a glyph shows, in the best way that we have to paint it: as a person, a plant, a building, a beast, or else as a coloured outline.
/// It is decided here for all painters.
/// </summary>
internal sealed class Depiction : IDisposable
{
    /// <summary>
    /// Beasts that look best as they are on cards. Of others only the head is painted, or a face that things have only on cards,
    /// so they keep their outline if they have one.
    /// </summary>
    private static readonly HashSet<string> LikeOnCards =
        ["crowned-skull", "daemon-skull", "evil-bat", "owl", "snail"];

    private readonly Tone own;
    private readonly LayeredFigure? layered;
    private readonly BuildingFigure? building;
    private readonly Figure? outline;
    private readonly bool fadesBelow;

    /// <summary>How far a beast, which is painted on the lower edge, is moved up into the middle.</summary>
    private readonly float rise;

    /// <param name="turn">Of an outline, in degrees.</param>
    /// <param name="held">What a person has in their hand, unless their own line names something.</param>
    /// <param name="extent">How much is seen of a person.</param>
    public Depiction(string glyph, SKRect area, Tone own, float turn = 0, string? held = null, Extent extent = Extent.Whole)
    {
        this.own = own;
        if (Cast.Find(glyph) is { } person)
        {
            (layered, fadesBelow) = (new PaintedPerson(person, area, own, extent, person.Held ?? held, Tone.Find("gold")), extent != Extent.Whole);
        }
        else if (WaysideFigure.Find(glyph, area, own) is { } grown)
        {
            layered = grown;
        }
        else if (BuildingFigure.Find(glyph, area, own) is { } built)
        {
            building = built;
        }
        else if ((LikeOnCards.Contains(glyph) || !Glyphs.Has(glyph)) && Bestiary.Find(glyph) is { } beast)
        {
            var painted = new PaintedBeast(beast, area, own);
            (layered, fadesBelow, rise) = (painted, painted.IsCut, painted.Bounds.MidY - area.MidY);
        }
        else
        {
            outline = new Figure(glyph, area, turn);
        }

        Bounds = layered?.Bounds ?? building?.Bounds ?? outline!.Bounds;
        Bounds = Bounds with { Top = Bounds.Top - rise, Bottom = Bounds.Bottom - rise };
    }

    /// <summary>People, plants and buildings stand on the area's lower edge, all others are in its middle.</summary>
    public SKRect Bounds { get; }

    /// <summary>
    /// Whoever fights on cards and as a boss or hero has a face there, even a tower, and is a person or a beast. Both are null for a mere outline.
    /// </summary>
    public static (Person? Person, Beast? Beast) FighterOf(string glyph) => (Cast.Find(glyph), Bestiary.Find(glyph));

    /// <summary>Whether there is more to paint than a sign of the interface or a beast of our heraldry, which are mere shapes.</summary>
    public static bool Has(string glyph) => Outlines.Has(glyph) || !Glyphs.Has(glyph);

    /// <param name="night">Its colour, if a building stands in one.</param>
    /// <param name="isPlain">Whether an outline has no colours but its tone.</param>
    public void Draw(SKCanvas canvas, SKColor? night = null, bool isPlain = false)
    {
        canvas.Save();
        canvas.Translate(0, -rise);
        if (fadesBelow)
            layered!.DrawFadingBelow(canvas, () => layered.Draw(canvas, Lighting.DayOn(own)));
        else
            layered?.Draw(canvas, Lighting.DayOn(own));
        building?.Draw(canvas, night);
        outline?.Draw(canvas, own, isPlain: isPlain);
        canvas.Restore();
    }

    /// <summary>Draws a building on its ground, and tells whether it is one.</summary>
    public bool DrawInLand(SKCanvas canvas, SKSize size, SKColor night, Mood mood)
    {
        building?.DrawInLand(canvas, size, night, mood);
        return building != null;
    }

    public void Dispose()
    {
        layered?.Dispose();
        outline?.Dispose();
    }
}
