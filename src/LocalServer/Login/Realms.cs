namespace LocalServer.Login;

public enum RealmStatus
{
    Closed = 0,
    Maintenance = 1,
    Open = 2,

    /// <summary>No new players; those who are there may come back.</summary>
    Full = 3,
}

public sealed class Realm(int id, string language)
{
    public int Id { get; } = id;

    public string Language { get; } = language;

    public RealmStatus Status { get; set; } = RealmStatus.Open;

    /// <summary>The realm that takes in this one's players; 0 while it stays.</summary>
    public int MergesInto { get; set; }
}

/// <summary>The realms of this server.</summary>
public sealed class Realms
{
    public IReadOnlyList<Realm> All { get; } =
    [
        new(1, "en"), new(2, "en"), new(3, "de"), new(4, "de"), new(5, "en") { Status = RealmStatus.Full },
        new(6, "de"), new(7, "en") { Status = RealmStatus.Maintenance }, new(8, "de") { Status = RealmStatus.Full },
        new(9, "en"), new(10, "en"),
    ];

    /// <summary>The first realm with room where people speak this language, or else the first of all.</summary>
    public Realm ForNewcomers(string language) =>
        All.FirstOrDefault(realm => realm.Language == language && realm is { Status: RealmStatus.Open, MergesInto: 0 }) ?? All[0];

    public Realm this[int id] => All.FirstOrDefault(r => r.Id == id) ?? throw new Refusal(ErrorCode.NotThere);
}
