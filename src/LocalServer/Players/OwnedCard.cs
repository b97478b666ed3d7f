using System.Text.Json.Serialization;
using LocalServer.Cards;
using LocalServer.Upgrades;

namespace LocalServer.Players;

/// <summary>One card that a player owns, as far as it differs from all others of its kind.</summary>
public sealed class OwnedCard
{
    /// <summary>Names this very card in every request about it.</summary>
    public int Gid { get; set; }

    /// <summary>The card's form in the world's table.</summary>
    public int Id { get; set; }

    public int Level { get; set; } = 1;

    public int Experience { get; set; }

    public bool Locked { get; set; }

    /// <summary>The second at which the lock is open; it takes a while for rare cards.</summary>
    public long UnlocksAt { get; set; }

    /// <summary>Unix seconds at which the player got it.</summary>
    public long Got { get; set; }

    public bool IsFoil { get; set; }

    /// <summary>What the foil adds to health and attack, in percent.</summary>
    public int FoilBonus { get; set; }

    /// <summary>Points on the two bars that lead to the next foil.</summary>
    public int CommonPoints { get; set; }

    public int RarePoints { get; set; }

    public int SpeedLevel { get; set; }

    /// <summary>What its parents passed on. It adds to the first level's health, and grows with it.</summary>
    public int InheritedHealth { get; set; }

    public int InheritedAttack { get; set; }

    [JsonIgnore]
    public CardData Data => World.World.Load().Card(Id);

    /// <summary>Health with all that was done to the card. Parties, battles and replies read it here, as they do attack and speed.</summary>
    [JsonIgnore]
    public int Health => WithFoil(PlainHealthAt(Level));

    [JsonIgnore]
    public int Attack => WithFoil(PlainAttackAt(Level));

    [JsonIgnore]
    public int Speed => Data.Speed + SpeedLevel;

    [JsonIgnore]
    public bool IsAtMaxLevel => Level >= Data.MaxLevel;

    /// <summary>
    /// Whether nothing has been put into the card in its present form. Any other of a first form is then as good; an evolved one still has
    /// what its parents passed on.
    /// </summary>
    [JsonIgnore]
    public bool IsFresh => this is { Level: 1, Experience: 0, IsFoil: false, CommonPoints: 0, RarePoints: 0, SpeedLevel: 0 };

    /// <summary>Health without the foil.</summary>
    public int PlainHealthAt(int level) => Growth.At(level, Data.Hp + InheritedHealth, Data.Build.HealthGrowth());

    public int PlainAttackAt(int level) => Growth.At(level, Data.Attack + InheritedAttack, Data.Build.AttackGrowth());

    /// <summary>The card as it is now, whatever becomes of it.</summary>
    public OwnedCard Copy() => (OwnedCard)MemberwiseClone();

    /// <summary>Whether the card can't be given away.</summary>
    public bool IsLockedAt(long now) => Locked || UnlocksAt > now;

    /// <summary>Locks the card, begins to unlock it, or keeps it locked after all.</summary>
    internal void ToggleLock(long now, int secondsToUnlock)
    {
        Locked = !Locked;
        UnlocksAt = Locked ? 0 : now + secondsToUnlock;
    }

    /// <summary>The record in which every reply shows a card.</summary>
    /// <param name="now">Only for the owner, who sees how long the lock still takes to open.</param>
    public JsonObject ToJson(World.World world, long now = long.MaxValue)
    {
        var card = world.Card(Id);
        var record = new JsonObject
        {
            ["gid"] = Gid,
            ["id"] = Id,
            ["baseId"] = card.BaseId,
            ["name"] = card.Name,
            ["level"] = Level,
            ["maxLevel"] = card.MaxLevel,
            ["HP"] = Health,
            ["ATK"] = Attack,
            ["baseHP"] = card.Hp + InheritedHealth,
            ["baseATK"] = card.Attack + InheritedAttack,
            ["skillId"] = card.SkillId,
            ["clan"] = card.Clan,
            ["gender"] = card.Gender,
            ["cost"] = card.Cost,
            ["star"] = card.Star,
            ["gold"] = card.PriceAt(Level),
            // The bar of a card that has nothing left to learn is full.
            ["exp"] = Level >= card.MaxLevel ? 1 : Experience,
            ["EXP"] = Level >= card.MaxLevel ? 1 : Growth.ExperienceFrom(Level, card.Star),
            ["evolveLevel"] = card.EvolveLevel,
            ["maxEvolveLevel"] = card.MaxEvolveLevel,
            ["borderType"] = card.BorderType,
            ["imgID"] = card.ImageId,
            ["resType"] = card.ImageKind,
            ["speed"] = Speed,
            ["isFoil"] = IsFoil,
            ["get"] = Got,
            ["canFoil"] = card.IsLesson ? 0 : 1,
            ["lock_state"] = Locked ? 1 : UnlocksAt > now ? 2 : 0,
            ["unlock_countdown"] = Math.Max(0, UnlocksAt - now),
        };
        AddUpgrades(record);
        return record;
    }

    private int WithFoil(int value) => value + value * FoilBonus / 100;

    /// <summary>Left out where they are 0, as for most of a thousand cards.</summary>
    private void AddUpgrades(JsonObject record)
    {
        if (SpeedLevel > 0)
            record["speedlv"] = SpeedLevel;
        if (CommonPoints > 0 || RarePoints > 0)
            (record["commonProgress"], record["rareProgress"]) = (CommonPoints, RarePoints);
        if (!IsFoil)
            return;

        record["foilBonus"] = FoilBonus;
        record["foilExtraHP"] = Health - PlainHealthAt(Level);
        record["foilExtraATK"] = Attack - PlainAttackAt(Level);
        record["foilFactor"] = new JsonArray(Foiling.LowestNextBonus(this), Foiling.HighestBonus);
        record["isRecast"] = Foiling.CanRecast(this);
    }
}
