namespace Game.Asleep.Digests;

/// <summary>
/// The FNV-1 digest in any width: multiply, then mix in the byte. Its result doesn't end it; more bytes may follow.
/// </summary>
public abstract class FNVDigest<T>(string name, T start, T prime) : IDigest where T : IBinaryInteger<T>, IUnsignedNumber<T>
{
    private readonly T start = start;
    private T _hash = start;

    public string AlgorithmName => name;

    public int GetDigestSize() => _hash.GetByteCount();

    public void Update(byte input) => _hash = unchecked(_hash * prime) ^ T.CreateTruncating(input);

    public void BlockUpdate(byte[] input, int inOff, int length)
    {
        for (int i = 0; i < length; i++)
            Update(input[inOff + i]);
    }

    public int DoFinal(byte[] output, int outOff) => _hash.WriteLittleEndian(output, outOff);

    public void Reset() => _hash = start;
}
