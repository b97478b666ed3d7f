namespace Game.Vip.Summons;

/// <summary>The summon screen: sends summons and hands their results to the reveal or the summary.</summary>
[StartupMediator(2, ApplicationFacade.MODULE_GACHA)]
public class GachaPanelMediator : ModuleMediator
{
    public const string NAME = "GachaPanelMediator";
    public const string NOT_ENOUGH_COST = "not_enough_cost";
    public const string RETRY_GACHA = "gacha_mediator_retry_gacha";

    /// <summary>A card of so many stars is a good moment to ask for a rating.</summary>
    private const int RareStars = 5;

    private const float RefreshDelay = 0.1f;

    private readonly GachaPanelView view;
    private readonly Dictionary<string, DeckItemVO?> targetCardList = [];
    private GachaListVO? data;
    private GachaResultVO? gachaResult;
    private string targetid = "";
    private bool bShowAppRating;
    private bool havePopedExtraRewards;

    /// <summary>The extra rewards are those for emptying a box.</summary>
    private bool areFinalRewards;

    private bool needGetGachaInfo;
    private bool moduleOnTop;

    public GachaPanelMediator(GachaPanelView view) : base(NAME, view)
    {
        this.view = view;
        view.listItemClickHandler = Summon;
        view.extraBonusCardClickCallBack = KeepPosition;
        view.OfferEnded = RefreshOffers;
    }

    private static GachaProxy Summons => ProxyManager.GetProxy<GachaProxy>()!;

