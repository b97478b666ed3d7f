namespace Game.Siege.Records;

/// <summary>A castle as the player who stands before it sees it.</summary>
public sealed class CastleInfoVO : CastleBaseVO
{
    public int castleId;
    public int status;
    public int nextStatusLeftSecs;
    public int ownClan;
    public int ownGuild;
    public GuildData? guildData;

    /// <summary>The player is on its side.</summary>
    public bool friendly;

    public bool canClaim;

    /// <summary>The votes are shown in place of the button.</summary>
    public bool isClaimed;

    /// <summary>The wave of the attack, 1 to 3.</summary>
    public int curCombatLevel;

    public List<CastleClaimItemVO>? claimItems;
    public CastleDefenseVO defenseVo = new();

    /// <summary>Where the player's party stands guard; 0 for nowhere.</summary>
    public int garrisonCastleId;

    public int playerGuildId;
    public int eventLeftSecs;

    public CastleStatus Status => (CastleStatus)status;

    public CastleBaseInfoVO Summary() => new()
    {
        castleId = castleId, status = status, nextStatusLeftSecs = nextStatusLeftSecs, ownClan = ownClan, ownGuild = ownGuild, guildData = guildData,
    };
}
