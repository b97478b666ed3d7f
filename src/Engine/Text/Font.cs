using System.Globalization;
using System.Text;
using SkiaSharp;

namespace Engine.Text;

/// <summary>One weight of a typeface. Characters that it lacks come from the system's fonts.</summary>
public sealed class Font
{
    // An empty box.
    private const int Missing = 0x25A1;

    private readonly Dictionary<int, Glyph> glyphs = [];
    private readonly List<Face> standIns = [];
    private readonly Face own;

    internal Font(string name, SKTypeface typeface, float scale = 1)
    {
        Name = name;
        own = new Face(typeface, scale);
    }

    public string Name { get; }

    internal float CapHeight => own.CapHeight;

    /// <summary>The printed width of a text in one line, without reading marks, as a part of the font size.</summary>
    public float WidthOf(string text)
    {
        float width = 0;
        foreach (var rune in text.EnumerateRunes())
            width += Find(rune.Value).Width;
        return width;
    }

    internal Glyph Find(int character)
    {
        if (!glyphs.TryGetValue(character, out var glyph))
            glyphs[character] = glyph = Search(character);
        return glyph;
    }

    private Glyph Search(int character)
    {
        if (character == '\t')
        {
            var blank = Find(' ');
            return blank with { Width = blank.Width * 4 };
        }

        var face = own.Has(character) ? own : SearchStandIn(character);
        if (face != null)
        {
            ushort id = face.Find(character);
            return new Glyph(face, id, face.WidthOf(id));
        }

        // Joiners, direction marks and the like show nothing; anything else shows that it is missing.
        bool isInvisible = Rune.GetUnicodeCategory(new Rune(character))
            is UnicodeCategory.Control or UnicodeCategory.Format or UnicodeCategory.NonSpacingMark;
        if (isInvisible)
            return Find(' ') with { Width = 0 };
        return character == Missing ? new Glyph(own, 0, own.WidthOf(0)) : Find(Missing);
    }

    private Face? SearchStandIn(int character)
    {
        if (character < ' ')
            return null;
        foreach (var standIn in standIns)
        {
            if (standIn.Has(character))
                return standIn;
        }

        var found = SKFontManager.Default.MatchCharacter(null, own.Typeface.FontStyle, null, character);
        if (found == null)
            return null;
        var face = new Face(found);
        if (!face.Has(character))
            return null;
        standIns.Add(face);
        return face;
    }
}
