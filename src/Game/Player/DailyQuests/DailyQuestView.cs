namespace Game.Player.DailyQuests;

/// <summary>A tab for each of the day's quests, the chosen one on a parchment, and below it what claiming several brings.</summary>
[StartupView(92, ApplicationFacade.MODULE_DAILY_QUEST, KeepsDepth = true)]
public sealed class DailyQuestView : Component
{
    public const string DQ_CLOSE = "dq_close";
    public const string DQ_HELP = "dq_help";
    public const string DQ_CLAIM = "dq_claim";
    public const string DQ_REFRESH = "dq_refresh";
    public const string DQ_CHOOSE_MISSION = "dq_choose_mission";
    public const string DQ_BUY_VIP = "dq_buy_vip";

    private static readonly string[] Rarities = ["C", "UC", "R", "SR", "UR", "L"];

    public DailyQuestCheckbox[] tabs = [];
    public DailyQuestReward[] steps = [];
    public ViewObject missionPanel = null!;
    public Label nameLabel = null!;
    public Label rarityLabel = null!;
    public Sprite raritySeal = null!;
    public Label goalLabel = null!;
    public Label descLabel = null!;
    public RewardStrip rewards = null!;
    public PictureButton claimButton = null!;
    public PictureButton refreshButton = null!;
    public Label refreshLabel = null!;
    public Label noticeLabel = null!;
    public ViewObject helpPanel = null!;
    public OTA_Texture helpPicture = null!;

    [SetByCode, NotCopied] public IActionHandler? actionHandler;

    private int refreshesLeft;

    public DailyQuestMissionVO? CurrentMission { get; private set; }

    public void SetContent(DailyQuestVO quests)
    {
        refreshesLeft = quests.refreshCount;
        refreshLabel.Text = DataStr.getString("dailyQuest.main.refreshTimes", quests.refreshCount, quests.totalCount);
        for (int i = 0; i < tabs.Length; i++)
            tabs[i].SetContent(i, quests.m_mission?.ElementAtOrDefault(i), tab => Act(DQ_CHOOSE_MISSION, tab));

        var extras = quests.completeRewards ?? [];
        for (int i = 0; i < steps.Length; i++)
        {
            steps[i].SetActive(i < extras.Count);
            if (i < extras.Count)
                steps[i].SetContent(extras[i].FirstOrDefault(), extras.Count, i, isDone: i < quests.completedCount);
        }
    }

    public void SetDetailContent(DailyQuestMissionVO mission)
    {
        CurrentMission = mission;
        string id = Utils.IntToString(mission.missionID);
        nameLabel.Text = DataStr.getString("dailyQuest.name." + id);
        descLabel.Text = DataStr.getString("dailyQuest.desc." + id);
        goalLabel.Text = string.Join('\n', (mission.goals ?? []).Select(goal => DataStr.getString(goal.desc ?? "", goal.args?.ToArray())));
        if (Rarities.ElementAtOrDefault(mission.missionRarity) is { } rarity)
            (rarityLabel.Text, raritySeal.SpriteName) = (rarity, "dailyquest_seal_" + rarity);
        ShowRewards(mission.rewards);

        claimButton.isEnabled = mission.claimState == DailyQuestMissionVO.CLAIMABLE;
        claimButton.Caption?.Text =
            DataStr.getString(mission.claimState == DailyQuestMissionVO.CLAIMED ? "dailyQuest.main.claimed" : "dailyQuest.main.claim");
        noticeLabel.SetActive(mission.missionState == 0);

        // Without swaps left it only looks disabled: a tap tells the player why.
        refreshButton.NormalSprite = refreshButton.HoverSprite = refreshesLeft > 0 ? "button_nest_yellow" : "button_nest_disabled";
        refreshButton.isEnabled = mission.missionState != 0;
        refreshButton.UpdateImage();
        ShowPage(mission.index - 1);
    }

    public void SetHelpContent()
    {
        ForgetMission();
        ShowPage(-1);
        helpPicture.SetMiscRes("dailyQuestHelpImage");
    }

    public void ForgetMission() => CurrentMission = null;

    /// <param name="tab">-1 for the help.</param>
    private void ShowPage(int tab)
    {
        missionPanel.Active = tab >= 0;
        helpPanel.Active = tab < 0;
        for (int i = 0; i < tabs.Length; i++)
            tabs[i].SetChosen(i == tab);
    }

    private void ShowRewards(List<QuestRewardNewVO>? entries)
    {
        rewards.SetRewards(entries);
        foreach (var cell in rewards.Cells)
        {
            cell.openCardProfile = false;
            TouchEvents.Of(cell).Click = _ => OpenCard(cell.Data?.card);
        }

        static void OpenCard(DeckItemVO? card)
        {
            if (card != null)
                ApplicationFacade.Instance.SendNotification(ApplicationFacade.SHOW_CARD_BROWSER_FROM_GACHA, card);
        }
    }

    private void onClose() => Act(DQ_CLOSE);

    private void onHelp() => Act(DQ_HELP);

    private void onClaim() => Act(DQ_CLAIM);

    private void onRefresh() => Act(DQ_REFRESH);

    private void onBuy() => Act(DQ_BUY_VIP);

    private void Act(string action, object? data = null)
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        actionHandler?.handleAction(action, data);
    }
}
