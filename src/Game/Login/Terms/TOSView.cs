namespace Game.Login.Terms;

/// <summary>The terms of service. The boot waits until the player accepts them.</summary>
public sealed class TOSView : Component
{
    private static TOSView? open;

    public static bool IsOpen => open.IsAlive();

    public void OnTOSClicked() => LegalPages.OpenTerms();

    public void OnPPClicked() => LegalPages.OpenPrivacyPolicy();

    public void OnOKClicked()
    {
        PlayerSettingsProxy.AgreeTOS = 1;
        Object.Destroy();
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.PRE_GDS_STRING_OK);
    }

    protected override void Created() => open = this;
}
