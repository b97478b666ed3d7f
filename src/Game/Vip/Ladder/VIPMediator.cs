namespace Game.Vip.Ladder;

/// <summary>Opens the VIP screen and hands each reply to the tab that shows it.</summary>
[StartupMediator(97, ApplicationFacade.MODULE_VIP)]
public class VIPMediator(VIPMainPage view) : ModuleMediator(NAME, view)
{
    public const string NAME = "VIP_mediator";

    /// <summary>A new level was celebrated over this screen, which has to catch up.</summary>
    public static bool needRefresh;

    private bool showNextIntro;
    private VIPGachaResultVO? gachaResultVO;
    private DeckItemVO? gachaTargetCard;

    private VIPSwitchTabsContainer Tabs => view.TabsContainer;

    public override string GetModuleName() => ApplicationFacade.MODULE_VIP;

    public override void OnRegister() => view.Closed += OnClose;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.MODULE_VIP,
        ApplicationFacade.VIP_OPEN_INTROS,
        ApplicationFacade.VIP_OPEN_NEXT_INTROS,
        ApplicationFacade.NOTIFICATION_GET_VIP_PACKS_REPLY,
        ApplicationFacade.NOTIFICATION_GET_VIP_INTROS_REPLY,
        ApplicationFacade.NOTIFICATION_GET_VIP_GIFTS_REPLY,
        ApplicationFacade.NOTIFICATION_GET_VIP_GACHA_REPLY,
        ApplicationFacade.NOTIFICATION_BUY_VIP_PACK_REPLY,
        ApplicationFacade.NOTIFICATION_USE_VIP_ITEM_REPLY,
        ApplicationFacade.NOTIFICATION_CLAIM_WEEKLY_GIFT_REPLY,
        ApplicationFacade.NOTIFICATION_CLAIM_MONTHLY_GIFT_REPLY,
        ApplicationFacade.NOTIFICATION_VIP_SUMMON_REPLY,
        ApplicationFacade.VIP_GACHA_VIP_RETRY,
        ApplicationFacade.NOTIFICATION_VIP_GACHA_RETRY_REPLY,
        ApplicationFacade.NOTIFICATION_VIP_SUMMON_HISTORY_REPLY,
        ApplicationFacade.NOTIFICATION_VIP_EXCHANGE_REPLY,
        ApplicationFacade.NOTIFICATION_CONFIRM_TARGET_GACHA_CARD_VIP,
        ApplicationFacade.FTE_VIP_START_ROLL,
        ApplicationFacade.FTE_VIP_SHOW_DIALOG,
        ApplicationFacade.FTE_PING_HINT_OBJECT,
        ApplicationFacade.GAME_TICK,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        HandleLadder(notification);
        HandleGifts(notification);
        HandleWheel(notification);
    }

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_deck");
        MainContainer.HideSideBar();
        if (needRefresh)
        {
            needRefresh = false;
            view.RefreshPlayerStatus();
            VIPProxy.Instance.GetVIPPacksList();
        }
        if (Tabs.CurrentTabItem == Tabs.Gacha)
            Tabs.Gacha.updateGachaView();

        // Last, for the celebration covers this screen.
        PlayerInfoProxy.Instance?.VIPLevelUpEventProcess();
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

    private void HandleLadder(INotification notification)
    {
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.MODULE_VIP, _):
                Open();
                view.AnimateBar(fromEmpty: true);
                view.ShowTab(EVIPTab.Buy);
                break;
            case (ApplicationFacade.VIP_OPEN_INTROS or ApplicationFacade.VIP_OPEN_NEXT_INTROS, _):
                Open();
                view.ShowTab(EVIPTab.Intro);
                showNextIntro = notification.Name == ApplicationFacade.VIP_OPEN_NEXT_INTROS;
                break;
            case (ApplicationFacade.NOTIFICATION_GET_VIP_PACKS_REPLY, VIPPacksVO packs):
                Open();
                Tabs.Buy.SetContent(packs);
                break;
            case (ApplicationFacade.NOTIFICATION_GET_VIP_INTROS_REPLY, VIPIntroVO intro):
                ShowIntro(intro);
                break;
            case (ApplicationFacade.NOTIFICATION_BUY_VIP_PACK_REPLY or ApplicationFacade.NOTIFICATION_USE_VIP_ITEM_REPLY, _):
                view.AnimateBar(fromEmpty: false);
                view.RefreshPlayerStatus();
                if (notification.Name != ApplicationFacade.NOTIFICATION_USE_VIP_ITEM_REPLY)
                    break;
                Tabs.Buy.PacksContent.OnUsePack();

                // There may be more of them.
                VIPProxy.Instance.GetVIPPacksList();
                break;
            case (ApplicationFacade.FTE_VIP_START_ROLL, _):
                Tabs.Intro.startScroll();
                break;
            case (ApplicationFacade.FTE_VIP_SHOW_DIALOG, _):
                view.fteDialog.showDialog();
                break;
            case (ApplicationFacade.FTE_PING_HINT_OBJECT, "fte_vip_intro"):
                SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT, Tabs.Buy.Object);
                break;
        }
    }

    private void HandleGifts(INotification notification)
    {
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.NOTIFICATION_GET_VIP_GIFTS_REPLY, VIPGiftPacksVO gifts):
                Tabs.Gift.SetContent(gifts);
                view.ShowTab(EVIPTab.Gift);
                break;
            case (ApplicationFacade.NOTIFICATION_CLAIM_WEEKLY_GIFT_REPLY, _):
                ConfirmationExtension.GetConfirmationVOWithOneButton("vip.gift.receiveSuccess")
                    .SetOkClickHandler(Tabs.Gift.WeeklyGiftView.OnClaimed)
                    .ShowConfirmView();
                break;
            case (ApplicationFacade.NOTIFICATION_CLAIM_MONTHLY_GIFT_REPLY, VIPGiftPacksVO claimed):
                Tabs.Gift.MonthlyGiftView.SetContent(claimed.MonthlyPacks);
                Reveal(claimed.MonthlyPacks?.Packs?.FirstOrDefault()?.Items);
                break;
        }
    }

    private void HandleWheel(INotification notification)
    {
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.NOTIFICATION_GET_VIP_GACHA_REPLY, VIPGachaVO wheel):
                wheel.VipGacha?.targetCardVO = gachaTargetCard;
                Tabs.Gacha.SetContent(wheel);
                view.ShowTab(EVIPTab.Gacha);
                break;
            case (ApplicationFacade.NOTIFICATION_VIP_SUMMON_REPLY, VIPGachaResultVO result):
                gachaResultVO = result;
                result.SummonPack = Tabs.Gacha.gachaData?.SummonPack;
                SendNotification(VipSummonDialMediator.STOP_ROLL, result);
                break;
            case (ApplicationFacade.VIP_GACHA_VIP_RETRY, DeckItemVO card):
                gachaResultVO?.AskToRetry(card, () => VIPProxy.Instance.VipGachaRetry(card, Tabs.Gacha.gachaData?.VipGacha?.TargetId ?? ""));
                break;
            case (ApplicationFacade.NOTIFICATION_VIP_GACHA_RETRY_REPLY, GachaResultVO retry) when gachaResultVO is { } turn:
                (turn.drop, turn.retryInfo) = (retry.drop, retry.retryInfo);
                (turn.gachaCanRetry, turn.gachaRetryCount, turn.gachaRetryMaxCount) = (retry.gachaCanRetry, retry.gachaRetryCount, retry.gachaRetryMaxCount);
                SendNotification(ApplicationFacade.NOTIFICATION_VIP_GACHA_RETRY_UPDATE, turn);
                break;
            case (ApplicationFacade.NOTIFICATION_VIP_SUMMON_HISTORY_REPLY, VipGachaEventsVO turns):
                Tabs.Gacha.gachaRecentView.Show(turns.history);
                break;
            case (ApplicationFacade.NOTIFICATION_VIP_EXCHANGE_REPLY, _):
                Reveal(Tabs.Gacha.gachaData?.ExchangePack?.reward);
                Tabs.Gacha.updateGachaView();
                break;
            case (ApplicationFacade.NOTIFICATION_CONFIRM_TARGET_GACHA_CARD_VIP, TargetGachaMarkedVO mark):
                gachaTargetCard = mark.targetCardVO;
                Tabs.Gacha.gachaData?.VipGacha?.targetCardVO = gachaTargetCard;
                Tabs.Gacha.updateGachaView();
                break;
            case (ApplicationFacade.GAME_TICK, _):
                handleVipExchangeTick();
                break;
        }
    }

    /// <summary>Not while the screen is there already, on top or under a celebration.</summary>
    private void Open()
    {
        if (view.Object.Shown)
            return;
        Push();
        SoundHelper.PlayBG(SoundName.BG_VIP_LOOP);
    }

    private void ShowIntro(VIPIntroVO intro)
    {
        Open();
        Tabs.Intro.SetContent(intro);
        view.ShowTab(EVIPTab.Intro);
        if (showNextIntro)
            Tabs.Intro.SelectNextItem();
        if (TutorialState.IsFirstStageOver)
            SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_vip_start");
    }

    private void Reveal(List<QuestRewardNewVO>? rewards)
    {
        if (rewards is [{ card: { } card }, ..])
            SendNotification(ApplicationFacade.MODULE_VIP_GET_NEW_CARD, new List<DeckItemVO> { card });
    }

    private void handleVipExchangeTick()
    {
        if (Tabs.CurrentTabItem != Tabs.Gacha || Tabs.Gacha.gachaData?.ExchangePack is not { } pack)
            return;
        Tabs.Gacha.summonView.UpdateCost();
        Tabs.Gacha.exchangeView.updateLeftTime(--pack.timeLeft);
        if (pack.timeLeft == 0)
            VIPProxy.Instance.GetVIPGachaList();
    }
}
