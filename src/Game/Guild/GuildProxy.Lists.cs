namespace Game.Guild;

// Finding, founding and ranking guilds.
public partial class GuildProxy
{
    public void createGuild(string name, string desc, string joinType) => Ask<GuildVO>(
        "GuildService.createGuild",
        new() { ["name"] = name, ["description"] = desc, ["type"] = joinType },
        reply =>
        {
            SendNotification(ApplicationFacade.NOTIFICATION_CREAT_GUILD_SUCC, reply);
            GuildEditCrestMediator.bFirstTimeEditCrest = true;
            CheckCrestRes(reply);
        });

    public void joinGuild(string guildId) => Ask<GuildVO>("GuildService.join", new() { ["guildId"] = guildId }, reply =>
    {
        if (reply.status == StatuesCode.IN_A_GUILD)
            SendNotification(ApplicationFacade.NOTIFICATION_OPEN_GUILD_MAIN, reply);
    });

    public void requestJoinGuild(string guildId) => Ask<GuildVO>("GuildService.request", new() { ["guildId"] = guildId });

    /// <param name="bFirst">The reply opens the join screen in place of the gate.</param>
    public void lookupGuild(string prefix, string page, int count, bool bFirst, int searchType) =>
        Lookup(prefix, bFirst ? "0" : page, count, searchType, reply =>
        {
            if (bFirst)
                ProxyManager.GetProxy<ModuleStackProxy>()?.Close(ApplicationFacade.MODULE_GUILD_GATE, bShowNext: false);
            SendNotification(
                bFirst ? ApplicationFacade.NOTIFICATION_LOOKUP_GUILD_RESPONSE : ApplicationFacade.NOTIFICATION_LOOKUP_GUILD_REFRESH_RESPONSE, reply);
        });

    public void getGuildLeaderboard(string prefix, string page, int count, int searchType) => Lookup(
        prefix, page, count, searchType,
        reply => ShowOrLeave(reply.status != NoGuild, ApplicationFacade.NOTIFICATION_OPEN_GUILD_LEADERBOARD_PAGE, reply));

    public void lookupGuildWarLeaderboard(string prefix, string page, int count, int searchType) => Lookup(
        prefix, page, count, searchType, reply => SendNotification(ApplicationFacade.NOTIFICATION_GUILD_WAR_REFRESH_RESPONSE, reply));

    private static void Lookup(string prefix, string page, int count, int searchType, CompleteCallBack<GuildLookupVO> callback) => Ask(
        "GuildService.lookupGuild",
        new() { ["prefix"] = prefix, ["page"] = page, ["count"] = Utils.IntToString(count), ["searchType"] = Utils.IntToString(searchType) },
        callback);
}
