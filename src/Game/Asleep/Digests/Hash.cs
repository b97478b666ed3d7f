using System.Text;

namespace Game.Asleep.Digests;

/// <summary>FNV-1 in one call.</summary>
public static class Hash
{
    public const ulong HASH_PRIME_64 = 0x100000001b3;
    public const ulong HASH_INIT_64 = 0xcbf29ce484222325;
    public const uint HASH_PRIME_32 = 0x01000193;
    public const uint HASH_INIT_32 = 0x811c9dc5;

    public static int FNV32(byte[] data, int offset, int count, uint init)
    {
        uint hash = init;
        foreach (byte one in data.AsSpan(offset, count))
            hash = unchecked(hash * HASH_PRIME_32) ^ one;
        return (int)hash;
    }

    public static int FNV32(byte[] bytes, uint init) => FNV32(bytes, 0, bytes.Length, init);

    public static int FNV32(string text, uint init = HASH_INIT_32) => FNV32(Encoding.UTF8.GetBytes(text), init);

    public static int StringHash(string text) => FNV32(text);

    public static long FNV64(byte[] data, ulong init)
    {
        ulong hash = init;
        foreach (byte one in data)
            hash = unchecked(hash * HASH_PRIME_64) ^ one;
        return (long)hash;
    }
}
