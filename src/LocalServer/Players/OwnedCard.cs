using System.Text.Json.Serialization;
using LocalServer.Cards;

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

    [JsonIgnore]
    public CardData Data => World.World.Load().Card(Id);

    /// <summary>Health with all that was done to the card. Parties, battles and replies read it here, as they do attack and speed.</summary>
    [JsonIgnore]
    public int Health => Data.HpAt(Level);

    [JsonIgnore]
    public int Attack => Data.AttackAt(Level);

    [JsonIgnore]
    public int Speed => Data.Speed;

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
        return new JsonObject
        {
            ["gid"] = Gid,
            ["id"] = Id,
            ["baseId"] = card.BaseId,
            ["name"] = card.Name,
            ["level"] = Level,
            ["maxLevel"] = card.MaxLevel,
            ["HP"] = Health,
            ["ATK"] = Attack,
            ["baseHP"] = card.Hp,
            ["baseATK"] = card.Attack,
            ["skillId"] = card.SkillId,
            ["clan"] = card.Clan,
            ["gender"] = card.Gender,
            ["cost"] = card.Cost,
            ["star"] = card.Star,
            ["gold"] = card.PriceAt(Level),
            ["exp"] = Experience,
            ["EXP"] = Growth.ExperienceFrom(Level, card.Star),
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
    }
}
