using System.Buffers.Binary;
using System.Runtime.InteropServices;

namespace Engine.Sound;

/// <summary>Clips as WAV files: 16-bit PCM at the mixer's rate.</summary>
public static class WaveFile
{
    private const int HeaderLength = 44;
    private const ushort Pcm = 1;

    /// <exception cref="InvalidDataException">The bytes are no WAV file of this kind.</exception>
    public static SoundClip Read(string name, ReadOnlySpan<byte> file)
    {
        if (file.Length < 12 || !file[..4].SequenceEqual("RIFF"u8) || !file[8..12].SequenceEqual("WAVE"u8))
            throw new InvalidDataException($"The sound {name} is no WAV file.");

        int channels = 0;
        var rest = file[12..];
        while (rest.Length >= 8)
        {
            var id = rest[..4];
            uint promised = BinaryPrimitives.ReadUInt32LittleEndian(rest[4..]);
            // A file that was cut short plays as far as it goes.
            var chunk = rest.Slice(8, (int)Math.Min(promised, (uint)rest.Length - 8));

            if (id.SequenceEqual("fmt "u8))
                channels = ReadFormat(name, chunk);
            else if (id.SequenceEqual("data"u8) && channels > 0)
                return new SoundClip(name, channels, ReadSamples(chunk, channels));

            rest = rest[Math.Min(rest.Length, 8 + chunk.Length + (chunk.Length & 1))..];
        }

        throw new InvalidDataException($"The sound {name} has no samples.");
    }

    public static byte[] Write(SoundClip clip)
    {
        var samples = clip.Samples;
        int length = samples.Length * sizeof(short);
        byte[] file = new byte[HeaderLength + length];
        var span = file.AsSpan();

        "RIFF"u8.CopyTo(span);
        BinaryPrimitives.WriteInt32LittleEndian(span[4..], HeaderLength - 8 + length);
        "WAVEfmt "u8.CopyTo(span[8..]);
        BinaryPrimitives.WriteInt32LittleEndian(span[16..], 16);
        BinaryPrimitives.WriteUInt16LittleEndian(span[20..], Pcm);
        BinaryPrimitives.WriteInt16LittleEndian(span[22..], (short)clip.Channels);
        BinaryPrimitives.WriteInt32LittleEndian(span[24..], SoundClip.Rate);
        BinaryPrimitives.WriteInt32LittleEndian(span[28..], SoundClip.Rate * clip.Channels * sizeof(short));
        BinaryPrimitives.WriteInt16LittleEndian(span[32..], (short)(clip.Channels * sizeof(short)));
        BinaryPrimitives.WriteInt16LittleEndian(span[34..], 16);
        "data"u8.CopyTo(span[36..]);
        BinaryPrimitives.WriteInt32LittleEndian(span[40..], length);
        MemoryMarshal.AsBytes(samples).CopyTo(span[HeaderLength..]);
        return file;
    }

    private static int ReadFormat(string name, ReadOnlySpan<byte> format)
    {
        if (format.Length < 16)
            throw new InvalidDataException($"The sound {name} has a damaged header.");

        int channels = BinaryPrimitives.ReadUInt16LittleEndian(format[2..]);
        int rate = BinaryPrimitives.ReadInt32LittleEndian(format[4..]);
        int bits = BinaryPrimitives.ReadUInt16LittleEndian(format[14..]);
        if (BinaryPrimitives.ReadUInt16LittleEndian(format) != Pcm || bits != 16 || rate != SoundClip.Rate || channels is not (1 or 2))
            throw new InvalidDataException($"The sound {name} must be mono or stereo, 16 bits, {SoundClip.Rate} Hz.");

        return channels;
    }

    private static short[] ReadSamples(ReadOnlySpan<byte> data, int channels)
    {
        int frameLength = channels * sizeof(short);
        return MemoryMarshal.Cast<byte, short>(data[..(data.Length / frameLength * frameLength)]).ToArray();
    }
}
