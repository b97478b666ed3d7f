using System.Globalization;
using System.Text;

namespace LocalServer.Requests;

/// <summary>The keyed checksum that closes every form as its last field.</summary>
public static class FormSignature
{
    public const string Field = "timeSeq";

    private static readonly uint[] Table = MakeTable();

    public static string Sign(ReadOnlySpan<byte> content, string key)
    {
        uint value = Pass(0xFFFFFFFF, content);
        return Pass(value, Encoding.UTF8.GetBytes(key)).ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>
    /// One pass: every second byte is complemented, starting with the first. The register starts at the running value as it
    /// is, so two passes are not the standard checksum of both texts together.
    /// </summary>
    internal static uint Pass(uint running, ReadOnlySpan<byte> text)
    {
        for (int i = 0; i < text.Length; i++)
        {
            byte b = (i & 1) == 0 ? (byte)~text[i] : text[i];
            running = Table[(byte)(running ^ b)] ^ (running >> 8);
        }

        return ~running;
    }

    private static uint[] MakeTable()
    {
        uint[] table = new uint[256];
        for (uint i = 0; i < table.Length; i++)
        {
            uint value = i;
            for (int bit = 0; bit < 8; bit++)
                value = (value & 1) == 0 ? value >> 1 : (value >> 1) ^ 0xEDB88320;
            table[i] = value;
        }

        return table;
    }
}
