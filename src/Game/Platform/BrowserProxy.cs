namespace Game.Platform;

/// <summary>Tells the player when a web page doesn't open, as on a machine without a browser.</summary>
[StartupModel(96)]
public sealed class BrowserProxy() : Proxy("BrowserProxy")
{
    public override void OnRegister() =>
        Browser.FailureListener = () => ConfirmationExtension.TellText(ErrorText.Get("login.privacy.nopage"));
}
