using Trigger = Game.Shop.Promotions.INTERSTITIALADS_TRIGGERTYPE;

namespace Game.Shop.Promotions;

/// <summary>Collects the moments that screens report, and asks for a promotion when a screen says that there is time for one.</summary>
[StartupMediator(93, ApplicationFacade.MODULE_INTERSTITIAL_ADS)]
public sealed class InterstitialAdsMediator(InterstitialAdsView view) : Mediator(NAME, view)
{
    public const string NAME = "InterstitialAdsMediator";

    /// <summary>Servers still name it, but the game has no such place.</summary>
    private const string RetiredModule = "module_loyalty_point_redemption";

    private const Trigger None = 0;
    private const Trigger OnceARun = Trigger.First_Load | Trigger.First_Battle;

    private InterstitialAdsVO? data;
    private Trigger sendParam;
    private Trigger usedUp;
    private bool canshow = true;

    /// <summary>In Unix seconds; -1 until the player is signed in.</summary>
    private long regularTriggerTimestamp = -1;

    private static InterstitialAdsProxy? Promotions => ProxyManager.GetProxy<InterstitialAdsProxy>();

    private static bool IsInTutorial => TutorialState.IsOnScreen || !TutorialState.IsFirstStageOver;

    private bool MayShow => canshow && !IsInTutorial && PopUpProxy.IsTime;

    public void SyncRegularTriggerTimestamp() => regularTriggerTimestamp = Clock.UtcNow.ToUnixTimeSeconds();

    public override void OnRegister() => view.actionCallback = OnViewAction;

    public override IList<string> ListNotificationInterests() =>
    [
        ApplicationFacade.NOTIFICATION_INTERSTITIAL_ADS_TYPE, ApplicationFacade.NOTIFICATION_GET_INTERSTITIAL_ADS, ApplicationFacade.MODULE_INTERSTITIAL_ADS,
        ApplicationFacade.NOTIFICATION_INTERSTITIAL_ADS_STAT, ApplicationFacade.SIGNIN_RESPONSE, ApplicationFacade.SERVER_RESPONSE_OK,
    ];

    public override void HandleNotification(INotification notification)
    {
        switch (notification.Name)
        {
            case ApplicationFacade.NOTIFICATION_INTERSTITIAL_ADS_TYPE when !IsInTutorial:
                Record(notification.Body switch { Trigger trigger => trigger, int bit => (Trigger)bit, _ => None });
                break;
            case ApplicationFacade.NOTIFICATION_GET_INTERSTITIAL_ADS when MayShow:
                Ask();
                break;
            case ApplicationFacade.MODULE_INTERSTITIAL_ADS when MayShow:
                Prepare(notification.Body as InterstitialAdsVO);
                break;
            case ApplicationFacade.NOTIFICATION_INTERSTITIAL_ADS_STAT:
                canshow = notification.Body is true;
                break;
            case ApplicationFacade.SIGNIN_RESPONSE:
                SyncRegularTriggerTimestamp();
                break;
            case ApplicationFacade.SERVER_RESPONSE_OK when IsIntervalOver():
                SyncRegularTriggerTimestamp();
                SendNotification(ApplicationFacade.NOTIFICATION_INTERSTITIAL_ADS_TYPE, Trigger.Regularly);
                break;
        }
    }

    private bool IsIntervalOver() =>
        regularTriggerTimestamp >= 0
        && ProxyManager.GetProxy<HomeProxy>()?.loadInfoVO is { interval_time: >= 0 and var minutes }
        && Clock.UtcNow.ToUnixTimeSeconds() - regularTriggerTimestamp >= minutes * 60L;

    private void Record(Trigger trigger)
    {
        if (!int.IsPow2((int)trigger) || !Enum.IsDefined(trigger) || usedUp.HasFlag(trigger))
            return;
        usedUp |= trigger & OnceARun;
        sendParam |= trigger;
    }

    private void Ask()
    {
        if ((sendParam & Trigger.Interstitial_mask) != None)
        {
            Promotions?.GetInterstitialAd((int)sendParam);
        }
        else if ((sendParam & Trigger.Trigger_mask) != None)
        {
            Promotions?.GetTrigger((int)sendParam);
            SyncRegularTriggerTimestamp();
        }

        sendParam = None;
    }

    private void Prepare(InterstitialAdsVO? popUp)
    {
        bool hasNone = popUp is null or { campaignId: InterstitialAdsVO.NoCampaign };
        if (hasNone)
            sendParam = None;
        // The pop-up that is open must go on leading where it says.
        if (hasNone && view.Object.Active)
            return;
        data = popUp;
        if (!hasNone)
            view.SetContent(popUp!);
    }

    private void OnViewAction(string action)
    {
        if (data is not { } popUp)
            return;
        switch (action)
        {
            case InterstitialAdsView.Downloaded when MayShow:
                sendParam = None;
                Show(true);
                break;
            case InterstitialAdsView.GoTo:
                Follow(popUp);
                Show(false);
                break;
            case InterstitialAdsView.Close:
                if (popUp.triggerFlag < 1)
                    Promotions?.TrackClick(popUp, justView: true);
                Show(false);
                break;
        }
    }

    private void Follow(InterstitialAdsVO popUp)
    {
        if (popUp.adClickAction == "link" && !Browser.Open(popUp.adActionParam))
            Log.Warning("A promotion's link is no web page, or can't be opened");
        else if (popUp is { adClickAction: "direct", adActionParam: not RetiredModule })
            SendNotification(ApplicationFacade.SIDE_BAR_CLICK, popUp.adActionParam);

        if (popUp.triggerFlag < 1)
            Promotions?.TrackClick(popUp, justView: false);
        else
            Promotions?.RecordTrigger(popUp.triggerID);
    }

    private void Show(bool isShown)
    {
        SendNotification(ApplicationFacade.NOTIFICATION_APPLY_OFFERTOOL_FROM_SINGLE_VIEW, !isShown);
        view.SetActive(isShown);
    }
}
