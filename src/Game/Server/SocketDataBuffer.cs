using System.Text;

namespace Game.Server;

/// <summary>Puts a stream's bytes together into lines, which end with CR LF.</summary>
public sealed class SocketDataBuffer
{
    /// <summary>Whoever writes longer lines is no chat server.</summary>
    public const int LongestLine = 64 * 1024;

    private readonly MemoryStream line = new();
    private byte last;

    /// <summary>The line that this byte ends, or null.</summary>
    /// <exception cref="InvalidDataException">The line is too long.</exception>
    public string? AppendToBuffer(byte data)
    {
        bool isEnd = last == '\r' && data == '\n';
        last = data;
        line.WriteByte(data);
        if (!isEnd)
            return line.Length <= LongestLine ? null : throw new InvalidDataException("A line has no end.");
        string text = Encoding.UTF8.GetString(line.GetBuffer(), 0, (int)line.Length - 2);
        line.SetLength(0);
        return text;
    }
}
