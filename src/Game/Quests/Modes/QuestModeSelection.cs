namespace Game.Quests.Modes;

/// <summary>The choice between the normal quests and the nightmare, over any screen.</summary>
public sealed class QuestModeSelection : Component
{
    public List<QuestModeIconView> QuestIcons = [];

    private QuestMode CurrentSelectedMode;

    public static bool isNightMareLocked => IsLocked(QuestMode.EQM_Nightmare);

    /// <summary>Goes to the map of the other mode. While the nightmare is locked the choice opens, which says so.</summary>
    public static void Toggle()
    {
        if (!PlayerSettingsProxy.IsNightmareQuest && isNightMareLocked)
        {
            MainContainer.instance?.ShowQuestModeSelection(true);
            return;
        }

        PlayerSettingsProxy.crtQuestMode = PlayerSettingsProxy.IsNightmareQuest ? QuestMode.EQM_Normal : QuestMode.EQM_Nightmare;
        OpenMap();
    }

    public void SetContent()
    {
        foreach (var icon in QuestIcons)
            icon.SetContent(this, isOpen: !IsLocked(icon.Mode));
        OnIconSelected(PlayerSettingsProxy.crtQuestMode);
    }

    public void OnIconSelected(QuestMode mode)
    {
        CurrentSelectedMode = mode;
        foreach (var icon in QuestIcons)
            icon.SetAsCurrent(icon.Mode == mode);
    }

    /// <summary>Stores the choice. If an icon closes the window with a new mode, that mode's map opens.</summary>
    public void OnClosed(bool byIcon)
    {
        bool hasChanged = PlayerSettingsProxy.crtQuestMode != CurrentSelectedMode;
        if (hasChanged)
        {
            PlayerSettingsProxy.crtQuestMode = CurrentSelectedMode;
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.NOTIFICATION_QUEST_MODE_CHANGED);
        }

        SetActive(false);
        if (hasChanged && byIcon)
            OpenMap();
    }

    private static bool IsLocked(QuestMode mode) => PlayerInfoProxy.GetPlayerInfo()?.IsQuestModeLocked(mode) ?? true;

    private static void OpenMap() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_QUEST);

    private void Close() => OnClosed(byIcon: false);
}
