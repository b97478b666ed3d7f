namespace Game.Quests;

/// <summary>The ways to the world map.</summary>
[Destinations]
internal static class QuestDestinations
{
    // How things stand with offering the choice of modes a second time.
    public const int ModeChoiceDue = 1;
    private const int ModeChoiceShown = 2;

    [GoTo(ApplicationFacade.MODULE_QUEST)]
    private static void OpenMap(string? focus)
    {
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_finish_stage0");
        string? top = ProxyManager.GetProxy<ModuleStackProxy>()?.PeekModule();
        bool isAtHome = top == ApplicationFacade.MODULE_HOME;
        bool hasNeverChosen = !TutorialState.AnswersForServer && PlayerSettingsProxy.crtQuestMode == QuestMode.EQM_Undefined;
        if (hasNeverChosen && (isAtHome || string.IsNullOrEmpty(top)))
        {
            MainContainer.instance?.ShowQuestModeSelection(true);
            return;
        }

        if (isAtHome && PlayerSettingsProxy.QuestModeSelectState == ModeChoiceDue)
        {
            MainContainer.instance?.ShowQuestModeSelection(true);
            PlayerSettingsProxy.QuestModeSelectState = ModeChoiceShown;
            return;
        }

        QuestProxy.Instance?.GetMaps(focus);
    }

    /// <summary>The home screen's button for the normal quests leads to the event that runs on the map, in that event's mode.</summary>
    [GoTo(ApplicationFacade.MODULE_ENTER_QUEST)]
    private static void EnterFromHome()
    {
        var activity = ProxyManager.GetProxy<HomeProxy>()?.loadInfoVO?.questActivity;
        if (activity?.eventModel == "normal")
            PlayerSettingsProxy.VisitNormalQuests();
        else if (activity?.eventModel == "dream" && !PlayerSettingsProxy.IsNightmareQuest && !QuestModeSelection.isNightMareLocked)
            PlayerSettingsProxy.crtQuestMode = QuestMode.EQM_Nightmare;
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_QUEST, activity?.mapType);
    }

    /// <summary>An announced event is shown to everybody, also to those whom the home screen's button doesn't lead there yet.</summary>
    [OpenWith(ApplicationFacade.MODULE_ENTER_QUEST)]
    private static void EnterEvent(string? mapType)
    {
        PlayerSettingsProxy.VisitNormalQuests();
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_QUEST, mapType);
    }

    [OpenWith(ApplicationFacade.FOCUS_CITY_ON_MAP)]
    private static void FocusCity(string? city) =>
        ApplicationFacade.Instance.SendNotification(
            ApplicationFacade.ON_FOCUS_CITY_ON_MAP, new OpenModuleWithParameterVO(ApplicationFacade.FOCUS_CITY_ON_MAP, city));
}
