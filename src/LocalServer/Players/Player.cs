using LocalServer.Storage;
using LocalServer.World;

namespace LocalServer.Players;

/// <summary>
/// All that the server knows of one player. Each subsystem keeps its own section, a plain class with properties; what an
/// action changed there is kept when it ends well and forgotten when it refuses.
/// </summary>
public sealed class Player
{
    public const int SecondsPerDay = Calendar.Day;

    private const int FirstRealUid = 100_000;

    private static readonly Action<Player>[] Farewells = [.. Marked.Methods<OnLeavingAttribute, Action<Player>>().Select(farewell => farewell.Run)];

    private readonly OpenRows sections;

    internal Player(Transaction transaction, int uid, OpenRows sections)
    {
        Turn = new OwnTurn(transaction, this);
        Uid = uid;
        this.sections = sections;
    }

    /// <summary>The way to other players, and to the records and the agenda of this player's realm.</summary>
    public Turn Turn { get; }

    /// <summary>In which the player's client shows its texts; English while none is asking.</summary>
    public string Language { get; internal set; } = TextBook.English;

    public GameServer Server => Turn.Server;

    public World.World World => Server.World;

    public int Uid { get; }

    public bool IsInhabitant => !IsReal(Uid);

    /// <summary>Unix seconds, the unit of most times on the wire.</summary>
    public long Now => Turn.Now;

    /// <summary>The day, counted from 1970. Whatever there is once a day begins anew with it.</summary>
    public long Today => Turn.Today;

    /// <summary>Decides this player's luck; the same seed and the same requests give the same luck.</summary>
    public Random Random => Turn.Transaction.LuckOf(Owner.OfPlayer(Uid));

    /// <summary>Whether somebody plays, and isn't an inhabitant.</summary>
    public static bool IsReal(int uid) => uid >= FirstRealUid;

    /// <summary>
    /// The player's part of this class, new when there is none yet: its starting values are a new player's. Ask anew in
    /// each action and keep no reference.
    /// </summary>
    public T Section<T>() where T : class, new()
    {
        string name = Owner.KindOf<T>();
        var section = sections.Get(name, Begin);
        if (section is not ExpiringSection expiring || expiring.Until > Now)
            return section;
        if (expiring.Until == 0)
        {
            expiring.Begin(Now);
            return section;
        }

        End(expiring);
        return sections.Get(name, Begin);

        T Begin()
        {
            var begun = new T();
            (begun as ExpiringSection)?.Begin(Now);
            return begun;
        }
    }

    /// <summary>Whether this is the first time today.</summary>
    public bool IsFirstToday(string what) => Section<Today>() is var today && today[what] == 0 && today.Count(what) == 1;

    public bool Has(Goods goods) => Keeper(goods.Type).Count(this, goods.Id) >= goods.Count;

    /// <summary>Takes the whole price, or refuses and takes nothing.</summary>
    public void Pay(params ReadOnlySpan<Goods> price) => CountSpent(PutIn(price));

    /// <summary>
    /// Takes a stake as <see cref="Pay"/> does, and returns it as it was: realm gems come back as such. It counts as spent only once it is.
    /// </summary>
    public Goods[] PutIn(params ReadOnlySpan<Goods> stake)
    {
        var taken = new List<Goods>();
        foreach (var goods in stake)
        {
            ArgumentOutOfRangeException.ThrowIfNegative(goods.Count);
            if (!Has(goods))
                throw Lack(goods);
            int realmGems =
                goods is { Type: GoodsType.Value, Id: (int)PlayerValue.Gems } ? Math.Min(Section<Purse>()[PlayerValue.RealmGems], goods.Count) : 0;
            Keeper(goods.Type).Take(this, goods);
            taken.AddRange([goods with { Count = goods.Count - realmGems }, Goods.Of(PlayerValue.RealmGems, realmGems)]);
        }

        return Goods.Sum(taken);
    }

    /// <summary>A stake is spent for good.</summary>
    public void CountSpent(IEnumerable<Goods> stake)
    {
        foreach (var goods in stake)
            this.TellSpent(goods);
    }

