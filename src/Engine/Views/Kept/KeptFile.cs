using System.Text;

namespace Engine.Views.Kept;

/// <summary>
/// The file of kept views. It only grows: each view comes with the names and shapes that none before it needed, so a start that
/// breaks off in the middle costs no more than the last one.
/// </summary>
internal sealed class KeptFile : IDisposable
{
    private readonly FileStream stream;
    private readonly string state;
    private readonly Dictionary<string, byte[]> views = new(StringComparer.OrdinalIgnoreCase);
    private readonly List<string> names = [];
    private readonly Dictionary<string, int> nameNumbers = new(StringComparer.Ordinal);
    private readonly List<KeptShape> shapes = [];
    private readonly Dictionary<string, int> shapeNumbers = new(StringComparer.Ordinal);
    private int writtenNames;
    private int writtenShapes;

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
            var file = new KeptFile(new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None), state);
            file.ReadAll();
            return file;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"Views can't be kept: {exception.Message}");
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
        try
        {
            stream.Write(BitConverter.GetBytes((int)entry.Length));
            stream.Write(entry.GetBuffer().AsSpan(0, (int)entry.Length));
            stream.Flush();
        }
        catch (IOException exception)
        {
            Log.Warning($"The view {path} can't be kept: {exception.Message}");
        }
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
        stream.SetLength(0);
        stream.Write(BitConverter.GetBytes(state.Length));
        stream.Write(Encoding.ASCII.GetBytes(state));
        stream.Flush();
    }

    public void Dispose() => stream.Dispose();

    private void ReadAll()
    {
        var all = new byte[stream.Length];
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
        if (place + sizeof(int) > all.Length)
            return null;
        int length = BitConverter.ToInt32(all, place);
        int start = place + sizeof(int);
        if (length <= 0 || length > all.Length - start)
            return null;
        place = start + length;
        return new ArraySegment<byte>(all, start, length);
    }
}
