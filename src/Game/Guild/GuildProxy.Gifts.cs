namespace Game.Guild;

// The gift chests.
public partial class GuildProxy
{
    /// <summary>The chest of each gift level, from the last list that carried them.</summary>
    public static IReadOnlyList<GDS_GuildChest>? GuildChest { get; private set; }

    public void getGuildGifts(string page, string lookCnt) =>
        Ask<GuildGiftsVO>("GuildService.getChests", new() { ["page"] = page, ["count"] = lookCnt }, reply =>
        {
            if (reply.status != NoGuild)
                GuildChest = reply.guildGiftLevelConfig ?? GuildChest;
            ShowOrLeave(reply.status != NoGuild, ApplicationFacade.NOTIFICATION_OPEN_GUILD_GIFT_PAGE, reply);
        });

    public void CollectChest(string id) => Ask<GuildChestItemsVO>(
        "GuildService.collectChest", new() { ["id"] = id },
        reply => ShowOrLeave(reply.status != NoGuild, ApplicationFacade.NOTIFICATION_COLLECT_GUILD_GIFT, reply));
}
