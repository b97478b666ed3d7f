using System.Security.Cryptography;

namespace Game.Asleep.Digests;

/// <summary>A digest whose calls can be chained.</summary>
public sealed class Digest(IDigest digest)
{
    public IDigest Implementation => digest;

    public int DigestSize => digest.GetDigestSize();

    public static Digest Sha1() => new(new SystemDigest(HashAlgorithmName.SHA1));

    public static Digest MD5() => new(new SystemDigest(HashAlgorithmName.MD5));

    public static Digest FNV32() => new(new FNV32_Digest());

    public static Digest FNV64() => new(new FNV64_Digest());

    public Digest Reset()
    {
        digest.Reset();
        return this;
    }

    public Digest Update(byte[] data) => Update(data, 0, data.Length);

    public Digest Update(byte[] data, int offset, int length)
    {
        digest.BlockUpdate(data, offset, length);
        return this;
    }

    public byte[] Final()
    {
        byte[] result = new byte[DigestSize];
        digest.DoFinal(result, 0);
        return result;
    }

    public byte[] Hash(byte[] data) => Update(data).Final();
}