    /// <summary>The only way in. Nothing is dropped: cards and equipment without room go to the vault.</summary>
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

    /// <summary>Ends a section whose time is over, though nobody asks for it.</summary>
    internal void EndIfOver(Type section)
    {
        if (sections.Find(section.Name, section) is not ExpiringSection expiring || expiring.Until > Now)
            return;
        if (expiring.Until == 0)
            expiring.Until = Now;
        End(expiring);
    }

    internal void PlanEnds()
    {
        foreach (var expiring in sections.Opened<ExpiringSection>().ToList())
            expiring.PlanEnd(this);
    }

    /// <summary>
    /// Takes all gems from a player who is given up, even those that lie in an event or wait in the mail. It comes after
    /// <see cref="LeaveRealm"/>, which brings back what they have put in there.
    /// </summary>
    internal Goods[] TakeGems()
    {
        foreach (var (name, type) in ExpiringSection.Kinds)
        {
            if (sections.Find(name, type) is not ExpiringSection section)
                continue;
            sections.Remove(name);
            section.BreakOff(this);
        }

        var gems = Section<Social.Post.Mailbox>().TakeGems();
        foreach (var value in new[] { PlayerValue.Gems, PlayerValue.RealmGems })
        {
            Section<Purse>().Amounts.Remove(value, out int count);
            gems.Add(Goods.Of(value, count));
        }

        return Goods.Sum(gems);
    }

    /// <summary>Takes the player out of the records of their realm.</summary>
    internal void LeaveRealm()
    {
        foreach (var farewell in Farewells)
            farewell(this);
    }

    /// <summary>Puts the player into a realm. If somebody there has their name, it gets a number, for letters and invitations go by names.</summary>
    internal void EnterRealm(int realm)
    {
        var profile = Section<Profile>();
        profile.Realm = realm;
        profile.Name = NameActions.FreeName(this, profile.Name);
    }

    internal void RenameSection<T>(string earlier) where T : class
    {
        if (sections.Find<T>(earlier) is not { } section)
            return;
        sections.Remove(earlier);
        sections.Set(Owner.KindOf<T>(), section);
    }

    /// <summary>Back to a player who has just come, keeping only who may sign in as them, and the sections named.</summary>
    internal void StartOver(params string[] kept) => sections.Clear(except: [nameof(SignInState), .. kept]);

    private void End(ExpiringSection section)
    {
        sections.Remove(section.GetType().Name);
        section.End(this);
    }

    private IGoodsKeeper Keeper(GoodsType type) => type switch
    {
        GoodsType.Item => Section<Backpack>(),
        GoodsType.Card => Section<CardCollection>(),
        GoodsType.Value => Section<Purse>(),
        GoodsType.Equipment => Section<Inventory.Armoury>(),
        _ => throw new NotSupportedException($"Nobody keeps goods of type {type}."),
    };

    private Refusal Lack(Goods goods) => (goods.Type, (PlayerValue)goods.Id) switch
    {
        (GoodsType.Value, PlayerValue.Gems or PlayerValue.RealmGems) => new Refusal(ErrorCode.NotEnoughGems),
        (GoodsType.Value, PlayerValue.Gold) => new Refusal(ErrorCode.NotEnoughGold),
        (GoodsType.Value, _) => new Refusal(ErrorCode.NotEnoughPoints),
        _ => LackOfItem(goods.Id),
    };

    /// <summary>Says what is missing, and where it is sold or what its own line says about it.</summary>
    private Refusal LackOfItem(int id) => new(
        ErrorCode.NotEnoughItems, new TextKey($"item.name.{id}"),
        new TextKey(World.Item(id) is { IsForSale: true } ? "item.source.shop" : $"item.desc.{id}"));

    /// <summary>Follows the player when they move to another realm.</summary>
    private sealed class OwnTurn(Transaction transaction, Player player) : Turn(transaction, realm: 0)
    {
        public override int Realm => player.Section<Profile>().Realm;
    }
}
