using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Game.Base;

public static partial class Utils
{
    public static string IntToString(int i) => i.ToString(CultureInfo.InvariantCulture);

    /// <summary>The number that a text is; null when it is none.</summary>
    public static int? NumberOf(string? text) => int.TryParse(text, CultureInfo.InvariantCulture, out int number) ? number : null;

    public static string LongNumber(long number) => number.ToString(CultureInfo.InvariantCulture);

    public static string[] intArrayToStrArr(int[] int_array) => Array.ConvertAll(int_array, IntToString);

    /// <summary>"1,2,3".</summary>
    public static string IntArrayToStr(IEnumerable<int> arr) => string.Join(',', arr.Select(IntToString));

    /// <summary>Cuts a text that is longer than <paramref name="n"/> and says so with three dots.</summary>
    public static string? dotString(string? str, int n) => str?.Length > n ? str[..n] + "..." : str;

    /// <summary>Letters of any script, digits and "_".</summary>
    public static bool IsValidGuildString(string name) => name.All(static c => char.IsLetterOrDigit(c) || c == '_');

    /// <summary>Letters of any script.</summary>
    public static bool IsValidGuildTitleName(string name) => name.All(char.IsLetter);

    public static string GetMd5Hash(MD5 md5Hash, string input) =>
        Convert.ToHexStringLower(md5Hash.ComputeHash(Encoding.UTF8.GetBytes(input)));
}
