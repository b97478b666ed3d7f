namespace Game.GuildWar;

/// <summary>The guild's last or current war.</summary>
public sealed class GuildWarResultVO
{
    public GuildWarSimpleInfoVO? myGuild;
    public GuildWarSimpleInfoVO? otherGuild;

    /// <summary>0 still running, 1 victory, anything else a defeat.</summary>
    public int status;

    /// <summary>Game clock seconds.</summary>
    public long warEndTime;

    // Of the player's guild and of its rival.
    public int score1;
    public int score2;
}
