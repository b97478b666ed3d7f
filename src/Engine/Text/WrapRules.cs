namespace Engine.Text;

/// <summary>Where a line may end.</summary>
internal static class WrapRules
{
    private const string NeverFirst = "、。，．：；！？）」』】〕〉》’”…ー々ゝ・";
    private const string NeverLast = "（「『【〔〈《‘“";

    /// <summary>Between words, after a hyphen in one, and around the signs of languages that write no blanks.</summary>
    public static bool MayWrap(int before, int after)
    {
        if (after == ' ')
            return false;
        if (before == ' ' || (before == '-' && after <= char.MaxValue && char.IsLetter((char)after)))
            return true;
        return (IsSign(before) || IsSign(after)) && !Has(NeverFirst, after) && !Has(NeverLast, before);
    }

    private static bool IsSign(int character) =>
        character is >= 0x2E80 and <= 0xA4CF or >= 0xAC00 and <= 0xD7AF or >= 0xF900 and <= 0xFAFF or >= 0xFF00 and <= 0xFFEF
            or >= 0x20000 and <= 0x3FFFF;

    private static bool Has(string signs, int character) => character <= char.MaxValue && signs.Contains((char)character);
}
