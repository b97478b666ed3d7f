namespace Game.Guild.Gifts;

/// <summary>What a collected chest held.</summary>
public sealed class GuildChestItemsVO : BaseVO
{
    public int level;

    /// <summary>False when the gifts were reset meanwhile.</summary>
    public bool isfound;

    /// <summary>0 when the player is no longer in a guild.</summary>
    public int status = 1;

    public GiftBoxResultVO? guildChest;
}
