namespace Game.GuildWar;

[Destinations]
internal static class GuildWarDestinations
{
    [GoTo(ApplicationFacade.GVG_BASE_HELP)]
    private static void ShowBaseHelp() => ShowHelp(HelpPages.HELP_TYPE.GVG_BASE);

    [GoTo(ApplicationFacade.NOTIFICATION_GVG_BATTLE_HELP)]
    private static void ShowBattleHelp() => ShowHelp(HelpPages.HELP_TYPE.GVG_BATTLE);

    [GoTo(ApplicationFacade.NOTIFICATION_GVG_CLASS_HELP)]
    private static void ShowClassHelp() => ShowHelp(HelpPages.HELP_TYPE.GVG_CLASS);

    private static void ShowHelp(HelpPages.HELP_TYPE pages) =>
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_FEATURE_HELP, pages);
}
