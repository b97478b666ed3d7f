using System.Collections;
using System.Globalization;
using System.Numerics;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text;

namespace Engine.Views.Kept;

/// <summary>
/// Writes down a template: first the tree, then the settings of its components, which are what a copy takes over. Settings that
/// a new component has by itself are left out.
/// </summary>
/// <param name="file">Gives names and shapes their numbers.</param>
/// <param name="pathOf">The view file behind the root of another template.</param>
internal sealed class KeptWriter(KeptFile file, Func<ViewObject, string?> pathOf)
{
    private static readonly Dictionary<Type, object> FreshOnes = [];

    private readonly MemoryStream content = new();
    private readonly Dictionary<object, int> parts = new(ReferenceEqualityComparer.Instance);
    private readonly Dictionary<object, int> records = new(ReferenceEqualityComparer.Instance);
    private readonly List<Component> components = [];
    private BinaryWriter writer = null!;

    /// <summary>Null when the view has something that can't be kept. It is made of its file again then.</summary>
    public byte[]? Write(ViewObject root)
    {
        using (writer = new BinaryWriter(content, Encoding.UTF8))
        {
            try
            {
                WriteTree(root);
                foreach (var component in components)
                {
                    writer.Write(component.On);
                    WriteFields(component, component.Kind.Settings);
                }

                writer.Flush();
                return content.ToArray();
            }
            catch (NotSupportedException exception)
            {
                Log.Info($"The view {root.Name} can't be kept: {exception.Message}");
                return null;
            }
        }
    }

    private void WriteTree(ViewObject thing)
    {
        parts.Add(thing, parts.Count);
        WriteName(thing.Name);
        WriteName(thing.Tag);
        WriteName(Layers.NameOf(thing.Layer));
        writer.Write(thing.Active);
        Write(thing.LocalPosition);
        Write(thing.LocalScale);
        Write(thing.LocalAngles);
        writer.Write7BitEncodedInt(thing.Components.Count);
        foreach (var component in thing.Components)
        {
            parts.Add(component, parts.Count);
            components.Add(component);
            writer.Write7BitEncodedInt(file.NumberOf(component.GetType(), []));
        }

        writer.Write7BitEncodedInt(thing.Children.Count);
        foreach (var child in thing.Children.Span)
            WriteTree(child);
        writer.Write7BitEncodedInt(thing.Templates.Count);
        foreach (var template in thing.Templates)
            WriteTree(template);
    }

    private void WriteFields(object target, IEnumerable<FieldInfo> fields)
    {
        var type = target.GetType();
        if (!FreshOnes.TryGetValue(type, out object? fresh))
            FreshOnes.Add(type, fresh = target is Component component ? component.Kind.Make() : RuntimeHelpers.GetUninitializedObject(type));
        var set = fields.Where(field => field.GetValue(target) is { } value && !IsSame(value, field.GetValue(fresh))).ToList();
        writer.Write7BitEncodedInt(file.NumberOf(type, set));
        foreach (var field in set)
            WriteValue(field.GetValue(target));
    }

    private static bool IsSame(object value, object? usual) => value switch
    {
        string or ValueType => value.Equals(usual),
        ICollection { Count: 0 } => usual is ICollection { Count: 0 } && usual.GetType() == value.GetType(),
        _ => false,
    };

    private void WriteValue(object? value)
    {
        switch (value)
        {
            case null: Write(KeptKind.Nothing); break;
            case false: Write(KeptKind.False); break;
            case true: Write(KeptKind.True); break;
            case int number: Write(KeptKind.Whole); writer.Write(number); break;
            case float number: Write(KeptKind.Broken); writer.Write(number); break;
            case string text: Write(KeptKind.Text); WriteName(text); break;
            case Vector2 vector: Write(KeptKind.Vector2); writer.Write(vector.X); writer.Write(vector.Y); break;
            case Vector3 vector: Write(KeptKind.Vector3); Write(vector); break;
            case Color color: Write(KeptKind.Color); Write(color); break;
            case Enum member:
                Write(KeptKind.Member);
                WriteType(member.GetType());
                writer.Write(Convert.ToInt64(member, CultureInfo.InvariantCulture));
                break;
            case IConvertible number when value.GetType().IsPrimitive:
                Write(KeptKind.Number);
                WriteName(number.ToString(CultureInfo.InvariantCulture));
                WriteType(value.GetType());
                break;
            case ViewObject or Component: WritePart(value); break;
            case Texture texture when Resources.Texture(texture.Name) == texture: Write(KeptKind.Texture); WriteName(texture.Name); break;
            case SoundClip sound when Resources.Sound(sound.Name) == sound: Write(KeptKind.Sound); WriteName(sound.Name); break;
            case Atlas atlas when Pictures.FindAtlas(atlas.Name) == atlas: Write(KeptKind.Atlas); WriteName(atlas.Name); break;
            case ValueType: Write(KeptKind.Structure); WriteFields(value, FieldsOf(value.GetType())); break;
            case Array { Rank: 1 } array: WriteList(array); break;
            case IList { IsFixedSize: false } list when value.GetType().IsGenericType: WriteList(list); break;
            default: WriteRecord(value); break;
        }
    }

    private void WritePart(object part)
    {
        if (parts.TryGetValue(part, out int number))
        {
            Write(KeptKind.Part);
            writer.Write7BitEncodedInt(number);
            return;
        }

        var root = part as ViewObject ?? ((Component)part).Object;
        while (root.Parent != null)
            root = root.Parent;
        if (pathOf(root) is not { } path)
            throw new NotSupportedException($"{part} belongs to no view file");
        Write(KeptKind.OtherPart);
        WriteName(path);
        writer.Write7BitEncodedInt(KeptParts.IndexOf(root, part));
    }

    private void WriteList(IList list)
    {
        Write(KeptKind.List);
        WriteType(list.GetType());
        writer.Write7BitEncodedInt(list.Count);
        foreach (object? item in list)
            WriteValue(item);
    }

    /// <summary>Plain data such as a clip; copies share it.</summary>
    private void WriteRecord(object record)
    {
        if (records.TryGetValue(record, out int number))
        {
            Write(KeptKind.KnownRecord);
            writer.Write7BitEncodedInt(number);
            return;
        }

        records.Add(record, records.Count);
        var type = record.GetType();
        if (record is Material material)
        {
            Write(KeptKind.Material);
            WriteName(material.Shader);
            return;
        }

        if (record is Delegate || type.Assembly == typeof(object).Assembly)
            throw new NotSupportedException($"it has a {type}");
        Write(KeptKind.Record);
        WriteFields(record, FieldsOf(type));
    }

    private static IEnumerable<FieldInfo> FieldsOf(Type? type)
    {
        for (; type != null && type != typeof(object) && type != typeof(ValueType); type = type.BaseType)
        {
            foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                yield return field;
        }
    }

    private void Write(KeptKind kind) => writer.Write((byte)kind);

    private void WriteType(Type type) => writer.Write7BitEncodedInt(file.NumberOf(type, []));

    private void WriteName(string name) => writer.Write7BitEncodedInt(file.NumberOf(name));

    private void Write(Vector3 vector)
    {
        writer.Write(vector.X);
        writer.Write(vector.Y);
        writer.Write(vector.Z);
    }

    private void Write(Color color)
    {
        writer.Write(color.R);
        writer.Write(color.G);
        writer.Write(color.B);
        writer.Write(color.A);
    }
}
