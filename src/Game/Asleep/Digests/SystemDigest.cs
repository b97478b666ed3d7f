using System.Security.Cryptography;

namespace Game.Asleep.Digests;

/// <summary>The digests that the platform brings.</summary>
internal sealed class SystemDigest(HashAlgorithmName algorithm) : IDigest
{
    private readonly IncrementalHash hash = IncrementalHash.CreateHash(algorithm);

    public string AlgorithmName => algorithm.Name!;

    public int GetDigestSize() => hash.HashLengthInBytes;

    public void Update(byte input) => hash.AppendData([input]);

    public void BlockUpdate(byte[] input, int inOff, int length) => hash.AppendData(input, inOff, length);

    public int DoFinal(byte[] output, int outOff) => hash.GetHashAndReset(output.AsSpan(outOff));

    public void Reset() => hash.GetHashAndReset();
}
