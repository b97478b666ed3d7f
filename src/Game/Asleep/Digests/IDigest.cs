namespace Game.Asleep.Digests;

/// <summary>Makes a short number of many bytes.</summary>
public interface IDigest
{
    string AlgorithmName { get; }

    /// <summary>The size of the result in bytes.</summary>
    int GetDigestSize();

    void Update(byte input);

    void BlockUpdate(byte[] input, int inOff, int length);

    /// <summary>Writes the result and gives its size.</summary>
    int DoFinal(byte[] output, int outOff);

    void Reset();
}
