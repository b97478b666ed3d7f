namespace Game.Inventory.Gifts;

/// <summary>One to four rewards under a title. Each screen that needs it keeps one of its own.</summary>
public sealed class TierGachaRewardDialog : ScreenDialog
{
    /// <summary>What "reward_dialog_closed" carries.</summary>
    public const int CLOSED_SCORE = 0;

    public const int CLOSED_PLAIN = 1;

    public ViewObject MultiRewardsRoot = null!;
    public ViewObject rewardContainer = null!;
    public List<ExtraReward> rewards = [];
    public ExtraReward SingleReward = null!;
    public ViewObject AdditionRewardTitleRoot = null!;
    public Label TitleText = null!;
    public ViewObject CityEventRewardTitleRoot = null!;
    public Label TitleTextForCityEvent = null!;
    public ItemIcon IconTex = null!;

    /// <summary>The width of the full row.</summary>
    public float gridWidth;

    /// <summary>Runs once, when the player closes the dialog.</summary>
    [SetByCode] public Action? closeCallback;

    private float initGridPosX;

    /// <param name="gradeScore">From 1 on, the title names this score of a city event ...</param>
    /// <param name="eventItemId">... beside the icon of this item, unless it is negative.</param>
    public void setRewards(IReadOnlyList<QuestRewardNewVO>? won, int gradeScore = -1, int eventItemId = -1)
    {
        if (won == null)
            return;

        ShowTitle(gradeScore, eventItemId);
        bool isSingle = won.Count == 1;
        SingleReward.SetActive(isSingle);
        MultiRewardsRoot.Active = !isSingle;
        if (isSingle)
        {
            SingleReward.reward.SetContentCustomly(won[0], showName: true);
            return;
        }

        int empty = Math.Max(rewards.Count - won.Count, 0);
        rewardContainer.LocalPosition = rewardContainer.LocalPosition with { X = initGridPosX + gridWidth / rewards.Count / 2 * empty };
        for (int i = 0; i < rewards.Count; i++)
        {
            rewards[i].SetActive(i < won.Count);
            rewards[i].reward.SetContentCustomly(won.ElementAtOrDefault(i));
        }
    }

    public void SetTitleText(string key) => TitleText.Text = DataStr.getString(key);

    public void show(bool isShown) => SetActive(isShown);

    public void onCloseClick()
    {
        ApplicationFacade.Instance.SendNotification(
            ApplicationFacade.REWARD_DIALOG_CLOSED, CityEventRewardTitleRoot.Active ? CLOSED_SCORE : CLOSED_PLAIN);
        show(false);
        var closed = closeCallback;
        closeCallback = null;
        closed?.Invoke();
    }

    public void ShowScoreReward(List<QuestRewardNewVO> won, int scoreGrade, int eventItemId, Action? closed)
    {
        setRewards(won, scoreGrade, eventItemId);
        closeCallback = closed;
        show(true);
    }

    protected override void Created() => initGridPosX = rewardContainer.LocalPosition.X;

    protected override void Enabled() => MainContainer.ShowScreenMask(true, owner: this);

    protected override void Disabled() => MainContainer.ShowScreenMask(false);

    private void ShowTitle(int gradeScore, int eventItemId)
    {
        bool isScore = gradeScore >= 1;
        AdditionRewardTitleRoot.Active = !isScore;
        CityEventRewardTitleRoot.Active = isScore;
        if (!isScore)
            return;

        TitleTextForCityEvent.Text = $"{Utils.IntToString(gradeScore)} {DataStr.getString("sidebar.arena.rewards")}";
        if (eventItemId >= 0)
            IconTex.ShowItem(eventItemId);
        else
            IconTex.Clear();
    }
}
