namespace Game.Login.Terms;

/// <summary>Lets the boot go on once the player has accepted the privacy policy, which is asked for only once.</summary>
[StartupMediator(53, ApplicationFacade.MODULE_PRIVACY)]
public sealed class PrivacyMediator : GameModuleMediator
{
    public const string NAME = "privacy_mediator";

    public PrivacyMediator(PrivacyView privacyView)
        : base(NAME, privacyView) =>
        privacyView.handler = this;

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        switch (actionName)
        {
            case PrivacyView.AC_AGREE:
                if (playerProxy is { } settings)
                    settings.IsAgreePrivacy = true;
                Pop();
                SendNotification(ApplicationFacade.PRIVACY_AGREE);
                break;
            case PrivacyView.AC_REFUSE:
                World.RequestQuit();
                break;
        }
    }

    public override string GetModuleName() => ApplicationFacade.MODULE_PRIVACY;

    [Hears(ApplicationFacade.MODULE_PRIVACY)]
    private void AskForConsent()
    {
        if (playerProxy?.IsAgreePrivacy == true)
            SendNotification(ApplicationFacade.PRIVACY_AGREE);
        else
            Push();
    }
}
