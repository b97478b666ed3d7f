namespace Game.Pvp.Arenas;

[Destinations]
internal static class ArenaDestinations
{
    private const string LinkPrefix = "Arena_";
    private const int RulePages = 3;

    [GoTo(ApplicationFacade.MODULE_PVP)]
    private static void OpenLobby() => ProxyManager.GetProxy<PVPProxy>()?.GetBigArena();

    [OpenWith(ApplicationFacade.MODULE_PVP)]
    private static void OpenLobbyAt(string? link)
    {
        if (PlayerInfoProxy.GetPlayerInfo() is not { arenaLocked: true }
            && Utils.NumberOf(link?.Replace(LinkPrefix, "", StringComparison.Ordinal)) is { } arena)
        {
            PVPProxy.eventBigArenaId = arena;
        }

        ApplicationFacade.Instance.SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_PVP);
    }

    [GoTo("arena_help")]
    private static void ShowRules() => ApplicationFacade.Instance.SendNotification(
        ApplicationConstants.MODULE_FEATURE_HELP_RAW,
        new HelpPages { TitleKey = "arena.help.title", ContentPreKey = "arena.help", PicPreKey = "", TotalPages = RulePages });
}
