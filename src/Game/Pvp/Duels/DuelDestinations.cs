namespace Game.Pvp.Duels;

[Destinations]
internal static class DuelDestinations
{
    private const int RulePages = 2;

    [GoTo("duel_help")]
    private static void ShowRules() => ApplicationFacade.Instance.SendNotification(
        ApplicationConstants.MODULE_FEATURE_HELP_RAW,
        new HelpPages { TitleKey = "duel.help.title", ContentPreKey = "duel.help", PicPreKey = "", TotalPages = RulePages });
}
