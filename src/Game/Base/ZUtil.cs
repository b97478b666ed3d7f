using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Game.Base;

/// <summary>Small helpers for times, texts, bytes and colours.</summary>
public static partial class ZUtil
{
    /// <summary>Whole seconds since 1970 in UTC.</summary>
    public static long getUTCTime() => Clock.UtcNow.ToUnixTimeSeconds();

    /// <summary>The seconds of a time such as "01:02:03"; each part counts 60 times the next one.</summary>
    public static int ParseTime(string str)
    {
        int seconds = 0;
        foreach (string part in str.Split(':'))
            seconds = (seconds * 60) + int.Parse(part, CultureInfo.InvariantCulture);
        return seconds;
    }

    public static string getMD5Hash(string str) => Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(str)));

    public static bool isTrue(object? obj) => obj is true;

    public static bool isFalse(object? obj) => obj is false;

    /// <summary>Takes out the characters that need two code units, as most emoji do: the chat's server refuses them.</summary>
    [return: NotNullIfNotNull(nameof(str))]
    public static string? filterInvalidUTF83Char(string? str) =>
        str == null ? null : string.Concat(str.Where(character => !char.IsSurrogate(character)));

    /// <summary>The folder some levels up, or null when the folder doesn't exist.</summary>
    public static string? getParentDir(string dir, int lv = 1)
    {
        if (!Directory.Exists(dir))
            return null;
        DirectoryInfo? folder = new(dir);
        for (int i = 0; i < lv; i++)
            folder = folder?.Parent;
        return folder?.FullName;
    }

    /// <summary>Alpha, red, green and blue in one number, from the highest bits down.</summary>
    public static uint Color2Uint(Color c) => (uint)c.ToSkia();

    /// <summary>Their number and the bytes themselves, for logs. A negative length means all from the offset on.</summary>
    public static string Hex2Str(byte[]? b, int offset = 0, int len = -1)
    {
        if (b == null)
            return "null";
        int count = len < 0 ? b.Length - offset : len;
        return $"{count} Bytes: {ToHexString(b, offset, count, 1)}";
    }

    public static string ToHexString(byte[] bytes, int spacing = 0) => ToHexString(bytes, 0, bytes.Length, spacing);

    /// <summary>Two upper-case digits a byte, each followed by some blanks.</summary>
    public static string ToHexString(byte[] bytes, int offset, int count, int spacing = 0)
    {
        var text = new StringBuilder(count * (2 + spacing));
        foreach (byte one in bytes.AsSpan(offset, count))
            text.Append(one.ToString("X2", CultureInfo.InvariantCulture)).Append(' ', spacing);
        return text.ToString();
    }

    public static bool ISFlagTrue(byte b, int i) => (b & (1 << i)) != 0;

    public static byte SetFlag(byte b, int i, int flag = 0) => (byte)(flag != 0 ? b | (1 << i) : b & ~(1 << i));

    /// <summary>Fills a text up with blanks so that columns of a log stand below each other; long texts end on a multiple of <paramref name="fix"/>.</summary>
    public static string FormatStringWithSubLength(string str, bool preAdd = false, int max = 13, int fix = 4)
    {
        int missing = str.Length <= max ? max - str.Length : (fix - (str.Length % fix)) % fix;
        int width = str.Length + missing + 1;
        return preAdd ? str.PadLeft(width) : str.PadRight(width);
    }

    /// <summary>One part of a divided text; the last for a negative number.</summary>
    public static string GetSubString(string src, int idx = -1, char div = '/')
    {
        string[] parts = src.Split(div);
        return idx < 0 ? parts[^1] : parts[idx];
    }

    /// <summary>Puts tabs in place of "{TAB}", and several of them in place of "{TAB2}" to "{TAB5}".</summary>
    public static string FixStringWithTab(string str, string tab = "\t")
    {
        str = str.Replace("{TAB}", tab);
        for (int count = 2; count <= 5; count++)
            str = str.Replace($"{{TAB{count}}}", string.Concat(Enumerable.Repeat(tab, count)));
        return str;
    }
}
