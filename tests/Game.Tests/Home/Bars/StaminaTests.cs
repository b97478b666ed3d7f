using Game.Tests.App;

namespace Game.Tests.Home.Bars;

public sealed class StaminaTests : MainSceneTest
{
    private static ABP Bar => Container.apBp!;

    /// <summary>3 of 5 points, one every 300 s, the next in 120 s.</summary>
    [Theory]
    [InlineData(0, 3, 120), InlineData(119, 3, 1), InlineData(120, 4, 300), InlineData(419, 4, 1), InlineData(5000, 5, 0)]
    public void PointsComeBack(float seconds, int points, float untilNext)
    {
        var later = new RecoveringPoints(3, 5, 300, 120).After(seconds);
        Assert.Equal(points, later.Points);
        if (!later.IsFull)
            Assert.Equal(untilNext, later.UntilNext);
        Assert.Equal(3, new RecoveringPoints(3, 5, 0, 0).After(seconds).Points);
    }

    [Fact]
    public void TheBarTicksAndAnOldRecordDoesNotSetItBack()
    {
        SetPlayer(new PlayerInfo { curAP = 3, maxAP = 5, recoverAPSpeed = 30, recoverAP = 10, curBP = 7, maxBP = 7 });
        Bar.SetActive(true);
        Game.Step(1.5f);
        Assert.Equal(("3/5", "00:08"), (Bar.recoverLabelAP.lb_value!.Text, Bar.recoverLabelAP.countdown_value!.Text));
        Assert.True(Bar.countdown_ap_obj!.Shown);
        Assert.False(Bar.countdown_bp_obj!.Shown);

        Game.Step(10);
        Assert.Equal("4/5", Bar.recoverLabelAP.lb_value.Text);
        Bar.SetContent();
        Game.Step(1);
        Assert.Equal(("4/5", "00:27"), (Bar.recoverLabelAP.lb_value.Text, Bar.recoverLabelAP.countdown_value.Text));
    }

    [Fact]
    public void ABarAboveItsLimitShowsTheLimit()
    {
        SetPlayer(new PlayerInfo { curAP = 5, maxAP = 5, curBP = 66, maxBP = 55, recoverBPSpeed = 10 });
        Bar.SetActive(true);
        Game.Step(25);
        Assert.Equal(("55/55", 1f), (Bar.recoverLabelBP.lb_value!.Text, Bar.recoverLabelBP.slider_value!.Value));
    }

    [Theory]
    [InlineData(QuestMode.EQM_Normal, QuestMode.EQM_Undefined, true, 2, 1)]
    [InlineData(QuestMode.EQM_Nightmare, QuestMode.EQM_Undefined, false, 34, 33)]
    [InlineData(QuestMode.EQM_Normal, QuestMode.EQM_Nightmare, true, 34, 33)]
    [InlineData(QuestMode.EQM_Normal, QuestMode.EQM_Nightmare, false, 0, 0)]
    public void RefillsAreOfferedForTheAskedModeAndLeaveTheChosenOne(QuestMode chosen, QuestMode asked, bool isOpen, int forStamina, int forMana)
    {
        SetPlayer(new PlayerInfo { curAP = 1, maxAP = 5, curBP = 1, maxBP = 5, curNAP = 1, maxNAP = 5, curNBP = 1, maxNBP = 5 });
        PlayerInfoProxy.Instance!.UpdateQuestModeLockedFlag(isOpen ? 1 << (int)QuestMode.EQM_Nightmare : 0);
        PlayerSettingsProxy.crtQuestMode = chosen;
        var prompt = new Prompt(chosen);
        ApplicationFacade.Instance.RegisterMediator(prompt);

        ABP.TryToUseAPItem(canUseDirectly: true, questMode: asked);
        ABP.TryToUseBPItem(canUseDirectly: false, questMode: asked);

        Assert.Equal(forStamina == 0 ? [] : [forStamina, forMana], prompt.Items);
        Assert.Equal(chosen, PlayerSettingsProxy.crtQuestMode);
    }

    [Theory]
    [InlineData(false, "nightmare.mode.locked")]
    [InlineData(true, "error.10154")]
    public void WhoMayNotDrinkReadsWhy(bool isOpen, string reason)
    {
        SetPlayer(new PlayerInfo { curNAP = 5, maxNAP = 5 });
        PlayerInfoProxy.Instance!.UpdateQuestModeLockedFlag(isOpen ? 1 << (int)QuestMode.EQM_Nightmare : 0);
        string? text = null;
        ApplicationFacade.Instance.RegisterMediator(new Reader(message => text = message));

        ABP.TryToUseAPItem(canUseDirectly: false, showFullError: true, questMode: QuestMode.EQM_Nightmare);

        Assert.Contains(reason, text);
    }

    [Fact]
    public void AFullBarSaysWhatVipAdds()
    {
        GDSProxy.Instance.gdsVO = new GDSVO { VIPAPIncreasement = [0, 0, 1000], VIPImproveRecovery = [0, 0, 1500] };
        DataStr.initData((Dictionary<string, object?>)Json.ReadTree(
            """{"chrome":{"stamina":{"confirmation":"Full."}},"vip":{"staminamana":{"text":{"tips":"VIP {0}: {1} more, {2}%"}}}}""")!);
        SetPlayer(new PlayerInfo { curAP = 110, maxAP = 110, VIPLV = 3, VIPLeftSecs = 0 });
        string? text = null;
        ApplicationFacade.Instance.RegisterMediator(new Reader(message => text = message));

        Bar.OnClickAP();

        Assert.Equal("Full.\n[C8C8C8]VIP 3: 10 more, 15%", text);
    }

    private static void SetPlayer(PlayerInfo player) => Send(ApplicationFacade.USER_INFO_UPDATE, player);

    /// <summary>Stands for the use-item prompt.</summary>
    private sealed class Prompt(QuestMode chosen) : Mediator("Prompt")
    {
        public List<int> Items { get; } = [];

        public override IList<string> ListNotificationInterests() => [ApplicationFacade.MODULE_USE_ITEM_PROMPT];

        public override void HandleNotification(INotification notification)
        {
            Assert.Equal(chosen, PlayerSettingsProxy.crtQuestMode);
            Items.Add(((UseItemConfirmationVO)notification.Body!).itemID);
        }
    }

    private sealed class Reader(Action<string?> read) : Mediator("Reader")
    {
        public override IList<string> ListNotificationInterests() => [ApplicationFacade.SHOW_CONFIRMATION];

        public override void HandleNotification(INotification notification) => read((notification.Body as ConfirmationVO)?.description);
    }
}
