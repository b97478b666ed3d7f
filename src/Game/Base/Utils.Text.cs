using System.Globalization;

namespace Game.Base;

public static partial class Utils
{
    public static string IntToString(int i) => i.ToString(CultureInfo.InvariantCulture);

    public static string IntToString(long i) => i.ToString(CultureInfo.InvariantCulture);

    /// <summary>A text as a number; null when it isn't one.</summary>
    public static int? NumberOf(string? text) => int.TryParse(text, CultureInfo.InvariantCulture, out int number) ? number : null;

    /// <summary>"1,2,3".</summary>
    public static string IntArrayToStr(IEnumerable<int> arr) => string.Join(',', arr.Select(IntToString));

    /// <summary>Letters of any script, digits and "_".</summary>
    public static bool IsValidGuildString(string name) => name.All(static c => char.IsLetterOrDigit(c) || c == '_');

    /// <summary>Letters of any script.</summary>
    public static bool IsValidGuildTitleName(string name) => name.All(char.IsLetter);
}
