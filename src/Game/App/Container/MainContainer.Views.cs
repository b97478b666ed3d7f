namespace Game.App.Container;

// Views that are made when first asked for.
public partial class MainContainer
{
    private readonly HashSet<string> madeModules = [];
    private ViewObject? questModeSelection;
    private ViewObject? scoreReward;

    /// <summary>The guild war's base with its mediator.</summary>
    public void loadGvGPrefabs() => MakeModule("Views/GvGBaseView");

    /// <summary>Lets the player choose between the quest modes.</summary>
    public void ShowQuestModeSelection(bool bShow)
    {
        if (!questModeSelection.IsAlive())
            questModeSelection = AddView("Views/QuestModeSelection", isShown: false, keepsDepth: true);
        if (questModeSelection == null)
            return;
        if (bShow)
            questModeSelection.Get<QuestModeSelection>()!.SetContent();
        questModeSelection.Active = bShow;
    }

    /// <summary>Opens the terms of service.</summary>
    public void ShowToSView() => AddView("Views/TOSView");

    public static void ShowCastleStory() => (GetViewByName(ApplicationFacade.MODULE_CASTLE_STORY) as CastleStory)?.Show();

    public static void CloseCastleStory() => (GetViewByName(ApplicationFacade.MODULE_CASTLE_STORY) as CastleStory)?.Close();

    /// <summary>Shows the reward of a score step of a city event above <paramref name="root"/>.</summary>
    public static void ShowCityEventScoreReward(
        QuestRewardNewVO reward, int scoreGrade, int eventItemId, ViewObject root, Action? callback = null) =>
        instance?.ShowScoreReward([reward], scoreGrade, eventItemId, root, callback);

    /// <summary>The player's record; none before the player model exists.</summary>
    public static PlayerInfo? GetPlayerInfo() => PlayerInfoProxy.GetPlayerInfo();

    /// <summary>Makes a hidden view with the mediator that is marked for it; later calls do nothing.</summary>
    public void MakeModule(string path)
    {
        if (madeModules.Contains(path))
            return;
        if (StartupTables.FindOnDemandMediator(path) is not { } mediator)
        {
            Log.Error($"No mediator waits for the view \"{path}\"");
            return;
        }

        if (AddView(path, isShown: false) is not { } view)
            return;
        madeModules.Add(path);
        Type wanted = mediator.GetConstructors()[0].GetParameters()[0].ParameterType;
        InitViewCommand.Register(mediator, view.Components.First(wanted.IsInstanceOfType));
    }

    /// <summary>A new copy of a view file below the root panel; none, and a log line, when there is no such file.</summary>
    public ViewObject? AddView(string path, bool isShown = true, bool keepsDepth = false)
    {
        if (Resources.Template(path) is not { } template)
        {
            Log.Error($"There is no view \"{path}\"");
            return null;
        }

        // Without a parent it doesn't live yet, so that a view made hidden is never shown for a moment.
        ViewObject view = template.CopyInPlace(null);
        view.Active = isShown;
        view.LocalPosition = new Vector3(0, 0, keepsDepth ? template.LocalPosition.Z : 0);
        view.LocalScale = Vector3.One;
        view.SetParent(RootPanel.Object);
        return view;
    }

    private void ShowScoreReward(List<QuestRewardNewVO> rewards, int scoreGrade, int eventItemId, ViewObject root, Action? closed)
    {
        if (!scoreReward.IsAlive())
            scoreReward = AddView("Views/TierGachaRewardDialog", isShown: false, keepsDepth: true);
        if (scoreReward == null || !root.IsAlive())
            return;
        float depth = scoreReward.LocalPosition.Z;
        scoreReward.SetParent(root);
        scoreReward.LocalScale = Vector3.One;
        scoreReward.LocalPosition = new Vector3(0, 0, depth);
        scoreReward.Active = true;
        scoreReward.Get<ScreenAdapter>()?.ReAdjust();
        scoreReward.Get<TierGachaRewardDialog>()!.ShowScoreReward(rewards, scoreGrade, eventItemId, closed);
    }
}
