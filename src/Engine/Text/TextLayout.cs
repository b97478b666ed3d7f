using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;

namespace Engine.Text;

/// <summary>How a text is to be laid out; lengths are parts of the font size.</summary>
internal readonly record struct LayoutRules(
    Font Font, float Limit, int MaxLines, bool ShrinksToFit, float LineSpacing, TextAlign Align, char Mask);

/// <summary>A printed character: its place in the text and on its line.</summary>
internal readonly record struct Letter(int Character, int Index, Glyph Glyph, float X);

/// <summary>The letters from start up to the end. Blanks at which the line was wrapped lie behind the shown end.</summary>
internal readonly record struct TextLine(int Start, int ShownEnd, int End, float X, float Width);

/// <summary>
/// A text broken into lines. All lengths are parts of the font size, x to the right and y down from the top left
/// corner.
/// </summary>
internal sealed class TextLayout
{
    /// <summary>The height of one line. Capitals stand in the middle of it.</summary>
    public const float LineHeight = 1.25f;

    private const float SmallestShrinking = 0.3f;

    /// <summary>A word that needs more shrinking than this is better cut in two.</summary>
    private const float SmallestForWholeWords = 0.7f;

    // A text as wide as its line must not wrap because of the last digit.
    private const float Tolerance = 0.001f;

    private readonly List<Letter> letters = [];
    private readonly List<TextLine> lines = [];
    private LayoutRules rules;
    private string text = "";
    private bool cutsWord;

    public ReadOnlySpan<Letter> Letters => CollectionsMarshal.AsSpan(letters);

    public ReadOnlySpan<TextLine> Lines => CollectionsMarshal.AsSpan(lines);

    public Vector2 Size { get; private set; }

    /// <summary>How much smaller than asked the text is printed, to fit.</summary>
    public float Shrinking { get; private set; } = 1f;

    /// <summary>The distance between lines.</summary>
    public float Step => LineHeight * rules.LineSpacing * Shrinking;

    public float HeightOf(int lineCount) => LineHeight * Shrinking + (lineCount - 1) * Step;

    /// <summary>From the top to the foot of the first line's letters.</summary>
    public float Baseline => (LineHeight + rules.Font.CapHeight) / 2 * Shrinking;

    public void Arrange(string newText, in LayoutRules newRules)
    {
        text = newText;
        rules = newRules;
        Shrinking = 1f;
        Spell();
        if (rules.ShrinksToFit && rules.MaxLines <= 1)
        {
            Break(float.PositiveInfinity);
            if (Width() is var width && width > rules.Limit)
                Shrinking = MathF.Max(rules.Limit / width, SmallestShrinking);
        }
        else
        {
            Break(rules.Limit + Tolerance);
            while (rules.ShrinksToFit && ShouldShrink())
            {
                Shrinking *= 0.97f;
                Break(rules.Limit / Shrinking + Tolerance);
            }
        }

        if (rules.MaxLines > 0 && lines.Count > rules.MaxLines)
            Cut(rules.Limit / Shrinking + Tolerance);
        Place();
    }

    /// <summary>The text as it is shown, with a line break wherever a line ends.</summary>
    public string Print()
    {
        var print = new StringBuilder(text.Length + lines.Count);
        for (int i = 0; i < lines.Count; i++)
        {
            if (i > 0)
                print.Append('\n');
            for (int n = lines[i].Start; n < lines[i].ShownEnd; n++)
                print.Append(new Rune(letters[n].Character).ToString());
        }

        return print.ToString();
    }

    /// <summary>The line that holds a place between characters.</summary>
    public int LineAt(int index)
    {
        int line = 0;
        while (line + 1 < lines.Count && IndexOf(lines[line + 1].Start) <= index)
            line++;
        return line;
    }

    /// <summary>How far to the right a place between characters lies on a line.</summary>
    public float XAt(int index, int line)
    {
        if (lines.Count == 0)
            return 0;
        var at = lines[line];
        for (int i = at.Start; i < at.End; i++)
        {
            if (letters[i].Index >= index)
                return letters[i].X;
        }

        return at.End > at.Start ? EndOf(letters[at.End - 1]) : at.X;
    }

    /// <summary>The place between characters that is nearest to a point.</summary>
    public int IndexAt(Vector2 point)
    {
        if (lines.Count == 0)
            return 0;
        int number = Math.Clamp((int)MathF.Floor(point.Y / Step), 0, lines.Count - 1);
        var line = lines[number];
        for (int i = line.Start; i < line.End; i++)
        {
            if (point.X < (letters[i].X + EndOf(letters[i])) / 2)
                return letters[i].Index;
        }

        // Behind a blank that wrapped the line is the start of the next one.
        return line.ShownEnd < line.End ? letters[line.End - 1].Index : IndexOf(line.End);
    }

