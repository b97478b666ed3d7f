namespace Game.App.Container;

// The views of the screens, and dialogs that belong to no module.
public partial class MainContainer
{
    public static ViewObject? GetModuleObjectByName(string? moduleName) => GetViewByName(moduleName)?.Object;

    /// <summary>The view component that was registered under a module name.</summary>
    public static Component? GetViewByName(string? moduleName) => instance?.views.Find(moduleName);

    /// <summary>The player's record; none before the player model exists.</summary>
    public static PlayerInfo? GetPlayerInfo() => PlayerInfoProxy.GetPlayerInfo();

    public static void ShowCastleStory() => (GetViewByName(ApplicationFacade.MODULE_CASTLE_STORY) as CastleStory)?.Show();

    /// <summary>Shows the reward of a score step of a city event above <paramref name="root"/>.</summary>
    public static void ShowCityEventScoreReward(
        QuestRewardNewVO reward, int scoreGrade, int eventItemId, ViewObject root, Action? callback = null)
    {
        if (!root.IsAlive() || instance?.views.Single("Views/TierGachaRewardDialog") is not { } dialog)
            return;
        float depth = dialog.LocalPosition.Z;
        dialog.SetParent(root);
        dialog.LocalScale = Vector3.One;
        dialog.LocalPosition = new Vector3(0, 0, depth);
        dialog.Active = true;
        dialog.Get<ScreenAdapter>()?.ReAdjust();
        dialog.Get<TierGachaRewardDialog>()!.ShowScoreReward([reward], scoreGrade, eventItemId, callback);
    }

    /// <summary>Keeps a view under its module name: hidden, below the root panel, at its own depth or at 0.</summary>
    public void initPanel(Component view, string moduleName, bool keepZ = false) => views.Keep(view, moduleName, keepZ);

    /// <summary>Makes one view of the start-up.</summary>
    public void Build(Type type, StartupViewAttribute entry) => views.Make(type, entry);

    /// <summary>Makes a hidden view with the mediator that is marked for it; later calls do nothing.</summary>
    public void MakeModule(string path) => views.MakeModule(path);

    /// <summary>The guild war's base with its mediator.</summary>
    public void loadGvGPrefabs() => MakeModule("Views/GvGBaseView");

    /// <summary>A new copy of a view file below the root panel; none, and a log line, when there is no such file.</summary>
    public ViewObject? AddView(string path, bool isShown = true, bool keepsDepth = false) => views.Add(path, isShown, keepsDepth);

    /// <summary>Lets the player choose between the quest modes.</summary>
    public void ShowQuestModeSelection(bool bShow)
    {
        if (views.Single("Views/QuestModeSelection")?.Get<QuestModeSelection>() is not { } selection)
            return;
        if (bShow)
            selection.SetContent();
        selection.SetActive(bShow);
    }

    /// <summary>Opens the terms of service.</summary>
    public void ShowToSView() => AddView("Views/TOSView");

    public void ShowGoogleQuestToast(string msg) => AddView("Views/GoogleQuestToast")?.Get<GoogleQuestToast>()!.SetContent(msg);

    /// <summary>Offers to move to another world.</summary>
    public void ShowServerMigration(int tarWorldId, ConfirmCallback callback)
    {
        string world = WorldName(tarWorldId);
        new ConfirmationVO(DataStr.getString("RoleMigration.Bulletin.01", world, world), "", ConfirmationVO.BUTTON_OK_CANCEL, callback)
        {
            okKey = DataStr.getString("RoleMigration.Button.01"),
            cancelKey = DataStr.getString("RoleMigration.Button.02"),
            frameType = 1,
        }.ShowConfirmView();
    }

    /// <summary>Says that the player's data has to move to another world.</summary>
    public void ShowForceServerMigration(int tarWorldId, ConfirmCallback callback) =>
        new ConfirmationVO(DataStr.getString("DataMigration.help", WorldName(tarWorldId)), "", ConfirmationVO.BUTTON_OK, callback) { frameType = 1 }
            .ShowConfirmView();

    /// <summary>Opens the daily quests after a short pause without touch.</summary>
    public void ShowDailyQuest(DailyQuestVO vo)
    {
        const float pause = 0.1f;

        DisableTouchForAWhile(pause);
        CallLater(() => Send(ApplicationFacade.NOTIFICATION_DAILY_QUEST_INFO, vo), pause);
    }

    private static string WorldName(int world) => DataStr.getString("world.name." + Utils.IntToString(world));
}
