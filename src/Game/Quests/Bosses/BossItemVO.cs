namespace Game.Quests.Bosses;

/// <summary>A boss that a player has found.</summary>
public class BossItemVO
{
    /// <summary>This very fight.</summary>
    public int battleId;

    /// <summary>The kind of boss.</summary>
    public int bossId;

    /// <summary>The card that stands for the boss.</summary>
    public int cardId;

    public int level;

    /// <summary>How often the boss has been fought.</summary>
    public int battles;

    public string? name;
    public int HP;
    public int ATK;
    public int maxHP;

    /// <summary>The player who found the boss.</summary>
    public int finder;

    public string? createTime;
    public bool isDead;

    /// <summary>The time left as text; "-1" for a boss that never leaves.</summary>
    public string? downCount;

    public int downCountInt;

    /// <summary>Where the fight was started from.</summary>
    public string? source;

    public int imgID;
    public int cardImgID;

    /// <summary>When the boss leaves, in seconds of the game clock.</summary>
    public int dieTime;

    /// <summary>What a strengthened boss's values are multiplied by.</summary>
    public int mutate;

    public string? type;
    public BossRewardVO? drop;

    /// <summary>The quest that holds the boss. It begins with "2_" in the nightmare mode.</summary>
    public string? quest;

    public List<QuestRewardNewVO>? newDrop;

    /// <summary>Seconds left of a timed fight.</summary>
    public int leftTime;
}
