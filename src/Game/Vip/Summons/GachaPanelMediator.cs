namespace Game.Vip.Summons;

/// <summary>The summon screen: sends summons and hands their results to the reveal or the summary.</summary>
[StartupMediator(2, ApplicationFacade.MODULE_GACHA)]
public sealed class GachaPanelMediator : ModuleMediator
{
    public const string NAME = "GachaPanelMediator";
    public const string NOT_ENOUGH_COST = "not_enough_cost";
    public const string RETRY_GACHA = "gacha_mediator_retry_gacha";

    /// <summary>A card with this many stars is a good moment to ask for a rating.</summary>
    private const int RareStars = 5;

    private const float RefreshDelay = 0.1f;

    private readonly GachaPanelView view;
    private readonly Dictionary<string, DeckItemVO?> targetCardList = [];
    private GachaListVO? data;
    private GachaResultVO? gachaResult;
    private string targetid = "";
    private bool bShowAppRating;
    private bool needGetGachaInfo;

    public GachaPanelMediator(GachaPanelView view) : base(NAME, view)
    {
        this.view = view;
        view.listItemClickHandler = Summon;
        view.extraBonusCardClickCallBack = KeepPosition;
        view.OfferEnded = RefreshOffers;
    }

    private static GachaProxy Summons => ProxyManager.GetProxy<GachaProxy>()!;

    private bool ShowsExtraRewards => view.tierRewardDialog.Object.Active;

    public override string GetModuleName() => ApplicationFacade.MODULE_GACHA;

    public override void OnModuleSwitchedIn()
    {
        if (needGetGachaInfo)
        {
            needGetGachaInfo = false;
            Summons.GetGacha(GachaProxy.NoFocus);
            return;
        }

        Summons.Leave(SummonStage.Batch);
        MainContainer.SetBackground("Bg/bg_deck");
        ShowOffers();
        ShowExtraRewards();
        if (!ShowsExtraRewards)
            CheckAppRating();
        AssetPool.Instance.Release(AssetPoolId.CARD_640);
        if (PlayerInfoProxy.GetPlayerInfo() is { globalPackChanged: true })
            SendNotification(ApplicationFacade.SET_SIDE_BAR_TIP, new SideButtonTipVO("inventory", 0));
        if (TutorialState.IsFirstStageOver)
            SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_currency_gacha");
        SendNotification(ApplicationFacade.NOTIFICATION_GET_INTERSTITIAL_ADS);
    }

    public override void OnModuleSwitchedOut()
    {
        KeepPosition();
        SendNotification(ApplicationFacade.HIDE_SIDE_TOOL_BAR_TIP);
    }

    /// <summary>The advertised card is another one each day, and so are some offers.</summary>
    protected override void LoadAgain() => RefreshOffers();

    [Hears(ApplicationFacade.GET_GACHA_OK)]
    private void Open(GachaListVO list)
    {
        // Before the list is kept, for leaving the screen takes its wish to scroll away.
        if (isActive && !IsLoadedAgain)
            Pop(bShowNext: false);
        (data, needGetGachaInfo) = (list, false);
        list.gacha?.ForEach(offer => offer.Prepare());
        if (IsLoadedAgain)
        {
            // The player may have come back only now, and what they have won meanwhile waits for them.
            if (isActive)
                OnModuleSwitchedIn();
            return;
        }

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
            Reload.Begin(this, OnModuleSwitchedIn);
    }

    [Hears(ApplicationFacade.REFRESH_GACHA_PANEL)]
    private void RefreshNextTime(bool isStale) => needGetGachaInfo = isStale;

    [Hears(ApplicationFacade.REFRESH_GACHA_PANEL_IMMEDIATELY)]
    private void RefreshSoon(bool isStale)
    {
        needGetGachaInfo = isStale;
        if (isStale)
            view.CallLater(RefreshIfShown, RefreshDelay);
    }

    [Hears(ApplicationFacade.NOTIFICATION_CONFIRM_TARGET_GACHA_CARD)]
    private void Mark(TargetGachaMarkedVO mark)
    {
        if (mark.gachaId is { } offerId)
            targetCardList[offerId] = mark.targetCardVO;
    }

    [Hears(ApplicationFacade.GET_GACHA_EVENT)]
    private void ShowRecent(GachaEventsVO recent) => view.gachaRecentView.Show(recent.events);

    [Hears(ApplicationFacade.FTE_PING_HINT_OBJECT)]
    private void PointAt(string hint)
    {
        if (isActive)
            view.pingFTEObjext(hint);
    }

    private void KeepPosition()
    {
        data?.resetPosition = false;
        Summons.KeepPosition();
    }

    private void ShowOffers()
    {
        if (data == null)
            return;
        foreach (var offer in data.gacha ?? [])
            offer.targetCardVO = targetCardList.GetValueOrDefault(offer.gachaId ?? "");
        view.SetContent(data, data.resetPosition);
    }

    private void ShowExtraRewards()
    {
        if (!ShowsExtraRewards && Summons.TakeExtraRewards() is { Count: > 0 } rewards)
            view.showExtraRewards(rewards, CheckAppRating);
    }

    private void CheckAppRating()
    {
        if (!bShowAppRating)
            return;
        bShowAppRating = false;
        SendNotification(ApplicationFacade.MODULE_APP_RATING);
    }

    private void Summon(GachaItemVO offer)
    {
        targetid = offer.TargetId;
        Summons.Summon(offer, targetid);
    }

    [Hears(RETRY_GACHA)]
    private void SummonAgain()
    {
        if (Summons.LastGachaItem is not { cost: [var option, ..] } offer)
            return;
        if (SummonCost.Of(option) is { IsShort: true } cost)
            TellMissing(cost.Kind);
        else
            Summon(offer);
    }

    [Hears(NOT_ENOUGH_COST)]
    private void TellMissing(string kind) => SummonCost.TellMissing(kind);

    [Hears(ApplicationFacade.GACHA_VIP_RETRY)]
    private void AskToRetry(DeckItemVO card) => gachaResult?.AskToRetry(card, () => Summons.DoGachaVipRetry(card, targetid));

    [Hears(ApplicationFacade.DO_GACHA_OK)]
    private void TakeResult(GachaResultVO result)
    {
        gachaResult = result;
        if (result.nextTier is { } next && data?.gacha?.FindIndex(offer => offer.gachaId == result.curGachaId) is >= 0 and int index)
        {
            next.Prepare();
            data.gacha[index] = next;
        }

        // A retry from a card's profile leaves that profile without its card. Closing it ends what was there of a single summon.
        if (!result.IsBatch)
            SendNotification(ApplicationFacade.MENU_OPTION_CARD_BROWSER_BACK);
        Summons.Take(result);
        Reveal(result);

        if (result.drop?.cardList?.Exists(card => card.star >= RareStars) == true)
        {
            bShowAppRating = true;
            SendNotification(ApplicationFacade.NOTIFICATION_INTERSTITIAL_ADS_TYPE, INTERSTITIALADS_TRIGGERTYPE.Star5_Summon);
        }

        ShowOffers();
    }

    private void Reveal(GachaResultVO result)
    {
        // The summary reveals its cards by itself.
        if (result.IsBatch && !Summons.isMultiShow)
        {
            SendNotification(ApplicationFacade.MODULE_GACHA_SUMMARY, result);
            return;
        }

        SendNotification(ApplicationFacade.MODULE_GET_NEW_CARD, result.drop);
        if (!result.IsBatch && Summons.isMultiSummary)
            SendNotification(ApplicationFacade.VIP_RETRY_MULTI_REPLACE, result);
    }
}
