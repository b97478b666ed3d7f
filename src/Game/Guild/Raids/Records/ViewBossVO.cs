namespace Game.Guild.Raids.Records;

/// <summary>A raid as it stands.</summary>
public sealed class ViewBossVO : BaseVO
{
    /// <summary>The levels, the open ones first.</summary>
    public List<ChildBossVO>? childs;

    /// <summary>Has no rounds; its boss has the health and the time of the whole raid.</summary>
    public BattleInfoVO? battle;

    /// <summary>The player has unleashed it.</summary>
    public bool isLeader;

    public string? leaderName;
    public int leaderCard;
    public string? guildName;

    /// <summary>Only when the raid is over.</summary>
    public GuildBossResult? result;

    /// <summary>Names the landscape.</summary>
    public string? bossScene;

    /// <summary>The screen is being opened, not refreshed.</summary>
    [NotOnWire] public bool openDialog;
}
