using System.Collections.Concurrent;
using System.Globalization;

namespace LocalServer.Storage;

/// <summary>The names under which rows are stored. Whoever changes one leaves stored realms behind.</summary>
internal static class Owner
{
    /// <summary>What there is once: the seed, the accounts.</summary>
    public const string Server = "server";

    public const string Counters = "counters";
    public const string Agenda = "agenda";

    private const string Player = "player/";

    private static readonly ConcurrentDictionary<string, Type> Kinds = new();

    public static string OfPlayer(int uid) => FormattableString.Invariant($"{Player}{uid}");

    /// <summary>The uid from which the name was made; null for other owners.</summary>
    public static int? PlayerIn(string owner) =>
        owner.StartsWith(Player, StringComparison.Ordinal) ? int.Parse(owner.AsSpan(Player.Length), CultureInfo.InvariantCulture) : null;

    public static string OfAnswers(int uid) => FormattableString.Invariant($"answers/{uid}");

    public static string OfRecords<T>(int realm) => FormattableString.Invariant($"realm/{realm}/{KindOf<T>()}");

    /// <summary>A class is stored under its name, so two classes of one name would read each other's rows.</summary>
    public static string KindOf<T>()
    {
        var first = Kinds.GetOrAdd(typeof(T).Name, typeof(T));
        return first == typeof(T) ? first.Name : throw new InvalidOperationException($"{first} and {typeof(T)} would be stored under one name.");
    }
}
