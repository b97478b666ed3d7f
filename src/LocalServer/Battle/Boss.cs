using System.Text.Json.Serialization;
using LocalServer.Battle.Resolving;
using LocalServer.Cards;
using LocalServer.Decks;
using LocalServer.World;

namespace LocalServer.Battle;

/// <summary>
/// A boss of any mode. <see cref="Release"/> makes it a record of the realm, which keeps its wounds from battle to battle
/// until its mode deletes it; one that is only made with <see cref="Of"/> lasts for the action.
/// </summary>
public sealed class Boss
{
    /// <summary>The most mana that a battle costs. A strong party would use up the whole supply in one battle otherwise.</summary>
    public const int MostMana = 25;

    /// <summary>A boss's health and attack for each point of the strength that it is a match for.</summary>
    private const double HealthPerStrength = 2.6, AttackPerStrength = 0.33;

    /// <summary>Stronger parties have more buffs, which their strength doesn't count; a boss gains as much by this power.</summary>
    private const double BuffAllowance = 0.068, FirstBuffsAt = 220;

    /// <summary>The geometric mean of its health and attack for each point of a side's strength that beats it every other time.</summary>
    private const double NumbersPerStrength = 1.15;

    /// <summary>The "battleId" of the wire.</summary>
    public int Id { get; set; }

    /// <summary>Names the entries that answer for it: see <see cref="BossBattleAttribute"/>.</summary>
    public string Mode { get; set; } = "";

    /// <summary>A figure of the boss table, or a card.</summary>
    public int Kind { get; set; }

    /// <summary>Only shown.</summary>
    public int Level { get; set; }

    public Clan Clan { get; set; }

    public List<int> Skills { get; set; } = [];

    public int FullHealth { get; set; }

    public int Health { get; set; }

    public int Attack { get; set; }

    /// <summary>The factor by which the versus screen counts a strengthened boss up, and how often its loot is drawn; 1 for others.</summary>
    public int Mutation { get; set; } = 1;

    /// <summary>A party that fights in the figure's place. It is whole again in each battle.</summary>
    public Side? Guard { get; set; }

    /// <summary>Where it was found, in the words of its mode. The client reads a quest's id here.</summary>
    public string Place { get; set; } = "";

    /// <summary>What the client is told it is: "raid" for an ordinary one, "city" for one of a city event.</summary>
    public string Type { get; set; } = "raid";

    /// <summary>What a hit in the <see cref="DotGame"/> earns; 0 for a battle without it.</summary>
    public int ScoreItem { get; set; }

    public int Finder { get; set; }

    /// <summary>Who may fight it besides the finder; null for everybody.</summary>
    public List<int>? Guests { get; set; } = [];

    public long Found { get; set; }

    /// <summary>The second at which it leaves; 0 for never.</summary>
    public long Ends { get; set; }

    public int Battles { get; set; }

    public Dictionary<int, long> DamageByPlayer { get; set; } = [];

    /// <summary>Who struck the last blow; 0 while it stands.</summary>
    public int Slayer { get; set; }

    /// <summary>As it stands now, wounds included; it compares with a <see cref="Side.Strength"/>.</summary>
    [JsonIgnore]
    public int Strength => Guard?.Strength ?? Damage.Fit(Math.Sqrt((double)Health * Attack) / NumbersPerStrength);

    [JsonIgnore]
    public bool IsBeaten => Health <= 0;

    /// <summary>
    /// A boss that a party of this strength beats in about three battles of four. One with more lives takes that many times
    /// as long.
    /// </summary>
    public static Boss Of(int kind, int level, int strength, double lives = 1)
    {
        var world = World.World.Load();
        var figure = world.Bosses.Find(kind);
        double might = strength * Math.Pow(strength / FirstBuffsAt, BuffAllowance);
        int health = Math.Max(1, Damage.Fit(might * HealthPerStrength * lives));
        return new Boss
        {
            Kind = kind, Level = level,
            Clan = figure?.Clan ?? (Clan)world.Card(kind).Clan,
            Skills = [.. figure?.Skills ?? [world.Card(kind).SkillId]],
            FullHealth = health, Health = health, Attack = Damage.Fit(might * AttackPerStrength),
        };
    }

