namespace Game.Guild;

/// <summary>Sends the guild's requests and hands their replies to the screens. The guild itself comes whole with each reply.</summary>
[StartupModel(31)]
public sealed partial class GuildProxy() : Proxy(NAME)
{
    public const string NAME = "GuildProxy";

    /// <summary>The status of a reply to a player who has lost their guild meanwhile.</summary>
    private const int NoGuild = 0;

    /// <summary>When off, every action is sent to the gateway in place of its own path.</summary>
    public static bool GUILD_SERVICE_POST { get; set; } = true;

    public static GuildProxy? Instance => ProxyManager.GetProxy<GuildProxy>();

    /// <summary>Opens the guild's hall, or the gate for a player without a guild.</summary>
    /// <param name="clearModule">
    /// The player comes back from a screen of the guild, which closes. Whoever has lost the guild there goes home: the screen
    /// would still lie beneath a gate, and lead nowhere but to the gate.
    /// </param>
    public void getGuild(bool clearModule) => getGuild(reply =>
    {
        if (clearModule && reply.status != StatuesCode.IN_A_GUILD)
        {
            Leave();
            return;
        }

        if (clearModule)
            ProxyManager.GetProxy<ModuleStackProxy>()?.ClearModule(bForceClear: true);
        ShowOrOpenGate(ApplicationFacade.NOTIFICATION_OPEN_GUILD_MAIN, reply);
    });

    public void getGuild(CompleteCallBack<GuildVO> callback) => Ask("GuildService.getGuild", [], callback);

    /// <param name="shown">Runs once the screens show the reply.</param>
    public void RefreshGuildExplicitly(Action? shown = null) => getGuild(reply =>
    {
        ShowOrOpenGate(ApplicationFacade.NOTIFICATION_REFRESH_GUILD_REPLY, reply);
        shown?.Invoke();
    });

    public void openGuildMainPage() => getGuild(reply =>
        ShowOrLeave(reply.status == StatuesCode.IN_A_GUILD, ApplicationFacade.NOTIFICATION_OPEN_GUILD_MAIN_PAGE, reply));

    public void editGuildAnnoumcement(string guildId, string annu) =>
        Ask<GuildEditDescVO>("GuildService.editAnnouncement", new() { ["guildId"] = guildId, ["announcement"] = annu });

    /// <summary>Gives the guild another flag.</summary>
    public void SaveFlag(int flagId) => Ask<BaseVO>(
        "GuildService.setFlag",
        new() { ["id"] = Utils.IntToString(flagId) },
        _ => SendNotification(ApplicationFacade.MODULE_SAVE_GUILD_FLAG_OK, flagId));

    public void GetGuildWarReward() => Ask<GuildWarRewardVO>(
        "GuildService.getguildwarreward", [], reply => SendNotification(ApplicationFacade.NOTIFICATION_GUILD_WAR_REWARD_RESPONSE, reply));

    public void OpenGuildWarEntrancePage() => Ask<GuildWarEntrancePageVO>("GuildService.getChests", [], address: RequestConsts.Gateway);

    private void ShowOrOpenGate(string notification, GuildVO reply) =>
        SendNotification(reply.status == StatuesCode.IN_A_GUILD ? notification : ApplicationFacade.NOTIFICATION_OPEN_GUILD_GATE, reply);

    private void ShowOrLeave(bool isInGuild, string notification, BaseVO reply)
    {
        if (isInGuild)
            SendNotification(notification, reply);
        else
            Leave();
    }

    private void LeaveIfGone(int status)
    {
        if (status == NoGuild)
            Leave();
    }

    private void Leave() => SendNotification(ApplicationFacade.NOTIFICAITON_LEAVE_GUILD_SUCCESS);
}
