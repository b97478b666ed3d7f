using System.Globalization;
using System.Text.Json.Serialization;

namespace LocalServer.Time;

/// <summary>Something that will happen.</summary>
/// <param name="At">Unix seconds.</param>
/// <param name="Key">The id of the record or player that it is about.</param>
/// <param name="Order">Of two entries for the same second, the one planned first runs first.</param>
public sealed record AgendaEntry(long At, string Kind, int Realm, string Key, long Order)
{
    /// <summary>The key of an entry that was planned with a number.</summary>
    [JsonIgnore]
    public int Id => int.Parse(Key, CultureInfo.InvariantCulture);

    internal string Name => NameOf(Kind, Realm, Key);

    internal static string NameOf(string kind, int realm, string key) => $"{kind}/{Turn.Key(realm)}/{key}";
}