    /// <summary>Whether a point lies on the characters from start up to the end.</summary>
    public bool Covers(int start, int end, Vector2 point)
    {
        for (int line = 0; line < lines.Count; line++)
        {
            (float from, float to) = PartOn(line, start, end);
            if (from < to && point.X >= from && point.X <= to && point.Y >= line * Step && point.Y <= line * Step + HeightOf(1))
                return true;
        }

        return false;
    }

    /// <summary>From where to where the characters from start up to the end reach on a line; nowhere gives an empty part.</summary>
    public (float From, float To) PartOn(int line, int start, int end)
    {
        var at = lines[line];
        if (at.ShownEnd == at.Start)
            return default;
        int first = Math.Max(start, IndexOf(at.Start));
        int last = Math.Min(end, letters[at.ShownEnd - 1].Index + 1);
        return first < last ? (XAt(first, line), XAt(last, line)) : default;
    }

    private int IndexOf(int letter) => letter < letters.Count ? letters[letter].Index : text.Length;

    private float EndOf(in Letter letter) => letter.X + letter.Glyph.Width * Shrinking;

    private bool ShouldShrink() =>
        (lines.Count > rules.MaxLines && Shrinking > SmallestShrinking) || (cutsWord && Shrinking > SmallestForWholeWords);

    private void Spell()
    {
        letters.Clear();
        int index = 0;
        foreach (var rune in text.EnumerateRunes())
        {
            int character = rules.Mask != 0 ? rules.Mask : rune.Value;
            if (character != '\r')
                letters.Add(new Letter(character, index, character == '\n' ? default : rules.Font.Find(character), 0));
            index += rune.Utf16SequenceLength;
        }
    }

    private void Break(float limit)
    {
        lines.Clear();
        cutsWord = false;
        if (letters.Count == 0)
            return;
        int start = 0;
        int wrapAt = 0;
        float width = 0;
        for (int i = 0; i < letters.Count; i++)
        {
            int character = letters[i].Character;
            if (character == '\n')
            {
                AddLine(start, i, isWrapped: false);
                start = wrapAt = i + 1;
                width = 0;
                continue;
            }

            if (i > start && WrapRules.MayWrap(letters[i - 1].Character, character))
                wrapAt = i;
            width += letters[i].Glyph.Width;
            if (width <= limit || character == ' ' || i == start)
                continue;
            // A word longer than the line is cut where it is full.
            cutsWord |= wrapAt <= start;
            int next = wrapAt > start ? wrapAt : i;
            AddLine(start, next, isWrapped: true);
            start = wrapAt = next;
            width = 0;
            i = next - 1;
        }

        AddLine(start, letters.Count, isWrapped: false);
    }

    private void AddLine(int start, int end, bool isWrapped)
    {
        int shownEnd = end;
        while (isWrapped && shownEnd > start && letters[shownEnd - 1].Character == ' ')
            shownEnd--;
        float width = 0;
        for (int i = start; i < shownEnd; i++)
            width += letters[i].Glyph.Width;
        lines.Add(new TextLine(start, shownEnd, end, 0, width));
    }

    // The last line that is allowed takes what fits and shows that there is more.
    private void Cut(float limit)
    {
        const char more = '\u2026';
        var dots = rules.Font.Find(more);
        int start = lines[rules.MaxLines - 1].Start;
        lines.RemoveRange(rules.MaxLines - 1, lines.Count - rules.MaxLines + 1);
        int end = start;
        for (float width = dots.Width; end < letters.Count && letters[end].Character != '\n'; end++)
        {
            width += letters[end].Glyph.Width;
            if (width > limit)
                break;
        }

        while (end > start && letters[end - 1].Character == ' ')
            end--;
        int index = IndexOf(end);
        letters.RemoveRange(end, letters.Count - end);
        letters.Add(new Letter(more, index, dots, 0));
        AddLine(start, letters.Count, isWrapped: false);
    }

    private float Width()
    {
        float width = 0;
        foreach (var line in lines)
            width = MathF.Max(width, line.Width);
        return width;
    }

    private void Place()
    {
        float width = Width();
        float side = rules.Align switch { TextAlign.Center => 0.5f, TextAlign.Right => 1f, _ => 0f };
        for (int i = 0; i < lines.Count; i++)
        {
            var line = lines[i];
            float x = (width - line.Width) * side * Shrinking;
            lines[i] = line with { X = x, Width = line.Width * Shrinking };
            for (int n = line.Start; n < line.End; n++)
            {
                letters[n] = letters[n] with { X = x };
                x = EndOf(letters[n]);
            }
        }

        Size = lines.Count == 0 ? Vector2.Zero : new Vector2(width * Shrinking, HeightOf(lines.Count));
    }
}
