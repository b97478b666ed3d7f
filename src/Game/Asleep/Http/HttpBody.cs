using System.Globalization;
using System.IO.Compression;

namespace Game.Asleep.Http;

/// <summary>The body of an answer: of a known length, in chunks, or up to the end of the connection.</summary>
internal static class HttpBody
{
    private const int PieceSize = 65536;

    public static void Read(ZSHClient client, Func<string, string> header, Action<byte[]> received)
    {
        string length = header("Content-Length");
        if (header("Transfer-Encoding") == "chunked")
            ReadChunks(client, received);
        else if (length == "" && header("Connection") == "close")
            ReadToEnd(client, received);
        else if (length == "")
            throw new InvalidDataException("Missing Content-Length header!");
        else if (!int.TryParse(length, CultureInfo.InvariantCulture, out int count))
            throw new InvalidDataException("Failed to read body, content length header is missing");
        else
            ReadExactly(client, count, received);
    }

    public static void Keep(MemoryStream body, ReadOnlySpan<byte> piece, long sizeLimit)
    {
        if (body.Length + piece.Length > sizeLimit)
            throw new InvalidDataException("The answer is too large.");
        body.Write(piece);
    }

    public static byte[] Unzip(MemoryStream body, long sizeLimit)
    {
        body.Position = 0;
        using var unzipped = new MemoryStream();
        using var gzip = new GZipStream(body, CompressionMode.Decompress, leaveOpen: true);
        byte[] buffer = new byte[PieceSize];
        while (gzip.Read(buffer) is > 0 and int read)
            Keep(unzipped, buffer.AsSpan(0, read), sizeLimit);
        return unzipped.ToArray();
    }

    private static void ReadChunks(ZSHClient client, Action<byte[]> received)
    {
        while (true)
        {
            string line = client.ReadLine();
            if (!int.TryParse(line, NumberStyles.HexNumber, CultureInfo.InvariantCulture, out int size) || size < 0)
                throw new InvalidDataException("Failed to decoded chunked response, line:" + line);
            ReadExactly(client, size, received);
            client.ReadLine();
            if (size == 0)
                return;
        }
    }

    private static void ReadExactly(ZSHClient client, int count, Action<byte[]> received)
    {
        byte[] buffer = new byte[Math.Clamp(count, 0, PieceSize)];
        while (count > 0)
        {
            int read = client.Read(buffer, 0, Math.Min(count, buffer.Length));
            if (read == 0)
                throw new EndOfStreamException("The connection ended within the body.");
            received(buffer[..read]);
            count -= read;
        }
    }

    private static void ReadToEnd(ZSHClient client, Action<byte[]> received)
    {
        byte[] buffer = new byte[PieceSize];
        while (client.Read(buffer, 0, buffer.Length) is > 0 and int read)
            received(buffer[..read]);
    }
}
