using System.Text.Json.Serialization;

namespace LocalServer.Players;

/// <summary>What a player has as plain numbers; the numbers are those of goods of type <see cref="GoodsType.Value"/>.</summary>
public enum PlayerValue
{
    Stamina = 1,
    Mana = 2,
    Experience = 3,
    Gold = 4,
    FriendPoints = 5,

    /// <summary>Gems. They are good in every realm; a price in gems takes realm gems first.</summary>
    Gems = 6,
    MaxStamina = 7,
    MaxMana = 8,
    Level = 9,
    RealmGems = 10,
    Wood = 19,
    Stone = 20,
    CastlePoints = 21,

    /// <summary>Earned in the guild's wars. Saved by their number, or versions that don't know them couldn't read the purse.</summary>
    [JsonStringEnumMemberName("22")]
    Feats = 22,
}
