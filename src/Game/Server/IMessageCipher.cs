namespace Game.Server;

/// <summary>Enciphers messages, with a state of its own for each channel. Results are numbers of bytes.</summary>
public interface IMessageCipher
{
    void SetSeed(int channel, int seed);

    int Encode(int channel, ReadOnlySpan<byte> source, Span<byte> destination);

    int Decode(int channel, ReadOnlySpan<byte> source, Span<byte> destination);
}
