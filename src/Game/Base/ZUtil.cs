using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Game.Base;

/// <summary>Small helpers for times, texts, bytes and colours.</summary>
public static partial class ZUtil
{
    public static string getMD5Hash(string str) => Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(str)));

    /// <summary>Takes out the characters that need two code units, as most emoji do: the chat's server refuses them.</summary>
    [return: NotNullIfNotNull(nameof(str))]
    public static string? filterInvalidUTF83Char(string? str) =>
        str == null ? null : string.Concat(str.Where(character => !char.IsSurrogate(character)));

    public static string ToHexString(byte[] bytes, int spacing = 0) => ToHexString(bytes, 0, bytes.Length, spacing);

    /// <summary>Two upper-case digits a byte, each followed by some blanks.</summary>
    public static string ToHexString(byte[] bytes, int offset, int count, int spacing = 0)
    {
        var text = new StringBuilder(count * (2 + spacing));
        foreach (byte one in bytes.AsSpan(offset, count))
            text.Append(one.ToString("X2", CultureInfo.InvariantCulture)).Append(' ', spacing);
        return text.ToString();
    }

    public static byte SetFlag(byte b, int i, int flag = 0) => (byte)(flag != 0 ? b | (1 << i) : b & ~(1 << i));
}
