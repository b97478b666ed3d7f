namespace Game.Platform.Rating;

/// <summary>Asks the player to rate the game.</summary>
[StartupView(59, ApplicationFacade.MODULE_APP_RATING)]
public sealed class AppRating : Component
{
    public const string AC_RATE_NOW = "ac_rate_now";
    public const string AC_REMIND_LATERE = "ac_remind_later";
    public const string AC_THANKS = "ac_thanks";

    [SetByCode, NotCopied] public IActionHandler? actionHandler;

    public void OnRateNow()
    {
        ZADS.OpenAppRating();
        actionHandler?.handleAction(AC_RATE_NOW);
    }

    public void OnRemindLater() => actionHandler?.handleAction(AC_REMIND_LATERE);

    public void OnNoThanks() => actionHandler?.handleAction(AC_THANKS);

    protected override void Enabled() => MainContainer.ShowScreenMask(true, owner: this);
}
