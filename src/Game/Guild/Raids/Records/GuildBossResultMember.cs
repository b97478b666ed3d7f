namespace Game.Guild.Raids.Records;

/// <summary>A member's standing in a raid.</summary>
public sealed class GuildBossResultMember
{
    /// <summary>The rank of those who haven't fought.</summary>
    public const int NoPart = -1;

    public int rank;

    /// <summary>0 gold, 1 silver, 2 bronze.</summary>
    public int group;

    public string? name;
    public int performance;

    /// <summary>Of the last fight.</summary>
    public int curPerformance;

    /// <summary>0 before the roll, negative when it was missed.</summary>
    public int rollNum;

    public int rewardCountDown;
    public List<GuildBossFightRecord>? fights;
    public List<QuestRewardNewVO>? rewards;
    public int VIPLV;

    /// <summary>What the rewards were multiplied by.</summary>
    public float factor = 1;

    /// <summary>The fights won at a level.</summary>
    public int GetFightRecord(int level) => fights?.Find(record => record.childId == level)?.winCount ?? 0;
}
