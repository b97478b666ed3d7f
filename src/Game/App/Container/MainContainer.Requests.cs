namespace Game.App.Container;

/// <summary>
/// What the player sees of requests: an overlay while they wait, and the offer to try again when no answer comes. And how
/// far the boot has come.
/// </summary>
public partial class MainContainer
{
    private const float ConnectingTimeOut = 20;
    private const float LongerTimeOut = 30;
    private const float LongestTimeOut = 120;
    private const int loaded = 101;

    /// <summary>Most answers come sooner. The player sees no change on the screen then, but touch is off from the first moment.</summary>
    private const float SecondsUntilOverlay = 0.3f;

    /// <summary>During the boot the loading view says that the player has to wait; the overlay stays away.</summary>
    public static bool ignoreConnecting;

    /// <summary>None once the boot is over.</summary>
    public static ILoadingScene? loadingScene;

    /// <summary>The waiting overlay.</summary>
    public ViewObject connectingObj = null!;

    private readonly Dictionary<ConfirmCallback, CollectObj> retryCallBack_ = [];

    /// <summary>The requests that the open offer to try again is about.</summary>
    private readonly List<(ConfirmCallback Retry, Action? GiveUp)> unanswered = [];

    private ConfirmationVO? retryOffer;

    /// <summary>Something that is no request wants the player to wait.</summary>
    private bool isBusy;

    /// <summary>For how long the player has waited without a break, in usual frames: a stall is no reason to darken the screen.</summary>
    private float secondsWaited;

    /// <summary>The player waits for an answer, or is being asked to try again.</summary>
    public bool IsWaitingForServer => retryCallBack_.Count > 0 || unanswered.Count > 0;

    /// <summary>While the player is asked to try again they can answer, whatever else is under way.</summary>
    private bool BlocksForServer => !ignoreConnecting && unanswered.Count == 0 && (isBusy || retryCallBack_.Count > 0);

    private IEnumerable<string> PendingActions =>
        retryCallBack_.Values.Select(static wait => wait.Action).Concat(isBusy ? [nameof(ShowConnecting)] : []);

    /// <summary>
    /// Begins or ends a wait, of a request or of something else. While there is any the player can't touch the screen, and soon an
    /// overlay says why. A request is known by its retry callback: false means that it waits already, or that it was given up and
    /// nobody wants its answer any more.
    /// </summary>
    public static bool ShowConnecting(
        bool bShow, ConfirmCallback? retryCallBack = null, IReadOnlyDictionary<string, string?>? args = null, Action? giveUp = null,
        float? timeLimit = null)
    {
        if (instance is not { } container)
            return false;
        bool isNews = true;
        if (retryCallBack == null)
            container.isBusy = bShow && !ignoreConnecting;
        else if (bShow)
            isNews = container.retryCallBack_.TryAdd(retryCallBack, new CollectObj(ActionOf(args), Clock.RealTime, timeLimit ?? TimeOutOf(args), giveUp));
        else
            isNews = container.retryCallBack_.Remove(retryCallBack);
        container.FollowLocks();
        return isNews;
    }

    /// <summary>Nobody wants the answers any more that are still to come.</summary>
    public static void ForgetRequests()
    {
        instance?.retryCallBack_.Clear();
        ShowConnecting(false);
    }

    /// <summary>Asks the player to send a request again. When another dialog takes the question's place, the request is given up.</summary>
    public static void OfferRetry(ConfirmCallback retry, Action? giveUp = null)
    {
        // A restart has begun, and its own message must stay on the screen.
        if (instance is not { } container || !DServerConnection.connectionEnabled)
            return;

        // There is one dialog, and a new question takes the place of the old. So this one is asked for all.
        container.unanswered.Add((retry, giveUp));
        // Even where touch is locked, for the player has to answer.
        DisableTouch(false);
        container.retryOffer ??= new ConfirmationVO(DataStr.getLocalString("common.network.retry"), "Error", ConfirmationVO.BUTTON_OK, container.RetryAll)
        {
            Dismissed = container.GiveUpAll,
        };
        container.retryOffer.ShowConfirmView();
    }

    /// <summary>The busy screen for waits of several steps.</summary>
    public static void ShowTransition(bool _show, int delayMileSeconds = 0) => ModuleTransitionView.Show(_show, delayMileSeconds);

    public static void ShowTransitionWithConnecting(bool _show, int delayMileSeconds = 0)
    {
        ShowTransition(_show, delayMileSeconds);
        ShowConnecting(_show);
    }

    /// <summary>The loading view's last animation is over.</summary>
    public static void loadingCleared()
    {
        ignoreConnecting = false;
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.PRE_LOADING_FINISHED);
    }

    /// <summary>How far the boot has come; above 100 the loading view goes.</summary>
    public void setLoadPercent(int percent)
    {
        loadingScene?.setPercent(percent);
        if (percent >= loaded)
            clearLoading();
    }

    public void clearLoading()
    {
        loadingScene?.finishLoading();
        loadingScene = null;
    }

    private static string ActionOf(IReadOnlyDictionary<string, string?>? args) =>
        args?.GetValueOrDefault(RequestConsts.ParameterConsts.Action) ?? "";

    private static float TimeOutOf(IReadOnlyDictionary<string, string?>? args) =>
        ActionOf(args) switch
        {
            "GameService.upgrade" or "UserService.askTransData2NewWorld" => LongestTimeOut,
            "WorldBossService.battle" => LongerTimeOut,
            _ => ConnectingTimeOut,
        };

    /// <summary>Gives up on requests that have waited too long.</summary>
    private void ExpireRequests()
    {
        while (FindExpired() is { } request)
        {
            retryCallBack_.Remove(request, out CollectObj wait);
            OfferRetry(request, wait.GiveUp);
        }
    }

    private void ShowOverlay()
    {
        secondsWaited = BlocksForServer ? secondsWaited + Clock.NominalFrame : 0;
        connectingObj.Active = secondsWaited > SecondsUntilOverlay;
    }

    private ConfirmCallback? FindExpired()
    {
        foreach ((ConfirmCallback request, CollectObj wait) in retryCallBack_)
        {
            if (wait.IsExpired)
                return request;
        }

        return null;
    }

    private void RetryAll(bool yes)
    {
        foreach ((ConfirmCallback retry, _) in TakeUnanswered())
            retry(yes);
    }

    private void GiveUpAll()
    {
        foreach ((_, Action? giveUp) in TakeUnanswered())
            giveUp?.Invoke();
    }

    private (ConfirmCallback Retry, Action? GiveUp)[] TakeUnanswered()
    {
        (ConfirmCallback, Action?)[] all = [.. unanswered];
        unanswered.Clear();
        retryOffer = null;
        return all;
    }

    /// <summary>A request that the player waits for.</summary>
    private readonly record struct CollectObj(string Action, float Timestamp, float TimeOut, Action? GiveUp)
    {
        public bool IsExpired => Clock.RealTime - Timestamp > TimeOut;
    }
}