    /// <summary>The boss of an id that a client sent, or a refusal if this player can't fight it now.</summary>
    public static Boss Awaiting(Player player, int id)
    {
        var boss = player.Turn.Find<Boss>(id);
        Refusal.Unless(boss != null && boss.Admits(player.Uid) && boss.IsHere(player.Now), BattleError.BossGone);
        // Only now, for since they met the player may have changed the language.
        if (boss.Guard != null)
            boss.Guard = boss.Guard with { Name = player.World.TextOf(FormattableString.Invariant($"card.name.{boss.Kind}"), player.Language) };
        return boss;
    }

    /// <summary>Gives it an id and stores it. It stays for this many seconds, or for ever with 0.</summary>
    public Boss Release(Turn turn, string mode, int finder, long seconds)
    {
        (Id, Mode, Finder) = (turn.NewId<Boss>(), mode, finder);
        (Found, Ends) = (turn.Now, seconds == 0 ? 0 : turn.Now + seconds);
        return turn.Keep(Id, this);
    }

    public bool IsHere(long now) => !IsBeaten && (Ends == 0 || now < Ends);

    /// <summary>What a battle against a boss costs with this party.</summary>
    public static int ManaFor(Party party) => Math.Min(party.Cost, MostMana);

    /// <summary>The lesson on the first battle names the limit.</summary>
    [AddsTexts]
    public static void AddTexts(TextBook texts) => texts.Fill("fte.first.fight", MostMana);

    public bool Admits(int uid) => uid == Finder || Guests?.Contains(uid) != false;

    /// <summary>One battle of this player's side, with its damage booked and its deeds told. Cost and reward are the mode's.</summary>
    public Outcome Fight(Player player, Side side, Rules? rules = null)
    {
        rules ??= Rules.Usual;
        var outcome = Guard == null
            ? Resolver.Fight(side, this, rules, player.Random.Next())
            : Resolver.Fight(side, Guard, rules, player.Random.Next());
        int damage = Guard == null ? outcome.Damage : outcome.Won ? Health : 0;
        if (Guard == null)
            outcome.Record["boss"] = ToJson(player.Now);
        Wound(player.Uid, damage);

        player.Did(Deed.BossAttacked);
        player.Did(Deed.BossDamaged, damage);
        if (outcome.Won)
            player.Did(Deed.BossBeaten);
        return outcome;
    }

    /// <summary>Books a battle that nobody watches.</summary>
    public void Wound(int uid, int damage)
    {
        damage = Math.Min(damage, Health);
        Health -= damage;
        Battles++;
        DamageByPlayer[uid] = DamageByPlayer.GetValueOrDefault(uid) + damage;
        if (IsBeaten && Slayer == 0)
            Slayer = uid;
    }

    /// <summary>The record in which every reply shows a boss.</summary>
    public JsonObject ToJson(long now)
    {
        long left = Ends == 0 ? 0 : Math.Max(0, Ends - now);
        var record = ToJson();
        record["downCount"] = Ends == 0 ? "-1" : FormattableString.Invariant($"{left / 3600:00}:{left / 60 % 60:00}:{left % 60:00}");
        record["downCountInt"] = left;
        record["leftTime"] = left;
        return record;
    }

    /// <summary>Without its count-down.</summary>
    internal JsonObject ToJson() => new()
    {
        ["battleId"] = Id,
        ["bossId"] = Kind,
        ["cardId"] = Kind,
        ["imgID"] = Kind,
        ["cardImgID"] = Kind,
        ["name"] = World.World.Load().TextOf(FormattableString.Invariant($"boss.name.{Kind}"), World.TextBook.English),
        ["level"] = Level,
        ["battles"] = Battles,
        ["HP"] = Health,
        ["maxHP"] = FullHealth,
        ["ATK"] = Attack,
        ["mutate"] = Mutation,
        ["finder"] = Finder,
        ["isDead"] = IsBeaten,
        ["createTime"] = Wire.Date(Found),
        ["dieTime"] = Ends,
        ["type"] = Type,
        ["quest"] = Place,
    };
}
