using System.Text;

namespace Game.Server;

/// <summary>The signature by which the server knows that a form comes from the game.</summary>
public static class ZEncode
{
    private static readonly uint[] Table = MakeTable();

    /// <summary>The keyed checksum of a text, in decimal digits.</summary>
    public static string Encode(string content, string key) => Utils.IntToString(AddText(AddText(uint.MaxValue, content), key));

    /// <summary>
    /// One pass over a text, with every second byte complemented, from the first on. The register starts from the value
    /// before as it is, so that both passes together are no ordinary checksum.
    /// </summary>
    private static uint AddText(uint value, string text)
    {
        byte[] bytes = Encoding.UTF8.GetBytes(text);
        for (int i = 0; i < bytes.Length; i++)
        {
            byte next = i % 2 == 0 ? (byte)~bytes[i] : bytes[i];
            value = Table[(byte)(value ^ next)] ^ (value >> 8);
        }

        return ~value;
    }

    private static uint[] MakeTable()
    {
        uint[] values = new uint[256];
        for (uint i = 0; i < values.Length; i++)
        {
            uint value = i;
            for (int bit = 0; bit < 8; bit++)
                value = value % 2 == 0 ? value >> 1 : (value >> 1) ^ 0xEDB88320;
            values[i] = value;
        }

        return values;
    }
}
