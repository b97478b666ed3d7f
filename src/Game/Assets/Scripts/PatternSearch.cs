using Lua;

namespace Game.Assets.Scripts;

/// <summary>
/// Looks for a pattern of Lua in a text. A few repetitions in a row can take longer than anyone lives, so it asks the
/// script's budget as it goes, which the search of the library doesn't.
/// </summary>
internal sealed class PatternSearch(string text, string pattern, ScriptBudget budget)
{
    private const int StepsBetweenChecks = 1000;

    /// <summary>As many pieces as a pattern can have behind each other.</summary>
    private const int DeepestMatch = 200;

    private const int None = -1;
    private const int OpenCapture = -1;
    private const int PlaceCapture = -2;

    private readonly List<(int Start, int Length)> captures = [];
    private int depth;
    private int steps;

    /// <summary>The pattern counts only where the search begins.</summary>
    public bool IsAnchored => pattern.StartsWith('^');

    /// <summary>What was found last, from here to before <see cref="End"/>.</summary>
    public int Start { get; private set; }

    public int End { get; private set; }

    public string Found => text[Start..End];

    /// <summary>The parts in brackets, texts or places.</summary>
    public IEnumerable<LuaValue> Captures => captures.Select(capture => capture.Length switch
    {
        PlaceCapture => capture.Start + 1,
        OpenCapture => throw new FormatException("a bracket of the pattern isn't closed"),
        _ => (LuaValue)text.Substring(capture.Start, capture.Length),
    });

    /// <summary>The parts in brackets, or all that was found if there are none.</summary>
    public LuaValue[] Parts => captures.Count == 0 ? [Found] : [.. Captures];

    public bool Find(int from)
    {
        for (Start = from; Start <= text.Length; Start++)
        {
            captures.Clear();
            depth = 0;
            End = Match(Start, IsAnchored ? 1 : 0);
            if (End != None)
                return true;
            if (IsAnchored)
                break;
        }

        return false;
    }

    /// <summary>Where the text that fits the rest of the pattern ends.</summary>
    private int Match(int at, int piece)
    {
        if (++depth > DeepestMatch)
            throw new FormatException("the pattern has too many pieces");
        int end = MatchPieces(at, piece);
        depth--;
        return end;
    }

    private int MatchPieces(int at, int piece)
    {
        while (piece < pattern.Length && at != None)
        {
            char second = piece + 1 < pattern.Length ? pattern[piece + 1] : '\0';
            switch (pattern[piece])
            {
                case '(':
                    return second == ')' ? Capture(at, piece + 2, PlaceCapture) : Capture(at, piece + 1, OpenCapture);
                case ')':
                    return EndCapture(at, piece + 1);
                case '$' when piece + 1 == pattern.Length:
                    return at == text.Length ? at : None;
                case '%' when second == 'b':
                    at = SkipBalanced(at, piece + 2);
                    piece += 4;
                    continue;
                case '%' when second == 'f':
                    int afterSet = EndOf(piece + 2);
                    at = IsFrontier(at, piece + 2, afterSet) ? at : None;
                    piece = afterSet;
                    continue;
                case '%' when char.IsAsciiDigit(second):
                    at = SkipCaptured(at, second - '1');
                    piece += 2;
                    continue;
            }

            int end = EndOf(piece);
            switch (end < pattern.Length ? pattern[end] : '\0')
            {
                case '*':
                    return MatchMost(at, piece, end);
                case '+':
                    return Fits(at, piece, end) ? MatchMost(at + 1, piece, end) : None;
                case '-':
                    return MatchFewest(at, piece, end);
                case '?':
                    if (Fits(at, piece, end) && Match(at + 1, end + 1) is not None and int with)
                        return with;
                    piece = end + 1;
                    break;
                default:
                    at = Fits(at, piece, end) ? at + 1 : None;
                    piece = end;
                    break;
            }
        }

        return at;
    }

    private int MatchMost(int at, int piece, int end)
    {
        int last = at;
        while (Fits(last, piece, end))
            last++;
        for (; last >= at; last--)
        {
            if (Match(last, end + 1) is not None and int found)
                return found;
        }

        return None;
    }

    private int MatchFewest(int at, int piece, int end)
    {
        while (true)
        {
            if (Match(at, end + 1) is not None and int found)
                return found;
            if (!Fits(at++, piece, end))
                return None;
        }
    }

