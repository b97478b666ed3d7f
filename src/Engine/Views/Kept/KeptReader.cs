using System.Collections;
using System.Globalization;
using System.Numerics;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine.Views.Kept;

/// <summary>Makes a view of what <see cref="KeptWriter"/> wrote down.</summary>
internal sealed class KeptReader(KeptFile file, byte[] content)
{
    private readonly List<object> parts = [];
    private readonly List<Component> components = [];
    private readonly List<object> records = [];
    private int place;

    public ViewObject Read(Action<ViewObject>? built)
    {
        var root = ReadTree();
        built?.Invoke(root);
        foreach (var component in components)
        {
            component.On = ReadByte() != 0;
            ReadFields(component);
        }

        return root;
    }

    private ViewObject ReadTree()
    {
        var thing = new ViewObject(ReadName());
        parts.Add(thing);
        thing.Tag = ReadName();
        thing.Layer = Layers.Find(ReadName());
        thing.Active = ReadByte() != 0;
        thing.LocalPosition = Take<Vector3>();
        thing.LocalScale = Take<Vector3>();
        thing.LocalAngles = Take<Vector3>();
        for (int i = ReadWhole(); i > 0; i--)
        {
            var component = thing.Attach(ComponentKind.Of(file.Shape(ReadWhole()).Type).Make());
            parts.Add(component);
            components.Add(component);
        }

        for (int i = ReadWhole(); i > 0; i--)
            ReadTree().SetParent(thing);
        for (int i = ReadWhole(); i > 0; i--)
            thing.AddTemplate(ReadTree());
        return thing;
    }

    private void ReadFields(object target)
    {
        foreach (var field in file.Shape(ReadWhole()).Fields)
            field.SetValue(target, ReadValue());
    }

    private object? ReadValue() => (KeptKind)ReadByte() switch
    {
        KeptKind.Nothing => null,
        KeptKind.False => false,
        KeptKind.True => true,
        KeptKind.Whole => Take<int>(),
        KeptKind.Broken => Take<float>(),
        KeptKind.Text => ReadName(),
        KeptKind.Number => Convert.ChangeType(ReadName(), ReadType(), CultureInfo.InvariantCulture),
        KeptKind.Member => Enum.ToObject(ReadType(), Take<long>()),
        KeptKind.Vector2 => Take<Vector2>(),
        KeptKind.Vector3 => Take<Vector3>(),
        KeptKind.Color => new Color(Take<float>(), Take<float>(), Take<float>(), Take<float>()),
        KeptKind.Structure => ReadStructure(),
        KeptKind.List => ReadList(),
        KeptKind.Part => parts[ReadWhole()],
        KeptKind.OtherPart => ReadOtherPart(),
        KeptKind.Texture => Resources.Texture(ReadName()),
        KeptKind.Sound => Resources.Sound(ReadName()),
        KeptKind.Atlas => Pictures.FindAtlas(ReadName()),
        KeptKind.Material => Keep(Material.Find(ReadName())!),
        KeptKind.Record => ReadRecord(),
        KeptKind.KnownRecord => records[ReadWhole()],
        _ => throw new InvalidDataException(),
    };

    private object ReadStructure()
    {
        var shape = file.Shape(ReadWhole());
        object value = RuntimeHelpers.GetUninitializedObject(shape.Type);
        foreach (var field in shape.Fields)
            field.SetValue(value, ReadValue());
        return value;
    }

    private object ReadRecord()
    {
        var shape = file.Shape(ReadWhole());
        object record = Keep(RuntimeHelpers.GetUninitializedObject(shape.Type));
        foreach (var field in shape.Fields)
            field.SetValue(record, ReadValue());
        return record;
    }

    private IList ReadList()
    {
        var type = ReadType();
        int count = ReadWhole();
        var list = type.IsArray ? Array.CreateInstance(type.GetElementType()!, count) : (IList)Activator.CreateInstance(type)!;
        for (int i = 0; i < count; i++)
        {
            if (type.IsArray)
                list[i] = ReadValue();
            else
                list.Add(ReadValue());
        }

        return list;
    }

    private object ReadOtherPart()
    {
        string path = ReadName();
        var root = Resources.Template(path) ?? throw new InvalidDataException($"there is no view {path}");
        return KeptParts.At(root, ReadWhole());
    }

    private object Keep(object record)
    {
        records.Add(record);
        return record;
    }

    private Type ReadType() => file.Shape(ReadWhole()).Type;

    private string ReadName() => file.Name(ReadWhole());

    private byte ReadByte() => content[place++];

    private int ReadWhole()
    {
        int value = 0;
        for (int shift = 0; ; shift += 7)
        {
            byte next = content[place++];
            value |= (next & 127) << shift;
            if (next < 128)
                return value;
        }
    }

    private T Take<T>() where T : unmanaged
    {
        var value = MemoryMarshal.Read<T>(content.AsSpan(place));
        place += Unsafe.SizeOf<T>();
        return value;
    }
}
