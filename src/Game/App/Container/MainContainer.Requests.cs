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

    /// <summary>During the boot the loading view says that the player has to wait; the overlay stays away.</summary>
    public static bool ignoreConnecting;

    /// <summary>None once the boot is over.</summary>
    public static ILoadingScene? loadingScene;

    /// <summary>The waiting overlay.</summary>
    public ViewObject connectingObj = null!;

    private readonly Dictionary<ConfirmCallback, CollectObj> retryCallBack_ = [];

    /// <summary>Sends all requests again that stayed without an answer.</summary>
    private ConfirmCallback? unanswered;

    /// <summary>
    /// Shows or hides the overlay. A request is known by its retry callback: false means that it waits already, or that it
    /// was given up and nobody wants its answer any more.
    /// </summary>
    public static bool ShowConnecting(bool bShow, ConfirmCallback? retryCallBack = null, IReadOnlyDictionary<string, string?>? args = null)
    {
        if (instance is not { } container || !container.Note(bShow, retryCallBack, args))
            return false;
        if (ignoreConnecting)
            return true;

        container.connectingObj.Active = bShow;
        container.rootCamera.TakesTouches = container.enableTouch && !bShow;
        return true;
    }

    /// <summary>Asks the player to send a request again.</summary>
    public static void OfferRetry(ConfirmCallback retry)
    {
        // A restart has begun, and its own message must stay on the screen.
        if (instance is not { } container || !DServerConnection.connectionEnabled)
            return;

        // There is one dialog, and a new question takes the place of the old. So this one is asked for all.
        container.unanswered += retry;
        new ConfirmationVO(DataStr.getLocalString("common.network.retry"), "Error", ConfirmationVO.BUTTON_OK, container.RetryAll).ShowConfirmView();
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

    private bool Note(bool isPending, ConfirmCallback? request, IReadOnlyDictionary<string, string?>? args)
    {
        if (request == null)
            return true;
        return isPending ? retryCallBack_.TryAdd(request, new CollectObj(Clock.RealTime, TimeOutOf(args))) : retryCallBack_.Remove(request);
    }

    private static float TimeOutOf(IReadOnlyDictionary<string, string?>? args) =>
        args?.GetValueOrDefault(RequestConsts.ParameterConsts.Action) switch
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
            retryCallBack_.Remove(request);
            connectingObj.Active = false;
            // Even where touch is locked, for the player has to answer.
            rootCamera.TakesTouches = true;
            OfferRetry(request);
        }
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
        ConfirmCallback? all = unanswered;
        unanswered = null;
        all?.Invoke(yes);
    }

    /// <summary>A request that the player waits for.</summary>
    private readonly record struct CollectObj(float Timestamp, float TimeOut)
    {
        public bool IsExpired => Clock.RealTime - Timestamp > TimeOut;
    }
}
