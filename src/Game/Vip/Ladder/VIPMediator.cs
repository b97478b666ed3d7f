namespace Game.Vip.Ladder;

/// <summary>Opens the VIP screen and hands each reply to the tab that shows it.</summary>
[StartupMediator(97, ApplicationFacade.MODULE_VIP)]
public sealed class VIPMediator(VIPMainPage view) : ModuleMediator(NAME, view)
{
    public const string NAME = "VIP_mediator";

    private bool showNextIntro;
    private VIPGachaResultVO? gachaResultVO;
    private DeckItemVO? gachaTargetCard;

    private VIPSwitchTabsContainer Tabs => view.TabsContainer;

    public override string GetModuleName() => ApplicationFacade.MODULE_VIP;

    public override void OnRegister() => view.Closed += OnClose;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_deck");
        MainContainer.HideSideBar();
    }

    public override void OnModuleReturned(string lastModuleName)
    {
        if (lastModuleName == ApplicationFacade.MODULE_VIP_LEVEL_UP_ANIM)
            Miss(Change.Means);
    }

    /// <summary>A tab that stayed current would not ask for its content the next time.</summary>
    public override void OnModulePopup() => Tabs.Release();

    public void OnClose()
    {
        Tabs.Release();
        MainContainer.ShowScreenMask(false);
        SoundHelper.PlayDefaultBG();
        Pop();
    }

    /// <summary>
    /// Whoever pays rises, and finds more gifts open; a package may bring passes too. Another week or month has other gifts, and another
    /// window may have used the last pass.
    /// </summary>
    protected override Change LoadsAgainAfter => Change.Time | Change.Means | Change.Offer;

    /// <summary>A tab is still empty when the server wanted to know first whether a human plays.</summary>
    protected override void LoadAgain()
    {
        if (Tabs.CurrentTabItem == Tabs.Gift)
            VIPProxy.Instance.GetVIPGiftsList();
        else if (Tabs.CurrentTabItem == Tabs.Buy)
            VIPProxy.Instance.GetVIPPacksList();
        else if (Tabs.CurrentTabItem is VIPSwitchTabItem { ContentRoot.Active: false } empty)
            empty.OnSelected(true);
    }

    [Hears(ApplicationFacade.MODULE_VIP)]
    private void OpenPacks()
    {
        Open();
        view.AnimateBar(fromEmpty: true);
        view.ShowTab(EVIPTab.Buy);
    }

    [Hears(ApplicationFacade.VIP_OPEN_INTROS)]
    private void OpenLevels() => OpenLevels(atNext: false);

    [Hears(ApplicationFacade.VIP_OPEN_NEXT_INTROS)]
    private void OpenNextLevel() => OpenLevels(atNext: true);

    [Hears(ApplicationFacade.NOTIFICATION_GET_VIP_PACKS_REPLY)]
    private void ShowPacks(VIPPacksVO packs)
    {
        Open();
        Tabs.Buy.SetContent(packs);
    }

    [Hears(ApplicationFacade.NOTIFICATION_GET_VIP_INTROS_REPLY)]
    private void ShowLevels(VIPIntroVO intro)
    {
        Open();
        Tabs.Intro.SetContent(intro);
        view.ShowTab(EVIPTab.Intro);
        if (showNextIntro)
            Tabs.Intro.SelectNextItem();
        if (TutorialState.IsFirstStageOver)
            SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_vip_start");
    }

    [Hears(ApplicationFacade.NOTIFICATION_BUY_VIP_PACK_REPLY)]
    private void ShowGain() => view.AnimateBar(fromEmpty: false);

    [Hears(ApplicationFacade.NOTIFICATION_USE_VIP_ITEM_REPLY)]
    private void ShowUsedPass()
    {
        ShowGain();
        Tabs.Buy.PacksContent.OnUsePack();

        // There may be more of them.
        VIPProxy.Instance.GetVIPPacksList();
    }

    [Hears(ApplicationFacade.NOTIFICATION_GET_VIP_GIFTS_REPLY)]
    private void ShowGifts(VIPGiftPacksVO gifts)
    {
        Tabs.Gift.SetContent(gifts);
        view.ShowTab(EVIPTab.Gift);
    }

    [Hears(ApplicationFacade.NOTIFICATION_CLAIM_WEEKLY_GIFT_REPLY)]
    private void TellOfWeeklyGift() => ConfirmationExtension.GetConfirmationVOWithOneButton("vip.gift.receiveSuccess")
        .SetOkClickHandler(Tabs.Gift.WeeklyGiftView.OnClaimed)
        .ShowConfirmView();

    [Hears(ApplicationFacade.NOTIFICATION_CLAIM_MONTHLY_GIFT_REPLY)]
    private void RevealMonthlyCard(VIPGiftPacksVO claimed)
    {
        Tabs.Gift.MonthlyGiftView.SetContent(claimed.MonthlyPacks);
        Reveal(claimed.MonthlyPacks?.Packs?.FirstOrDefault()?.Items);
    }

    [Hears(ApplicationFacade.NOTIFICATION_GET_VIP_GACHA_REPLY)]
    private void ShowWheel(VIPGachaVO wheel)
    {
        wheel.VipGacha?.targetCardVO = gachaTargetCard;
        Tabs.Gacha.SetContent(wheel);
        view.ShowTab(EVIPTab.Gacha);
    }

    [Hears(ApplicationFacade.NOTIFICATION_VIP_SUMMON_REPLY)]
    private void StopWheel(VIPGachaResultVO result)
    {
        gachaResultVO = result;
        result.SummonPack = Tabs.Gacha.gachaData?.SummonPack;
        SendNotification(VipSummonDialMediator.STOP_ROLL, result);
    }

    [Hears(ApplicationFacade.VIP_GACHA_VIP_RETRY)]
    private void AskToRetry(DeckItemVO card) =>
        gachaResultVO?.AskToRetry(card, () => VIPProxy.Instance.VipGachaRetry(card, Tabs.Gacha.gachaData?.VipGacha?.TargetId ?? ""));

    [Hears(ApplicationFacade.NOTIFICATION_VIP_GACHA_RETRY_REPLY)]
    private void ShowRetry(GachaResultVO retry)
    {
        if (gachaResultVO is not { } turn)
            return;
        (turn.drop, turn.retryInfo) = (retry.drop, retry.retryInfo);
        (turn.gachaCanRetry, turn.gachaRetryCount, turn.gachaRetryMaxCount) = (retry.gachaCanRetry, retry.gachaRetryCount, retry.gachaRetryMaxCount);
        SendNotification(ApplicationFacade.NOTIFICATION_VIP_GACHA_RETRY_UPDATE, turn);
    }

    [Hears(ApplicationFacade.NOTIFICATION_VIP_SUMMON_HISTORY_REPLY)]
    private void ShowLastTurns(VipGachaEventsVO turns) => Tabs.Gacha.gachaRecentView.Show(turns.history);

    [Hears(ApplicationFacade.NOTIFICATION_VIP_EXCHANGE_REPLY)]
    private void RevealExchangedCard() => Reveal(Tabs.Gacha.gachaData?.ExchangePack?.reward);

    [Hears(ApplicationFacade.NOTIFICATION_CONFIRM_TARGET_GACHA_CARD_VIP)]
    private void Mark(TargetGachaMarkedVO mark)
    {
        gachaTargetCard = mark.targetCardVO;
        Tabs.Gacha.gachaData?.VipGacha?.targetCardVO = gachaTargetCard;
        Tabs.Gacha.updateGachaView();
    }

    [Hears(ApplicationFacade.GAME_TICK)]
    private void CountExchangeDown()
    {
        if (!isPeek || Tabs.CurrentTabItem != Tabs.Gacha || Tabs.Gacha.gachaData?.ExchangePack is not { } pack)
            return;
        Tabs.Gacha.exchangeView.updateLeftTime(pack.SecondsLeft);
        if (pack.timeLeft == 0 || pack.SecondsLeft > 0)
            return;
        // Asked for once, however long the answer takes.
        pack.timeLeft = 0;
        VIPProxy.Instance.GetVIPGachaList();
    }

    [Hears(ApplicationFacade.FTE_VIP_START_ROLL)]
    private void ScrollThroughLevels() => Tabs.Intro.startScroll();

    [Hears(ApplicationFacade.FTE_VIP_SHOW_DIALOG)]
    private void OfferFirstPass() => view.fteDialog.showDialog();

    [Hears(ApplicationFacade.FTE_PING_HINT_OBJECT)]
    private void PointAtPacks(string hint)
    {
        if (hint == "fte_vip_intro")
            SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT, Tabs.Buy.Object);
    }

    private void OpenLevels(bool atNext)
    {
        Open();
        view.ShowTab(EVIPTab.Intro);
        showNextIntro = atNext;
    }

    /// <summary>Not while the screen is there already, on top or under a celebration.</summary>
    private void Open()
    {
        if (view.Object.Shown)
            return;
        Push();
        SoundHelper.PlayBG(SoundName.BG_VIP_LOOP);
    }

    private void Reveal(List<QuestRewardNewVO>? rewards)
    {
        if (rewards is [{ card: { } card }, ..])
            SendNotification(ApplicationFacade.MODULE_VIP_GET_NEW_CARD, new List<DeckItemVO> { card });
    }
}
