using System.Collections;
using System.Globalization;
using System.Numerics;
using System.Reflection;

namespace Engine.Views;

/// <summary>Makes values of the texts in view files.</summary>
internal static class ViewValues
{
    private static readonly Dictionary<Type, Func<string, object?>> Readers = new()
    {
        [typeof(string)] = static text => text.Replace("\\n", "\n"),
        [typeof(bool)] = static text => text.ToLowerInvariant() switch { "true" or "yes" => true, "false" or "no" => false, _ => null },
        [typeof(Color)] = static text => Looks.TryGetColor(text, out var color) || Color.TryParse(text, out color) ? color : null,
        [typeof(Vector2)] = static text => Numbers(text) switch { [var x] => new Vector2(x), [var x, var y] => new Vector2(x, y), _ => null },
        [typeof(Vector3)] = static text => Numbers(text) switch
        {
            [var x, var y] => new Vector3(x, y, 0),
            [var x, var y, var z] => new Vector3(x, y, z),
            _ => null,
        },
        [typeof(Texture)] = Resources.Texture,
        [typeof(SoundClip)] = Resources.Sound,
        [typeof(Atlas)] = Pictures.FindAtlas,
        [typeof(Material)] = Material.Find,
    };

    /// <summary>The value of a type, or null when the text is none.</summary>
    /// <param name="type">What the text should be.</param>
    /// <param name="text">The text.</param>
    /// <param name="assets">Is asked first for what the file has of its own.</param>
    public static object? Read(Type type, string text, Func<Type, string, object?>? assets = null)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (assets?.Invoke(type, text) is { } own)
            return own;
        if (Readers.TryGetValue(type, out var reader))
            return reader(text);
        if (type.IsEnum)
            return Enum.TryParse(type, text, true, out object? value) && !int.TryParse(text, out _) ? value : null;
        if (typeof(IConvertible).IsAssignableFrom(type))
            return ReadNumber(type, text);
        if (type.IsArray || typeof(IList).IsAssignableFrom(type))
            return ReadList(type, text, assets);
        return type.IsValueType ? ReadNumbers(type, text) : ReadByItself(type, text);
    }

    /// <summary>The items of a list: separated by commas, or by "|" where the texts have commas themselves.</summary>
    public static string[] Items(string text) =>
        text.Split(text.Contains('|') ? '|' : ',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);

    public static float[] Numbers(string text)
    {
        string[] parts = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        float[] numbers = new float[parts.Length];
        for (int i = 0; i < parts.Length; i++)
        {
            if (!float.TryParse(parts[i], NumberStyles.Float, CultureInfo.InvariantCulture, out numbers[i]))
                return [];
        }

        return numbers;
    }

    private static object? ReadNumber(Type type, string text)
    {
        try
        {
            return Convert.ChangeType(text, type, CultureInfo.InvariantCulture);
        }
        catch (Exception exception) when (exception is FormatException or OverflowException or InvalidCastException)
        {
            return null;
        }
    }

    private static IList? ReadList(Type type, string text, Func<Type, string, object?>? assets)
    {
        var itemType = type.IsArray ? type.GetElementType() : type.IsGenericType ? type.GetGenericArguments()[0] : null;
        if (itemType == null)
            return null;
        string[] items = Items(text);
        var list = type.IsArray ? Array.CreateInstance(itemType, items.Length) : (IList)Activator.CreateInstance(type)!;
        for (int i = 0; i < items.Length; i++)
        {
            if (Read(itemType, items[i], assets) is not { } item)
                return null;
            if (type.IsArray)
                list[i] = item;
            else
                list.Add(item);
        }

        return list;
    }

    // Boxes, edges and the like are made of numbers alone.
    private static object? ReadNumbers(Type type, string text)
    {
        float[] numbers = Numbers(text);
        foreach (var maker in type.GetConstructors())
        {
            var parameters = maker.GetParameters();
            if (parameters.Length == numbers.Length && Array.TrueForAll(parameters, p => p.ParameterType == typeof(float)))
                return maker.Invoke(numbers.Cast<object>().ToArray());
        }

        return null;
    }

    private static object? ReadByItself(Type type, string text)
    {
        var reader = type.GetMethod("TryParse", BindingFlags.Static | BindingFlags.Public, [typeof(string), type.MakeByRefType()]);
        object?[] arguments = [text, null];
        return reader?.Invoke(null, arguments) is true ? arguments[1] : null;
    }
}
