using System.Buffers.Binary;

namespace LocalServer.Storage;

/// <summary>SQLite's log as it lies beside a database. Its format is part of SQLite's documentation.</summary>
internal static class WriteAheadLog
{
    private const int HeadSize = 32;
    private const int PageSizeAt = 8;
    private const int SmallestPage = 512;
    private const int SaltAt = 16;
    private const int SaltSize = 8;

    /// <summary>Before each page come its number and, further on, the log's salt.</summary>
    private const int FrameHeadSize = 24;

    private const int SaltInFrame = 8;

    /// <summary>In the first page, which each transaction changes: the places of "user_version" and "application_id".</summary>
    private const int CountAt = 60;

    private const int MarkAt = 68;

    /// <summary>The mark and count after each transaction.</summary>
    public static List<(int Mark, int Count)> States(string log)
    {
        var states = new List<(int Mark, int Count)>();
        using var file = File.OpenHandle(log);
        byte[] head = new byte[HeadSize];
        byte[] frame = new byte[FrameHeadSize + MarkAt + sizeof(int)];
        int read = RandomAccess.Read(file, head, 0), size = Number(head, PageSizeAt);
        if (read < HeadSize || size < SmallestPage)
            return states;

        for (long place = HeadSize; RandomAccess.Read(file, frame, place) == frame.Length; place += FrameHeadSize + size)
        {
            // The rest is left of an older log.
            if (!frame.AsSpan(SaltInFrame, SaltSize).SequenceEqual(head.AsSpan(SaltAt, SaltSize)))
                break;
            if (Number(frame, 0) == 1)
                states.Add((Number(frame, FrameHeadSize + MarkAt), Number(frame, FrameHeadSize + CountAt)));
        }

        return states;
    }

    private static int Number(byte[] bytes, int place) => BinaryPrimitives.ReadInt32BigEndian(bytes.AsSpan(place));
}
