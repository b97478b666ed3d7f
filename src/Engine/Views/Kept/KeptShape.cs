using System.Reflection;

namespace Engine.Views.Kept;

/// <summary>A class or structure and those of its fields that a kept view sets; the text names them.</summary>
internal sealed class KeptShape(string text)
{
    private const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
    private const char Separator = '|';

    private Type? type;
    private FieldInfo[]? fields;

    public string Text => text;

    public Type Type => type ??= Type.GetType(text.Split(Separator)[0], throwOnError: true)!;

    public FieldInfo[] Fields => fields ??= FindFields();

    public static KeptShape Of(Type type, IReadOnlyList<FieldInfo> fields)
    {
        var parts = new List<string> { type.AssemblyQualifiedName! };
        foreach (var field in fields)
            parts.Add($"{field.Name}{Separator}{Depth(type, field.DeclaringType!)}");
        return new KeptShape(string.Join(Separator, parts)) { type = type, fields = [.. fields] };
    }

    // Base classes may have fields of the same name.
    private static int Depth(Type type, Type declaring)
    {
        int depth = 0;
        for (var part = type; part != declaring; part = part.BaseType!)
            depth++;
        return depth;
    }

    private FieldInfo[] FindFields()
    {
        string[] parts = text.Split(Separator);
        var found = new FieldInfo[(parts.Length - 1) / 2];
        for (int i = 0; i < found.Length; i++)
        {
            var declaring = Type;
            for (int depth = int.Parse(parts[(i * 2) + 2], System.Globalization.CultureInfo.InvariantCulture); depth > 0; depth--)
                declaring = declaring.BaseType!;
            found[i] = declaring.GetField(parts[(i * 2) + 1], Own) ?? throw new MissingFieldException(declaring.Name, parts[(i * 2) + 1]);
        }

        return found;
    }
}
