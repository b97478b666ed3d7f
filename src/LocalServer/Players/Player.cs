namespace LocalServer.Players;

/// <summary>
/// All that the server knows of one player. Each subsystem keeps its own section, a plain class with properties; what an
/// action changed there is kept when it ends well and forgotten when it refuses.
/// </summary>
public sealed class Player
{
    public const int SecondsPerDay = 86_400;

    private readonly Lock held = new();
    private readonly SectionStore sections;

    internal Player(GameServer server, int uid, SectionStore sections)
    {
        Server = server;
        Uid = uid;
        this.sections = sections;
        Random = new Random(unchecked(server.Options.Seed * 397) ^ uid);
    }

    public GameServer Server { get; }

    public World.World World => Server.World;

    public int Uid { get; }

    /// <summary>Unix seconds, the unit of most times on the wire.</summary>
    public long Now => Server.Now.ToUnixTimeSeconds();

    /// <summary>The day, counted from 1970. Whatever there is once a day begins anew with it.</summary>
    public long Today => Now / SecondsPerDay;

    /// <summary>Decides this player's luck; the same seed gives the same luck.</summary>
    public Random Random { get; }

    /// <summary>The answers to the last requests that changed something, for a client that asks again.</summary>
    internal AnswerMemory Answers { get; } = new();

    /// <summary>
    /// The player's part of this class, new when there is none yet: its starting values are a new player's. Ask anew in
    /// each action and keep no reference.
    /// </summary>
    public T Section<T>() where T : class, new() => sections.Get<T>();

    public bool Has(Goods goods) => Keeper(goods.Type).Count(this, goods.Id) >= goods.Count;

    /// <summary>Takes the whole price, or refuses and takes nothing.</summary>
    public void Pay(params ReadOnlySpan<Goods> price)
    {
        foreach (var goods in price)
        {
            ArgumentOutOfRangeException.ThrowIfNegative(goods.Count);
            Refusal.Unless(Has(goods), Lack(goods));
            Keeper(goods.Type).Take(this, goods);
            this.TellSpent(goods);
        }
    }

    /// <summary>The only way in. Nothing is dropped: what finds no room goes to the vault.</summary>
    public void Give(params ReadOnlySpan<Goods> rewards)
    {
        foreach (var goods in rewards)
        {
            ArgumentOutOfRangeException.ThrowIfNegative(goods.Count);
            Keeper(goods.Type).Add(this, goods);
            this.TellGained(goods);
        }
    }

    /// <summary>The record of this player as every client reads it.</summary>
    public JsonObject Info() => Fill(SharedRecord.PlayerInfo, []);

    /// <summary>Lets all subsystems add to a record that they share.</summary>
    public JsonObject Fill(string sharedRecord, JsonObject record)
    {
        ActionTable.Shared.Fill(sharedRecord, this, record);
        return record;
    }

    internal void Hold() => held.Enter();

    /// <summary>The names of the sections that changed since the player was entered.</summary>
    internal IReadOnlyCollection<string> Commit() => sections.Commit();

    internal SectionStore CopySections() => new(sections.Saved, keep: _ => { });

    internal void Leave()
    {
        sections.Release();
        held.Exit();
    }

    /// <summary>Back to a player who has just come, keeping only who may sign in as them, and the sections named.</summary>
    internal void StartOver(params string[] kept) => sections.Clear(except: [nameof(SignInState), .. kept]);

    private IGoodsKeeper Keeper(GoodsType type) => type switch
    {
        GoodsType.Item => Section<Backpack>(),
        GoodsType.Card => Section<CardCollection>(),
        GoodsType.Value => Section<Purse>(),
        GoodsType.Equipment => Section<Inventory.Armoury>(),
        _ => throw new NotSupportedException($"Nobody keeps goods of type {type}."),
    };

    private static int Lack(Goods goods) => (goods.Type, (PlayerValue)goods.Id) switch
    {
        (GoodsType.Value, PlayerValue.Gems or PlayerValue.RealmGems) => ErrorCode.NotEnoughGems,
        (GoodsType.Value, PlayerValue.Gold) => ErrorCode.NotEnoughGold,
        (GoodsType.Value, _) => ErrorCode.NotEnoughPoints,
        _ => ErrorCode.NotEnoughItems,
    };
}
