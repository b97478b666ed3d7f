namespace Game.GuildWar.Results;

/// <summary>What one attack on the battleground came to.</summary>
public sealed class GVGAttackResultVO
{
    public bool win;

    // Out of life points after the attack.
    public bool ownDead;
    public bool enemyDead;

    public string? ownName;
    public string? enemyName;

    // The leader cards.
    public int ownCardID;
    public int enemyCardID;

    public int ownClass;
    public int enemyClass;
    public string? ownDeckRank;
    public string? enemyDeckRank;

    public string? damageDealt;
    public string? damageReceive;

    /// <summary>The score for bringing the target down.</summary>
    public string? lastHit;

    // The player's class before the attack, and the experience that it gained.
    public int oldLevel;
    public int oldLevelExp;
    public int addExp;

    /// <summary>The player's guild's, then the enemy's.</summary>
    public List<int> GuildScore = [0, 0];
}
