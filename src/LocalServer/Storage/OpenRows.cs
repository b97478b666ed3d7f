using System.Collections.Immutable;
using System.Diagnostics;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace LocalServer.Storage;

/// <summary>One owner's rows as a transaction sees them: stored JSON, and objects for the rows that it has opened.</summary>
/// <param name="owner">Whose they are.</param>
/// <param name="stored">By name.</param>
internal sealed class OpenRows(string owner, ImmutableDictionary<string, byte[]> stored)
{
    private static readonly JsonSerializerOptions Options = new() { Converters = { new JsonStringEnumConverter() } };

    /// <summary>Each with the JSON that needs no storing: what is stored, or what a row begins with.</summary>
    private readonly Dictionary<string, (object Value, byte[] Before)> open = [];
    private readonly HashSet<string> removed = [];

    public IEnumerable<string> Names => stored.Keys.Union(open.Keys).Where(Has);

    public static T Read<T>(byte[] json) => JsonSerializer.Deserialize<T>(json, Options)!;

    public static byte[] Write(object value) => JsonSerializer.SerializeToUtf8Bytes(value, value.GetType(), Options);

    /// <summary>A row that was begun and left as it began isn't there.</summary>
    public bool Has(string name) => IsStored(name) || (open.ContainsKey(name) && Changed(name) != null);

    public T Get<T>(string name, Func<T> begin) where T : class
    {
        if (open.TryGetValue(name, out var row))
            return (T)row.Value;
        if (!IsStored(name))
        {
            var begun = begin();
            open.Add(name, (begun, Write(begun)));
            return begun;
        }

        var value = Read<T>(stored[name]);
        open.Add(name, (value, stored[name]));
        return value;
    }

    public T? Find<T>(string name) where T : class => Has(name) ? Get<T>(name, () => throw new UnreachableException()) : null;

    /// <summary>For whoever knows the class only by its name.</summary>
    public object? Find(string name, Type type) =>
        open.TryGetValue(name, out var row) ? row.Value : IsStored(name) ? JsonSerializer.Deserialize(stored[name], type, Options) : null;

    public IEnumerable<T> Opened<T>() => open.Values.Select(row => row.Value).OfType<T>();

    public void Set(string name, object value) => open[name] = (value, []);

    public void Remove(string name)
    {
        open.Remove(name);
        if (stored.ContainsKey(name))
            removed.Add(name);
    }

    public void Clear(string[] except)
    {
        foreach (string name in stored.Keys.Union(open.Keys).Except(except).ToList())
            Remove(name);
    }

    public IEnumerable<Row> Changes()
    {
        foreach (string name in open.Keys.Union(removed))
        {
            byte[]? json = open.ContainsKey(name) ? Changed(name) : null;
            if (json != null || removed.Contains(name))
                yield return new Row(owner, name, json);
        }
    }

    private bool IsStored(string name) => stored.ContainsKey(name) && !removed.Contains(name);

    private byte[]? Changed(string name)
    {
        var (value, before) = open[name];
        byte[] json = Write(value);
        return json.AsSpan().SequenceEqual(before) ? null : json;
    }
}