    private int Capture(int at, int piece, int kind)
    {
        captures.Add((at, kind));
        int end = Match(at, piece);
        if (end == None)
            captures.RemoveAt(captures.Count - 1);
        return end;
    }

    private int EndCapture(int at, int piece)
    {
        int last = captures.FindLastIndex(capture => capture.Length == OpenCapture);
        if (last < 0)
            throw new FormatException("a bracket of the pattern isn't opened");
        int start = captures[last].Start;
        captures[last] = (start, at - start);
        int end = Match(at, piece);
        if (end == None)
            captures[last] = (start, OpenCapture);
        return end;
    }

    private int SkipCaptured(int at, int index)
    {
        if (index < 0 || index >= captures.Count || captures[index].Length < 0)
            throw new FormatException($"the pattern has no part %{index + 1} there");
        (int start, int length) = captures[index];
        return text.AsSpan(at).StartsWith(text.AsSpan(start, length)) ? at + length : None;
    }

    private int SkipBalanced(int at, int pair)
    {
        if (pair + 1 >= pattern.Length)
            throw new FormatException("%b of the pattern lacks its two characters");
        if (at == text.Length || text[at] != pattern[pair])
            return None;
        int open = 1;
        while (++at < text.Length)
        {
            Step();
            if (text[at] == pattern[pair + 1])
            {
                if (--open == 0)
                    return at + 1;
            }
            else if (text[at] == pattern[pair])
            {
                open++;
            }
        }

        return None;
    }

    private bool IsFrontier(int at, int set, int end)
    {
        if (end == set + 1 || pattern[set] != '[')
            throw new FormatException("%f of the pattern lacks its set");
        return !IsInSet(at == 0 ? '\0' : text[at - 1], set, end) && IsInSet(at == text.Length ? '\0' : text[at], set, end);
    }

    /// <summary>Where the piece ends that stands for one character.</summary>
    private int EndOf(int piece)
    {
        int end = piece + 1;
        if (piece < pattern.Length && pattern[piece] == '%')
        {
            end++;
        }
        else if (piece < pattern.Length && pattern[piece] == '[')
        {
            if (end < pattern.Length && pattern[end] == '^')
                end++;
            // A closing bracket that comes first is one of the set.
            do
                end += end < pattern.Length && pattern[end] == '%' ? 2 : 1;
            while (end < pattern.Length && pattern[end] != ']');
            end++;
        }

        return end <= pattern.Length ? end : throw new FormatException("the pattern ends too early");
    }

    private bool Fits(int at, int piece, int end)
    {
        Step();
        return at < text.Length && pattern[piece] switch
        {
            '.' => true,
            '%' => IsOfClass(text[at], pattern[piece + 1]),
            '[' => IsInSet(text[at], piece, end),
            char own => own == text[at],
        };
    }

    private bool IsInSet(char character, int set, int end)
    {
        int last = end - 1;
        int i = set + 1;
        bool isIn = pattern[i] != '^';
        for (i += isIn ? 0 : 1; i < last; i++)
        {
            bool isRange = pattern[i] != '%' && i + 2 < last && pattern[i + 1] == '-';
            if (pattern[i] == '%' ? IsOfClass(character, pattern[++i])
                : isRange ? pattern[i] <= character && character <= pattern[i + 2]
                : pattern[i] == character)
                return isIn;
            if (isRange)
                i += 2;
        }

        return !isIn;
    }

    private static bool IsOfClass(char character, char name)
    {
        bool? isOf = char.ToLowerInvariant(name) switch
        {
            'a' => char.IsLetter(character),
            'c' => character is < ' ' or '\x7f',
            'd' => char.IsAsciiDigit(character),
            'g' => character is > ' ' and < '\x7f',
            'l' => char.IsLower(character),
            'p' => character is > ' ' and < '\x7f' && !char.IsAsciiLetterOrDigit(character),
            's' => character is ' ' or (>= '\t' and <= '\r'),
            'u' => char.IsUpper(character),
            'w' => char.IsLetterOrDigit(character),
            'x' => char.IsAsciiHexDigit(character),
            _ => null,
        };
        // A capital means all others.
        return isOf == null ? name == character : isOf != char.IsAsciiLetterUpper(name);
    }

    private void Step()
    {
        if (++steps % StepsBetweenChecks == 0)
            budget.Check();
    }
}
