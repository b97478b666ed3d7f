using System.Collections.Immutable;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace LocalServer.Players;

/// <summary>
/// A player's sections as JSON, and those that the running action has opened as objects. Nothing of an action stays unless
/// it is committed.
/// </summary>
internal sealed class SectionStore(ImmutableSortedDictionary<string, byte[]> saved, Action<ImmutableSortedDictionary<string, byte[]>> keep)
{
    private static readonly JsonSerializerOptions Options = new() { Converters = { new JsonStringEnumConverter() } };

    private readonly Dictionary<string, object> open = [];
    private readonly Dictionary<string, byte[]> begun = [];

    /// <summary>What the running action builds on: all that is saved, or less when it starts the player over.</summary>
    private ImmutableSortedDictionary<string, byte[]> basis = saved;

    public ImmutableSortedDictionary<string, byte[]> Saved { get; private set; } = saved;

    public static ImmutableSortedDictionary<string, byte[]> Empty { get; } = ImmutableSortedDictionary.Create<string, byte[]>(StringComparer.Ordinal);

    public T Get<T>() where T : class, new()
    {
        string name = typeof(T).Name;
        if (!open.TryGetValue(name, out object? section))
        {
            section = basis.TryGetValue(name, out byte[]? json) ? JsonSerializer.Deserialize<T>(json, Options)! : Begin<T>(name);
            open.Add(name, section);
        }

        return section as T ?? throw new InvalidOperationException($"Two kinds of section are called {name}.");
    }

    /// <summary>Keeps what is new and names the sections in which something happened.</summary>
    public IReadOnlyCollection<string> Commit()
    {
        var changed = new List<string>();
        var next = basis;
        foreach (var (name, section) in open)
        {
            byte[] json = JsonSerializer.SerializeToUtf8Bytes(section, section.GetType(), Options);
            if (basis.TryGetValue(name, out byte[]? before) && json.AsSpan().SequenceEqual(before))
                continue;
            next = next.SetItem(name, json);
            if (!begun.TryGetValue(name, out byte[]? start) || !json.AsSpan().SequenceEqual(start))
                changed.Add(name);
        }

        if (next != Saved)
        {
            Saved = basis = next;
            keep(next);
        }

        return changed;
    }

    public void Release()
    {
        open.Clear();
        begun.Clear();
        basis = Saved;
    }

    /// <summary>Begins anew with these sections only. It is undone like everything else unless it is committed.</summary>
    public void Clear(string[] except)
    {
        Release();
        basis = basis.RemoveRange(basis.Keys.Where(name => !except.Contains(name)));
    }

    public static byte[] ToFile(ImmutableSortedDictionary<string, byte[]> sections)
    {
        using var stream = new MemoryStream();
        using (var writer = new Utf8JsonWriter(stream))
        {
            writer.WriteStartObject();
            foreach (var (name, json) in sections)
            {
                writer.WritePropertyName(name);
                writer.WriteRawValue(json, skipInputValidation: true);
            }

            writer.WriteEndObject();
        }

        return stream.ToArray();
    }

    public static ImmutableSortedDictionary<string, byte[]> FromFile(byte[] file)
    {
        using var document = JsonDocument.Parse(file);
        return Empty.AddRange(document.RootElement.EnumerateObject()
            .Select(p => KeyValuePair.Create(p.Name, JsonSerializer.SerializeToUtf8Bytes(p.Value))));
    }

    private T Begin<T>(string name) where T : class, new()
    {
        var section = new T();
        begun.Add(name, JsonSerializer.SerializeToUtf8Bytes(section, Options));
        return section;
    }
}
