using Trigger = Game.Shop.Promotions.INTERSTITIALADS_TRIGGERTYPE;

namespace Game.Shop.Promotions;

/// <summary>
/// Collects the moments that screens report, and asks for a promotion when a screen says that there is time for one. It opens when its
/// picture is there and its turn has come.
/// </summary>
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

    /// <summary>In Unix seconds; -1 until the player is signed in.</summary>
    private long regularTriggerTimestamp = -1;

    private static InterstitialAdsProxy? Promotions => ProxyManager.GetProxy<InterstitialAdsProxy>();

    private static bool IsInTutorial => TutorialState.IsOnScreen || !TutorialState.IsFirstStageOver;

    [Hears(ApplicationFacade.SIGNIN_RESPONSE)]
    public void SyncRegularTriggerTimestamp() => regularTriggerTimestamp = Utils.getUnixTime_UTC_NOW();

    public override void OnRegister() => view.actionCallback = OnViewAction;

    /// <summary>Now and then a promotion is due without any special moment. Every reply of the server is a chance to notice.</summary>
    [Hears(ApplicationFacade.SERVER_RESPONSE_OK)]
    private void RecordInterval()
    {
        if (!IsIntervalOver())
            return;
        SyncRegularTriggerTimestamp();
        SendNotification(ApplicationFacade.NOTIFICATION_INTERSTITIAL_ADS_TYPE, Trigger.Regularly);
    }

    private bool IsIntervalOver() =>
        regularTriggerTimestamp >= 0
        && ProxyManager.GetProxy<HomeProxy>()?.loadInfoVO is { interval_time: >= 0 and var minutes }
        && Utils.getUnixTime_UTC_NOW() - regularTriggerTimestamp >= minutes * 60L;

    /// <summary>Scripts name the moment by its number.</summary>
    [Hears(ApplicationFacade.NOTIFICATION_INTERSTITIAL_ADS_TYPE)]
    private void Record(object moment)
    {
        if (!IsInTutorial)
            Record(moment switch { Trigger trigger => trigger, int bit => (Trigger)bit, _ => None });
    }

    private void Record(Trigger trigger)
    {
        if (!int.IsPow2((int)trigger) || !Enum.IsDefined(trigger) || usedUp.HasFlag(trigger))
            return;
        usedUp |= trigger & OnceARun;
        sendParam |= trigger;
    }

    [Hears(ApplicationFacade.NOTIFICATION_GET_INTERSTITIAL_ADS)]
    private void Ask()
    {
        if (IsInTutorial)
            return;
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

    [Hears(ApplicationFacade.MODULE_INTERSTITIAL_ADS)]
    private void Prepare(InterstitialAdsVO? popUp)
    {
        // The pop-up that is open must go on leading where it says.
        if (IsInTutorial || view.Object.Active)
            return;
        if (popUp is null or { campaignId: InterstitialAdsVO.NoCampaign })
        {
            sendParam = None;
            return;
        }

        // One that still waits makes way for the newer one.
        PopUpQueue.Remove(PopUp.Promotion);
        data = popUp;
        view.SetContent(popUp);
    }

    private void OnViewAction(string action)
    {
        if (data is not { } popUp)
            return;
        switch (action)
        {
            case InterstitialAdsView.Downloaded:
                PopUpQueue.Add(PopUp.Promotion, Open, PopUpQueue.CurrentScreen);
                break;
            case InterstitialAdsView.GoTo:
                Follow(popUp);
                view.SetActive(false);
                break;
            case InterstitialAdsView.Close:
                if (popUp.triggerFlag < 1)
                    Promotions?.TrackClick(popUp, justView: true);
                view.SetActive(false);
                break;
        }
    }

    private void Open()
    {
        sendParam = None;
        view.SetActive(true);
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
}
