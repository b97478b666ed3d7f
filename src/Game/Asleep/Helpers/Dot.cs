using System.Globalization;
using Table = System.Collections.Generic.Dictionary<string, object?>;
using Values = System.Collections.Generic.List<object?>;

namespace Game.Asleep.Helpers;

/// <summary>Looks things up in a tree of JSON values by paths such as "items[2].name" or "items.2.name".</summary>
public static class Dot
{
    /// <summary>The value at a path. A step that means nothing to a list or a single value is passed over.</summary>
    public static object? Find(string name, object? obj)
    {
        foreach (string step in name == "" ? [] : name.Split('.'))
        {
            int open = step.IndexOf('[');
            int close = open < 0 ? -1 : step.IndexOf(']', open);
            obj = close < 0 ? Enter(obj, step) : Enter(obj, step[..open], step[(open + 1)..close]);
        }

        return obj;
    }

    public static Values? Array(string name, object? obj, Values? defaultValue = null) => Find(name, obj) as Values ?? defaultValue;

    public static Table? Object(string name, object? obj, Table? defaultValue = null) => Find(name, obj) as Table ?? defaultValue;

    public static string? String(string name, object? obj, string? defaultValue = null) =>
        Convert.ToString(Find(name, obj), CultureInfo.InvariantCulture) is { Length: > 0 } text ? text : defaultValue;

    public static int Integer(string name, object? obj, int defaultValue = 0) => Read(name, obj, defaultValue);

    public static uint UInteger(string name, object? obj, uint defaultValue = 0) => Read(name, obj, defaultValue);

    public static long Long(string name, object? obj, long defaultValue = 0) => Read(name, obj, defaultValue);

    public static float Single(string name, object? obj, float defaultValue = 0) => Read(name, obj, defaultValue);

    public static bool Bool(string name, object? obj, bool defaultValue = false) => Read(name, obj, defaultValue);

    /// <summary>
    /// Lays one table over another: tables in it are merged, anything else replaces what was there. What is new is shared,
    /// not copied.
    /// </summary>
    public static object? DeepCopy(object? source, object? dest)
    {
        if (source is not Table table)
            return source;
        if (dest is not Table target)
            throw new ArgumentException("A table can only be laid over a table.", nameof(dest));
        foreach ((string key, object? value) in table)
            target[key] = target.TryGetValue(key, out object? old) ? DeepCopy(value, old) : value;
        return target;
    }

    private static object? Enter(object? place, string key, string number)
    {
        if (!int.TryParse(number, NumberStyles.Integer, CultureInfo.InvariantCulture, out int index))
        {
            ZDebug.LogError("invalid index: {0}", number);
            return null;
        }

        if (key != "" && place is Table table)
            place = table.GetValueOrDefault(key);
        return index >= 0 && place is Values list ? list.ElementAtOrDefault(index) : place;
    }

    private static object? Enter(object? place, string step) => place switch
    {
        Table table when step != "" => table.GetValueOrDefault(step),
        Values list when uint.TryParse(step, CultureInfo.InvariantCulture, out uint index) && index < list.Count => list[(int)index],
        _ => place,
    };

    private static T Read<T>(string name, object? obj, T defaultValue) where T : IParsable<T> =>
        T.TryParse(String(name, obj), CultureInfo.InvariantCulture, out var value) ? value : defaultValue;
}
