using System.Globalization;
using System.Text;

namespace Engine.Text;

/// <summary>A text with a caret and a selection, and what keys do to it. It knows nothing of the screen.</summary>
internal sealed class EditText
{
    public string Text { get; private set; } = "";

    /// <summary>The caret's place between characters.</summary>
    public int Caret { get; private set; }

    /// <summary>The selection's other end.</summary>
    public int Anchor { get; private set; }

    public int Start => Math.Min(Caret, Anchor);

    public int End => Math.Max(Caret, Anchor);

    public string Selection => Text[Start..End];

    /// <summary>The end of the character that a place lies in; a place between characters is its own.</summary>
    public static int EndOfCharacter(string text, int place)
    {
        int end = 0;
        while (end < place)
            end += StringInfo.GetNextTextElementLength(text, end);
        return end;
    }

    /// <summary>Takes a new text; the caret stands behind it.</summary>
    public void Reset(string text)
    {
        Text = text;
        Caret = Anchor = text.Length;
    }

    /// <summary>Puts the caret somewhere; <paramref name="selects"/> leaves the selection's other end where it is.</summary>
    public void MoveTo(int place, bool selects = false)
    {
        Caret = Math.Clamp(place, 0, Text.Length);
        if (!selects)
            Anchor = Caret;
    }

    /// <summary>One character or word to a side. Without selecting, a selection collapses to that side.</summary>
    public void Step(int side, bool byWord, bool selects)
    {
        if (!selects && !byWord && Caret != Anchor)
            MoveTo(side < 0 ? Start : End);
        else
            MoveTo(Next(side, byWord), selects);
    }

    public void SelectAll()
    {
        Anchor = 0;
        Caret = Text.Length;
    }

    public void SelectWord(int place)
    {
        MoveTo(place);
        int start = place;
        int end = place;
        while (start > 0 && !char.IsWhiteSpace(Text[start - 1]))
            start--;
        while (end < Text.Length && !char.IsWhiteSpace(Text[end]))
            end++;
        Anchor = start;
        Caret = end;
    }

    /// <summary>Puts characters in place of the selection, as many as fit.</summary>
    public void Insert(string added, bool multiLine, int maxLength)
    {
        added = Clean(added, multiLine);
        int room = maxLength > 0 ? Math.Max(0, maxLength - Text.Length + End - Start) : int.MaxValue;
        if (added.Length > room)
            added = added[..WholeCharacters(added, room)];
        int start = Start;
        Text = string.Concat(Text.AsSpan(0, start), added, Text.AsSpan(End));
        MoveTo(start + added.Length);
    }

    /// <summary>Deletes the selection, or a character or word beside the caret.</summary>
    public void Delete(int side, bool byWord)
    {
        if (Caret == Anchor)
            MoveTo(Next(side, byWord), true);
        int start = Start;
        Text = Text.Remove(start, End - start);
        MoveTo(start);
    }

    private int Next(int side, bool byWord)
    {
        if (!byWord)
            return side < 0 ? Before(Caret) : After(Caret);
        int place = Caret;
        if (side < 0)
        {
            while (place > 0 && char.IsWhiteSpace(Text[place - 1]))
                place--;
            while (place > 0 && !char.IsWhiteSpace(Text[place - 1]))
                place--;
            return place;
        }

        while (place < Text.Length && !char.IsWhiteSpace(Text[place]))
            place++;
        while (place < Text.Length && char.IsWhiteSpace(Text[place]))
            place++;
        return place;
    }

    // What the player sees as one character may be several: a letter with accents, a sign made of joined ones.
    private int After(int place) => place >= Text.Length ? place : place + StringInfo.GetNextTextElementLength(Text, place);

    private int Before(int place)
    {
        int before = 0;
        for (int next = 0; next < place; next = After(next))
            before = next;
        return before;
    }

    private static int WholeCharacters(string text, int room)
    {
        int length = 0;
        for (int next = 0; next <= room; next += StringInfo.GetNextTextElementLength(text, next))
            length = next;
        return length;
    }

    private static string Clean(string text, bool multiLine)
    {
        var clean = new StringBuilder(text.Length);
        foreach (char character in text.ReplaceLineEndings("\n"))
        {
            if (character == '\n' && multiLine)
                clean.Append('\n');
            else if (character is '\n' or '\t')
                clean.Append(' ');
            else if (!char.IsControl(character))
                clean.Append(character);
        }

        return clean.ToString();
    }
}
