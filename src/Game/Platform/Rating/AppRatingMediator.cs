namespace Game.Platform.Rating;

/// <summary>Screens ask for the rating prompt at happy moments. It comes over them or at home, and then keeps quiet for days.</summary>
[StartupMediator(60, ApplicationFacade.MODULE_APP_RATING)]
public sealed class AppRatingMediator(AppRating innerView) : Mediator(NAME, innerView), IActionHandler
{
    public const string NAME = "AppRatingMediator";
    public const string RATING_FREEZE_TIME = "rating_freeze_time";

    private const int DaysForSpenders = 3;
    private const int DaysForOthers = 5;
    private const int DaysAfterAnswer = 30;

    /// <summary>When the prompt was asked for last, in seconds of the local clock.</summary>
    private long mOpenTime;

    /// <summary>The second before which nobody is asked. It is kept unsigned, so that it outlasts the year 2038.</summary>
    public static long FreezeTime
    {
        get => (uint)Preferences.GetInt(RATING_FREEZE_TIME);
        set
        {
            Preferences.SetInt(RATING_FREEZE_TIME, (int)value);
            Preferences.Save();
        }
    }

    public override void OnRegister()
    {
        base.OnRegister();
        innerView.actionHandler = this;
    }

    public void handleAction(string actionName, object? data = null, object? sender = null)
    {
        innerView.SetActive(false);
        if (actionName != AppRating.AC_REMIND_LATERE)
            FreezeFor(DaysAfterAnswer);
        Report("app_rating_select", new() { ["selection"] = actionName });
    }

    [Hears(ApplicationFacade.MODULE_APP_RATING)]
    private void Offer()
    {
        if (!TutorialState.IsFirstStageOver)
            return;
        mOpenTime = Clock.Now.ToUnixTimeSeconds() + (long)Clock.Now.Offset.TotalSeconds;
        if (mOpenTime >= FreezeTime)
            PopUpQueue.Add(PopUp.Rating, Open, PopUpQueue.CurrentScreen);
    }

    private static void Report(string what, Dictionary<string, string>? details = null) =>
        ProxyManager.GetProxy<ApplicationProxy>()?.SendCommonBILog(what, details);

    private void Open()
    {
        FreezeFor(PlayerInfoProxy.GetPlayerInfo()?.lifeTimeSpent >= 1 ? DaysForSpenders : DaysForOthers);
        innerView.SetActive(true);
        Report("app_rating_open");
    }

    private void FreezeFor(int days) => FreezeTime = mOpenTime + days * Utils.secondsPerDay;
}
