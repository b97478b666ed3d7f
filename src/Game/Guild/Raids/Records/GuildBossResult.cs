namespace Game.Guild.Raids.Records;

/// <summary>Who has done what in a raid and, once it is over, who gets what.</summary>
public sealed class GuildBossResult : BaseVO
{
    public int battleId;
    public int imgID;
    public CrestData? crest;

    /// <summary>0 until the player has rolled.</summary>
    public int rollNum;

    /// <summary>The seconds until the rewards are handed out.</summary>
    public int leftRollTime;

    /// <summary>The best first.</summary>
    public List<GuildBossResultGroup>? groups;

    public GuildBossResultMember? my;

    /// <summary>The player's, from 0.</summary>
    public int group;

    /// <summary>Names the text of the outcome.</summary>
    public int bossResult;

    public int leftDieTime;

    /// <summary>This is the reply to a roll.</summary>
    [NotOnWire] public bool isRoll;

    public bool HasTakenPart => my is { rank: not GuildBossResultMember.NoPart };

    /// <summary>Lets the player's row count down to the rewards.</summary>
    public void FixData()
    {
        if (my != null)
            groups?.SelectMany(entry => entry.members ?? []).FirstOrDefault(member => member.name == my.name)?.rewardCountDown = leftRollTime;
    }
}
