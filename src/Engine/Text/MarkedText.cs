using System.Text;

namespace Engine.Text;

/// <summary>From a character on the text has this colour; none is the label's own.</summary>
internal readonly record struct ColorMark(int Start, Color? Color);

/// <summary>The characters from start up to the end lead to an address.</summary>
internal readonly record struct Link(int Start, int End, string Address);

/// <summary>
/// A text without its marks, and what they said. "[FF0000]" begins a colour and "[-]" goes back to the one before;
/// "[url=ADDRESS]" begins a link and "[/url]" ends it. All of them may stay open; what is no whole mark is text.
/// </summary>
internal readonly record struct MarkedText(string Plain, IReadOnlyList<ColorMark> Colors, IReadOnlyList<Link> Links)
{
    private const string LinkStart = "[url=";
    private const string LinkEnd = "[/url]";

    // No character of any script: it stands for a bracket that begins no mark.
    private const char Bracket = '\uFDD0';

    /// <summary>A text that shows as it is wherever it is put into a text with marks.</summary>
    public static string Quote(string text) => text.Replace('[', Bracket);

    /// <summary>The marked colour of a character; none is the label's own.</summary>
    public Color? ColorAt(int character)
    {
        Color? color = null;
        foreach (var mark in Colors)
        {
            if (mark.Start <= character)
                color = mark.Color;
        }

        return color;
    }

    public static MarkedText Read(string text, bool markup)
    {
        if (!markup || !text.Contains('['))
            return new MarkedText(text.Replace(Bracket, '['), [], []);

        var plain = new StringBuilder(text.Length);
        var colors = new List<ColorMark>();
        var links = new List<Link>();
        var around = new Stack<Color?>();
        Color? color = null;
        string? address = null;
        int linkStart = 0;
        for (int i = 0; i < text.Length;)
        {
            var rest = text.AsSpan(i);
            if (rest[0] != '[')
            {
                plain.Append(rest[0] == Bracket ? '[' : rest[0]);
                i++;
            }
            else if (rest.StartsWith("[-]"))
            {
                color = around.TryPop(out var before) ? before : null;
                colors.Add(new ColorMark(plain.Length, color));
                i += 3;
            }
            else if (rest.Length >= 8 && rest[7] == ']' && rest[1] != '#' && Color.TryParse(rest[1..7], out var begun))
            {
                around.Push(color);
                color = begun;
                colors.Add(new ColorMark(plain.Length, color));
                i += 8;
            }
            else if (rest.StartsWith(LinkStart) && rest.IndexOf(']') is var end and > 0)
            {
                EndLink();
                address = rest[LinkStart.Length..end].ToString();
                linkStart = plain.Length;
                i += end + 1;
            }
            else if (rest.StartsWith(LinkEnd))
            {
                EndLink();
                i += LinkEnd.Length;
            }
            else
            {
                plain.Append('[');
                i++;
            }
        }

        EndLink();
        return new MarkedText(plain.ToString(), colors, links);

        void EndLink()
        {
            if (address != null && plain.Length > linkStart)
                links.Add(new Link(linkStart, plain.Length, address));
            address = null;
        }
    }
}
