namespace Game.Data;

/// <summary>What the player has seen and chosen on the way. Most of it is asked for before a model exists.</summary>
public partial class PlayerSettingsProxy
{
    public const string QUEST_MODE = "QuestMode";
    public const string QUEST_1_9_COMPLETED = "quest_1_9_completed";
    public const string IS_EQUIPMENT_MODE_ENTERED = "isEquipmentModeEntered";
    public const string IS_ARENA_MODULE_ENTERED = "isArenaModuleEntered";
    public const string IS_GUILD_MODULE_ENTERED = "isGuildModuleEntered";
    public const string BEGINNER_OFFER_INFO = "beginner_offer_info";
    public const string SYSTEM_MSG_READ = "system_msg_read";

    private const int QuestModeSelectionDone = 2;
    private const char Separator = '|';

    /// <summary>Always the normal mode while the other is switched off.</summary>
    public static QuestMode crtQuestMode
    {
        get => ApplicationVO.IsFeatureOn(ApplicationVO.FEATURE_QUEST_MODE_NIGHTMARE)
            ? Current?.settings.mQuestMode ?? (QuestMode)Preferences.GetInt(QUEST_MODE)
            : QuestMode.EQM_Normal;
        set
        {
            if (Current is { } model)
                model.settings.mQuestMode = value;
            Keep(QUEST_MODE, (int)value);
        }
    }

    public static bool IsNightmareQuest => crtQuestMode == QuestMode.EQM_Nightmare;

    /// <summary>Leaves the nightmare for a place that only the normal mode has, until the player comes home.</summary>
    public static void VisitNormalQuests()
    {
        if (IsNightmareQuest && Current is { } model)
            model.settings.mQuestMode = QuestMode.EQM_Normal;
    }

    /// <summary>
    /// Takes up the mode that was chosen. It belongs to the device, so another player may have chosen a nightmare that this one could never
    /// leave.
    /// </summary>
    public static void TakeUpQuestMode()
    {
        if (Current is { } model)
            model.settings.mQuestMode = (QuestMode)Preferences.GetInt(QUEST_MODE, (int)QuestMode.EQM_Normal);
        if (QuestModeSelection.isNightMareLocked)
            VisitNormalQuests();
    }

    /// <summary>For a player to whom it opens only now: an earlier one on this device has chosen it, perhaps before a fresh start.</summary>
    public static void ForgetNightmare()
    {
        if (Preferences.GetInt(QUEST_MODE) == (int)QuestMode.EQM_Nightmare)
            crtQuestMode = QuestMode.EQM_Normal;
    }

    /// <summary>How far the player is with choosing a quest mode; the last step stays.</summary>
    public static int QuestModeSelectState
    {
        get => Preferences.GetInt(QUEST_1_9_COMPLETED);
        set
        {
            if (QuestModeSelectState != QuestModeSelectionDone)
                Keep(QUEST_1_9_COMPLETED, value);
        }
    }

    // Home marks these screens as new until they have been entered.
    public static bool IsEquipmentModeEntered { get => IsEntered(IS_EQUIPMENT_MODE_ENTERED); set => Keep(IS_EQUIPMENT_MODE_ENTERED, value); }

    public static bool IsArenaModuleEntered { get => IsEntered(IS_ARENA_MODULE_ENTERED); set => Keep(IS_ARENA_MODULE_ENTERED, value); }

    public static bool IsGuildModuleEntered { get => IsEntered(IS_GUILD_MODULE_ENTERED); set => Keep(IS_GUILD_MODULE_ENTERED, value); }

    /// <summary>How many beginner offers have opened today; another day's count is gone.</summary>
    public int beginnerOfferTodayCount
    {
        get
        {
            string[] parts = Preferences.GetString(BEGINNER_OFFER_INFO).Split(Separator);
            return parts.Length == 2 && parts[0] == Today && Utils.NumberOf(parts[1]) is { } count ? count : 0;
        }
        set => Keep(BEGINNER_OFFER_INFO, $"{Today}{Separator}{value}");
    }

    public bool SystemMsgReadStatus(string id) => ReadMessages().Contains(id);

    /// <summary>Marks a message as read and forgets those that are no longer in the list, if one is given.</summary>
    public void SystemMsgAddRead(string id, SystemMessageListVO? update)
    {
        IEnumerable<string> kept = ReadMessages();
        if (update != null)
        {
            HashSet<string> current = [.. (update.msg ?? []).Select(message => $"{message.id}")];
            kept = kept.Where(current.Contains);
        }

        Keep(SYSTEM_MSG_READ, string.Join(Separator, kept.Append(id).Distinct()));
    }

    private static string Today => $"{Clock.Now.DayOfYear}";

    private static string[] ReadMessages() => Preferences.GetString(SYSTEM_MSG_READ).Split(Separator, StringSplitOptions.RemoveEmptyEntries);

    private static bool IsEntered(string key) => Preferences.GetInt(key) != 0;
}
