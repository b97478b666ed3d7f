using System.Security.Cryptography;
using System.Text;

namespace Engine.Views.Kept;

/// <summary>
/// The file of kept views. It only grows: each view comes with the names and shapes that none before it needed, so a start that
/// breaks off in the middle costs no more than the last one. Whatever else is wrong with it, it begins anew.
/// </summary>
internal sealed class KeptFile : IDisposable
{
    /// <summary>Before each part stand its length and its hash.</summary>
    private const int HeadSize = sizeof(int) + SHA256.HashSizeInBytes;

    private readonly FileStream stream;
    private readonly string state;
    private readonly Dictionary<string, byte[]> views = new(StringComparer.OrdinalIgnoreCase);
    private readonly List<string> names = [];
    private readonly Dictionary<string, int> nameNumbers = new(StringComparer.Ordinal);
    private readonly List<KeptShape> shapes = [];
    private readonly Dictionary<string, int> shapeNumbers = new(StringComparer.Ordinal);
    private int writtenNames;
    private int writtenShapes;

    /// <summary>
    /// The disk has refused a part, or had no room to spare for it. What follows may need its names, so nothing more is written; the
    /// next start clears up.
    /// </summary>
    private bool isBehind;

    private KeptFile(FileStream stream, string state)
    {
        this.stream = stream;
        this.state = state;
    }

    /// <summary>Null when the file can't be used, as when another program has it.</summary>
    /// <param name="path">Where it stands.</param>
    /// <param name="state">Of all that the views depend on. A file of another state begins anew.</param>
    public static KeptFile? Open(string path, string state)
    {
        try
        {
            Directory.CreateDirectory(System.IO.Path.GetDirectoryName(path)!);
            // Without a buffer nothing is left over that closing would have to write.
            var stream = new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None, bufferSize: 0);
            var file = new KeptFile(stream, state);
            file.ReadOrBegin();
            return file;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"Views can't be kept: {exception.Message}");
            DiskTrouble.Tell(exception, DataFolder.Path);
            return null;
        }
    }

    public string Name(int number) => names[number];

    public KeptShape Shape(int number) => shapes[number];

    public int NumberOf(string name)
    {
        if (!nameNumbers.TryGetValue(name, out int number))
            AddName(name, number = names.Count);
        return number;
    }

    /// <summary>The number of the shape of a type and some of its fields.</summary>
    public int NumberOf(Type type, IReadOnlyList<System.Reflection.FieldInfo> fields)
    {
        var shape = KeptShape.Of(type, fields);
        if (shapeNumbers.TryGetValue(shape.Text, out int number))
            return number;
        shapes.Add(shape);
        shapeNumbers.Add(shape.Text, shapes.Count - 1);
        return shapes.Count - 1;
    }

    public byte[]? Find(string path) => views.GetValueOrDefault(path);

    public void Add(string path, byte[] content)
    {
        var entry = new MemoryStream();
        using var writer = new BinaryWriter(entry, Encoding.UTF8);
        writer.Write(path);
        writer.Write7BitEncodedInt(names.Count - writtenNames);
        for (; writtenNames < names.Count; writtenNames++)
            writer.Write(names[writtenNames]);
        writer.Write7BitEncodedInt(shapes.Count - writtenShapes);
        for (; writtenShapes < shapes.Count; writtenShapes++)
            writer.Write(shapes[writtenShapes].Text);
        writer.Write7BitEncodedInt(content.Length);
        writer.Write(content);
        writer.Flush();

        views[path] = content;
        Append(entry.GetBuffer().AsSpan(0, (int)entry.Length));
    }

    /// <summary>Forgets all views.</summary>
    public void Clear()
    {
        views.Clear();
        names.Clear();
        nameNumbers.Clear();
        shapes.Clear();
        shapeNumbers.Clear();
        writtenNames = writtenShapes = 0;
        isBehind = false;
        stream.SetLength(0);
        Append(Encoding.ASCII.GetBytes(state));
    }

    public void Dispose() => stream.Dispose();

    private void Append(ReadOnlySpan<byte> part)
    {
        isBehind |= !DiskRoom.HasSpare(System.IO.Path.GetDirectoryName(stream.Name)!);
        if (isBehind)
            return;
        try
        {
            stream.Write([.. BitConverter.GetBytes(part.Length), .. SHA256.HashData(part), .. part]);
        }
        catch (IOException exception)
        {
            isBehind = true;
            Log.Warning($"No more views are kept: {exception.Message}");
            DiskTrouble.Tell(exception, DataFolder.Path);
        }
    }

    private void ReadOrBegin()
    {
        try
        {
            ReadAll();
        }
        catch (Exception exception)
        {
            Log.Warning($"The kept views begin anew: {exception.Message}");
            Clear();
        }
    }

    private void ReadAll()
    {
        byte[] all = new byte[stream.Length];
        stream.ReadExactly(all);
        int place = 0;
        if (NextPart(all, ref place) is not { } first || Encoding.ASCII.GetString(first) != state)
        {
            Clear();
            return;
        }

        int end = place;
        for (; NextPart(all, ref place) is { } part; end = place)
            ReadView(part);
        writtenNames = names.Count;
        writtenShapes = shapes.Count;
        // What broke off is written over.
        stream.SetLength(end);
        stream.Position = end;
    }

    private void ReadView(ArraySegment<byte> part)
    {
        using var reader = new BinaryReader(new MemoryStream(part.Array!, part.Offset, part.Count), Encoding.UTF8);
        string path = reader.ReadString();
        for (int i = reader.Read7BitEncodedInt(); i > 0; i--)
            AddName(reader.ReadString(), names.Count);
        for (int i = reader.Read7BitEncodedInt(); i > 0; i--)
        {
            var shape = new KeptShape(reader.ReadString());
            shapeNumbers.Add(shape.Text, shapes.Count);
            shapes.Add(shape);
        }

        int length = reader.Read7BitEncodedInt();
        views[path] = reader.ReadBytes(length);
    }

    private void AddName(string name, int number)
    {
        names.Add(name);
        nameNumbers.Add(name, number);
    }

    private static ArraySegment<byte>? NextPart(byte[] all, ref int place)
    {
        if (place + HeadSize > all.Length)
            return null;
        int length = BitConverter.ToInt32(all, place);
        int start = place + HeadSize;
        if (length <= 0 || length > all.Length - start)
            return null;
        if (!SHA256.HashData(all.AsSpan(start, length)).AsSpan().SequenceEqual(all.AsSpan(place + sizeof(int), SHA256.HashSizeInBytes)))
            return null;
        place = start + length;
        return new ArraySegment<byte>(all, start, length);
    }
}
