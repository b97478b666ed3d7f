namespace Game.Siege.Records;

/// <summary>Who holds a castle, and in what state.</summary>
public sealed class CastleBaseInfoVO
{
    public int castleId;
    public int status;
    public int nextStatusLeftSecs;

    /// <summary>0 for none; so is the guild.</summary>
    public int ownClan;

    public int ownGuild;
    public GuildData? guildData;
}
