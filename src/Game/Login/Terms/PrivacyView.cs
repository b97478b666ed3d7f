namespace Game.Login.Terms;

/// <summary>Asks a new player to accept the privacy policy.</summary>
[StartupView(18, ApplicationFacade.MODULE_PRIVACY, KeepsDepth = true)]
public sealed class PrivacyView : Component
{
    public const string AC_AGREE = "ac_privacy_agree";
    public const string AC_REFUSE = "ac_privacy_refuse";

    [SetByCode, NotCopied] public IActionHandler? handler;

    public void onAgree() => handler?.handleAction(AC_AGREE, null, this);

    public void onRefuse() => handler?.handleAction(AC_REFUSE, null, this);

    public void PrivacyClicked() => LegalPages.OpenPrivacyPolicy();

    public void OnTOSClicked() => LegalPages.OpenTerms();
}
