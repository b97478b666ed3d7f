namespace Game.Guild.Gifts;

public sealed class GuildGiftsVO : GuildInfoVO
{
    /// <summary>0 when the player is no longer in a guild.</summary>
    public int status = 1;

    public string? resetTime;
    public int resetSeconds;
    public List<GuildGiftItemVO>? gifts;
    public List<GDS_GuildChest>? guildGiftLevelConfig;
}
