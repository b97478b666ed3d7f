using System.Text;

namespace Game.Server;

/// <summary>
/// Where the binary channel's cipher comes in. The game has none, so until somebody sets one nothing can be enciphered and
/// nothing read.
/// </summary>
public static class ZFEncrypt
{
    private const int MAX_CHANNEL = 10;
    private const int Failed = -1;

    public static IMessageCipher? Cipher;

    private static List<int> usedChanel = [];

    /// <summary>The lowest free channel, or -1.</summary>
    public static int ApplyChannel()
    {
        for (int channel = 0; channel < MAX_CHANNEL; channel++)
        {
            if (usedChanel.Contains(channel))
                continue;
            usedChanel.Add(channel);
            return channel;
        }

        return Failed;
    }

    public static void ResetAllChannel() => usedChanel.Clear();

    /// <summary>Gives the seed back.</summary>
    public static int setSeed(int channel, int seed)
    {
        Cipher?.SetSeed(channel, seed);
        return seed;
    }

    /// <summary>How many bytes it has written.</summary>
    public static int zfEncodeStr2Byte(int channel, string source, byte[] destination) =>
        Cipher?.Encode(channel, Encoding.UTF8.GetBytes(source), destination) ?? 0;

    /// <summary>How many bytes it has written; below 0 when it can't be read.</summary>
    public static int zfDecodeByte2Byte(int channel, byte[] source, byte[] destination) =>
        Cipher?.Decode(channel, source, destination) ?? Failed;

    public static byte[] cloneBytes(byte[] bytes, int offset, int count) => bytes.AsSpan(offset, count).ToArray();

    public static string byte2HexStr(byte[] bytes, int offset, int count) => ZByteStream.ConvertByteToHexString(bytes, offset, count);
}
