namespace Game.App.Container;

// What the player sees of requests and other waits, and how far the boot has come.
public partial class MainContainer
{
    private const int Loaded = 101;

    /// <summary>During the boot the loading view says that the player has to wait; the overlay stays away.</summary>
    public static bool ignoreConnecting;

    /// <summary>None once the boot is over.</summary>
    public static ILoadingScene? loadingScene;

    /// <summary>The waiting overlay.</summary>
    public ViewObject connectingObj = null!;

    /// <summary>The player waits for an answer, or is being asked to try again.</summary>
    public bool IsWaitingForServer => waits.AreForServer;

    /// <summary>
    /// Begins or ends a wait, of a request or of something else. While there is any, an overlay
    /// lies over the screen, and the player can't touch it. A request is known by its retry callback: false means that it waits already, or that it
    /// was given up and nobody wants its answer any more.
    /// </summary>
    public static bool ShowConnecting(
        bool bShow, ConfirmCallback? retryCallBack = null, IReadOnlyDictionary<string, string?>? args = null, Action? giveUp = null,
        float? timeLimit = null)
    {
        if (instance is not { } container)
            return false;
        bool isNews = true;
        if (retryCallBack == null)
            container.waits.IsBusy = bShow && !ignoreConnecting;
        else
            isNews = bShow ? container.waits.Begin(retryCallBack, args, giveUp, timeLimit) : container.waits.End(retryCallBack);
        container.FollowLocks();
        return isNews;
    }

    /// <summary>The answers that are still to come are no longer wanted.</summary>
    public static void ForgetRequests()
    {
        instance?.waits.Forget();
        instance?.FollowLocks();
    }

    /// <summary>Asks the player to send a request again. When another dialog takes the question's place, the request is given up.</summary>
    public static void OfferRetry(ConfirmCallback retry, Action? giveUp = null) => instance?.waits.OfferRetry(retry, giveUp);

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
        if (percent >= Loaded)
            clearLoading();
    }

    public void clearLoading()
    {
        loadingScene?.finishLoading();
        loadingScene = null;
    }
}
