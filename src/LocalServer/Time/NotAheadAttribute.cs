using System.Reflection;
using System.Text.Json.Serialization.Metadata;

namespace LocalServer.Time;

/// <summary>
/// Marks a stored time that lies in the past, or so many seconds ahead at most. It may still be found further ahead: the machine's
/// clock was wrong when it was stored, and has been put right. Then it counts as now, for what waits for it would wait until the
/// false date.
/// </summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class NotAheadAttribute(int by = 0) : Attribute
{
    /// <summary>The present second while a row is read.</summary>
    [ThreadStatic]
    private static long? now;

    /// <summary>The time is a day, counted from 1970.</summary>
    public bool IsDay { get; init; }

    /// <summary>Reads rows as they are to be understood at this second.</summary>
    internal static T At<T>(long second, Func<T> read)
    {
        now = second;
        try
        {
            return read();
        }
        finally
        {
            now = null;
        }
    }

    /// <summary>Lets the serializer heed the marks of a type.</summary>
    internal static void Heed(JsonTypeInfo type)
    {
        foreach (var property in type.Properties)
        {
            if (property.Set is { } set && property.AttributeProvider?.GetCustomAttributes(typeof(NotAheadAttribute), inherit: true) is [NotAheadAttribute mark])
                property.Set = (target, value) => set(target, value is long time ? mark.Correct(time) : value);
        }
    }

    private long Correct(long time)
    {
        long present = now is not { } second ? long.MaxValue : IsDay ? second / Calendar.Day : second;
        return time > present && time - present > by ? present : time;
    }
}
