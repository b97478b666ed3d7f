using System.IO.Compression;

namespace Game.Base;

public static partial class Utils
{
    private const int BlockSize = 4096;

    /// <summary>What can be read of compressed bytes; damaged ones give what came before the damage.</summary>
    public static byte[] Decompress(byte[] gzip, int length)
    {
        using var output = new MemoryStream();
        try
        {
            using var reader = new GZipStream(new MemoryStream(gzip, 0, length), CompressionMode.Decompress);
            byte[] block = new byte[BlockSize];
            for (int read = reader.Read(block); read > 0; read = reader.Read(block))
                output.Write(block, 0, read);
        }
        catch (Exception exception) when (exception is InvalidDataException or IOException or ArgumentException)
        {
            Log.Warning($"Compressed data is damaged after {output.Length} bytes");
        }

        return output.ToArray();
    }
}