    public override string GetModuleName() => ApplicationFacade.MODULE_GACHA;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.GET_GACHA_OK,
        ApplicationFacade.DO_GACHA_OK,
        ApplicationFacade.GACHA_VIP_RETRY,
        RETRY_GACHA,
        NOT_ENOUGH_COST,
        ApplicationFacade.NOTIFICATION_CONFIRM_TARGET_GACHA_CARD,
        ApplicationFacade.REFRESH_GACHA_PANEL,
        ApplicationFacade.REFRESH_GACHA_PANEL_IMMEDIATELY,
        ApplicationFacade.ITEM_LIST_UPDATED,
        ApplicationFacade.GET_GACHA_EVENT,
        ApplicationFacade.FTE_PING_HINT_OBJECT,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.GET_GACHA_OK, GachaListVO list):
                Open(list);
                break;
            case (ApplicationFacade.DO_GACHA_OK, GachaResultVO result):
                TakeResult(result);
                break;
            case (ApplicationFacade.GACHA_VIP_RETRY, DeckItemVO card):
                gachaResult?.AskToRetry(card, () => Summons.DoGachaVipRetry(card, targetid));
                break;
            case (RETRY_GACHA, _):
                SummonAgain();
                break;
            case (NOT_ENOUGH_COST, string kind):
                SummonCost.TellMissing(kind);
                break;
            case (ApplicationFacade.NOTIFICATION_CONFIRM_TARGET_GACHA_CARD, TargetGachaMarkedVO { gachaId: { } offerId } mark):
                targetCardList[offerId] = mark.targetCardVO;
                break;
            case (ApplicationFacade.REFRESH_GACHA_PANEL, bool isStale):
                needGetGachaInfo = isStale;
                break;
            case (ApplicationFacade.REFRESH_GACHA_PANEL_IMMEDIATELY, bool isStale):
                needGetGachaInfo = isStale;
                if (isStale)
                    view.CallLater(RefreshIfShown, RefreshDelay);
                break;
            case (ApplicationFacade.ITEM_LIST_UPDATED, _) when moduleOnTop:
                KeepPosition();
                ShowOffers();
                break;
            case (ApplicationFacade.GET_GACHA_EVENT, GachaEventsVO recent):
                view.gachaRecentView.Show(recent.events);
                break;
            case (ApplicationFacade.FTE_PING_HINT_OBJECT, string name) when isActive:
                view.pingFTEObjext(name);
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        if (needGetGachaInfo)
        {
            needGetGachaInfo = false;
            Summons.GetGacha(GachaProxy.NoFocus);
            return;
        }

        moduleOnTop = true;

        // Left set, it would offer a retry in the next summary of any other mode.
        Summons.isMultiSummary = false;
        MainContainer.SetBackground("Bg/bg_gacha");
        ShowOffers();
        ShowExtraRewards();
        if (!havePopedExtraRewards)
            CheckAppRating();
        AssetPool.Instance.Release(AssetPoolId.CARD_640);
        if (PlayerInfoProxy.GetPlayerInfo() is { globalPackChanged: true })
            SendNotification(ApplicationFacade.SET_SIDE_BAR_TIP, new SideButtonTipVO("inventory", 0));
        if (TutorialState.IsFirstStageOver)
            SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_currency_gacha");
        SendNotification(ApplicationFacade.NOTIFICATION_GET_INTERSTITIAL_ADS);
    }

    /// <summary>The advertised card is another one each day, and so are some offers.</summary>
    protected override void OnNewDay() => RefreshOffers();

    public override void OnModuleSwitchedOut()
    {
        moduleOnTop = false;
        KeepPosition();
        SendNotification(ApplicationFacade.HIDE_SIDE_TOOL_BAR_TIP);
    }

    private void Open(GachaListVO list)
    {
        // Before the list is kept, for leaving the screen takes its wish to scroll away.
        if (isActive)
            Pop(bShowNext: false);
        (data, needGetGachaInfo) = (list, false);
        list.gacha?.ForEach(offer => offer.Prepare());
        Push();
        SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_gacha_list");
    }

    /// <summary>At once, or when what covers the offers is closed.</summary>
    private void RefreshOffers()
    {
        KeepPosition();
        needGetGachaInfo = true;
        if (isPeek)
            RefreshIfShown();
    }

    private void RefreshIfShown()
    {
        if (isActive && needGetGachaInfo)
            OnModuleSwitchedIn();
    }

    private void KeepPosition() => data?.resetPosition = Summons.resetPosition = false;

    private void ShowOffers()
    {
        if (data == null)
            return;
        foreach (GachaItemVO offer in data.gacha ?? [])
            offer.targetCardVO = targetCardList.GetValueOrDefault(offer.gachaId ?? "");
        view.SetContent(data, data.resetPosition);
    }

    private void ShowExtraRewards()
    {
        if (Summons.extraRewards is not { Count: > 0 } rewards || havePopedExtraRewards)
            return;
        (havePopedExtraRewards, Summons.extraRewards) = (true, null);
        if (areFinalRewards)
            view.ShowFinalRewards(rewards, CheckAppRating);
        else
            view.showExtraRewards(rewards, CheckAppRating);
    }

    private void CheckAppRating()
    {
        havePopedExtraRewards = false;
        if (!bShowAppRating)
            return;
        bShowAppRating = false;
        SendNotification(ApplicationFacade.MODULE_APP_RATING);
    }

    private void Summon(GachaItemVO offer)
    {
        targetid = offer.TargetId;
        if (offer.isBoxGacha)
            Summons.DoBoxGacha(offer.gachaId);
        else
            Summons.DoGacha(offer.gachaId, targetid);
        Summons.isMultiSummary = false;
        Summons.isMultiShow = offer.cost is [{ costType: SummonCost.SummonStone }, ..];
        Summons.LastGachaItem = offer;
    }

    private void SummonAgain()
    {
        if (Summons.LastGachaItem is not { cost: [var option, ..] } offer)
            return;
        if (SummonCost.Of(option) is { IsShort: true } cost)
            SummonCost.TellMissing(cost.Kind);
        else
            Summon(offer);
    }

    private void TakeResult(GachaResultVO result)
    {
        gachaResult = result;
        Summons.extraRewards = result.rewardItems ?? Summons.extraRewards;
        Summons.AddExtraRewards(result.comprewardItems);
        areFinalRewards = result.comprewardItems is { Count: > 0 };
        if (result.nextTier is { } next && data?.gacha?.FindIndex(offer => offer.gachaId == result.curGachaId) is >= 0 and int index)
        {
            next.Prepare();
            data.gacha[index] = next;
        }

        List<DeckItemVO> cards = result.drop?.cardList ?? [];
        if (cards.Count + (result.drop?.equipList?.Count ?? 0) > 1)
            RevealBatch(result);
        else
            RevealSingle(result, cards.FirstOrDefault());

        if (cards.Exists(card => card.star >= RareStars))
        {
            bShowAppRating = true;
            SendNotification(ApplicationFacade.NOTIFICATION_INTERSTITIAL_ADS_TYPE, INTERSTITIALADS_TRIGGERTYPE.Star5_Summon);
        }
        ShowOffers();
    }

    private void RevealBatch(GachaResultVO result)
    {
        (Summons.isMultiSummary, Summons.isSingleGacha) = (true, false);
        if (Summons.isMultiShow)
            SendNotification(ApplicationFacade.MODULE_GET_NEW_CARD, result.drop);
        else
            SendNotification(ApplicationFacade.MODULE_GACHA_SUMMARY, result);
    }

    /// <summary>With a summary open, this is a retry of one of its cards.</summary>
    private void RevealSingle(GachaResultVO result, DeckItemVO? card)
    {
        // A retry from a card's profile leaves that profile without its card.
        SendNotification(ApplicationFacade.MENU_OPTION_CARD_BROWSER_BACK);
        Summons.isSingleGacha = !Summons.isMultiSummary;
        if (card != null && Summons.isSingleGacha)
            Summons.lastGachaId = card.id;
        SendNotification(ApplicationFacade.MODULE_GET_NEW_CARD, result.drop);
        if (Summons.isMultiSummary)
            SendNotification(ApplicationFacade.VIP_RETRY_MULTI_REPLACE, result);
    }
}
