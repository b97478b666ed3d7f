using System.Globalization;

namespace LocalServer.Quests;

/// <summary>A boss whom the player has found and not yet beaten.</summary>
public sealed class BossFight
{
    /// <summary>A boss is a card that has eaten well.</summary>
    private const int HealthFactor = 8;

    private const int StaysSeconds = 6 * 3600;

    public int BattleId { get; set; }

    /// <summary>The card that the boss is.</summary>
    public int Card { get; set; }

    public int Level { get; set; }

    /// <summary>What is left of it.</summary>
    public int Health { get; set; }

    /// <summary>The quest in which it was found; "2_" begins those of the nightmare.</summary>
    public string Quest { get; set; } = "";

    public long Found { get; set; }

    public int Battles { get; set; }

    public bool IsHere(long now) => Health > 0 && now < Found + StaysSeconds;

    internal static int FullHealth(World.World world, int card, int level) => world.Card(card).HpAt(level) * HealthFactor;

    internal JsonObject ToJson(Player player)
    {
        var card = player.World.Card(Card);
        long left = Found + StaysSeconds - player.Now;
        return new JsonObject
        {
            ["battleId"] = BattleId,
            ["bossId"] = card.BaseId,
            ["cardId"] = card.Id,
            ["level"] = Level,
            ["battles"] = Battles,
            ["name"] = card.Name,
            ["HP"] = Health,
            ["ATK"] = card.AttackAt(Level),
            ["maxHP"] = FullHealth(player.World, Card, Level),
            ["finder"] = player.Uid,
            ["isDead"] = Health <= 0,
            ["downCount"] = TimeSpan.FromSeconds(left).ToString("hh\\:mm\\:ss", CultureInfo.InvariantCulture),
            ["downCountInt"] = left,
            ["dieTime"] = Found + StaysSeconds,
            ["imgID"] = card.ImageId,
            ["cardImgID"] = card.ImageId,
            ["type"] = "raid",
            ["quest"] = Quest,
        };
    }
}
