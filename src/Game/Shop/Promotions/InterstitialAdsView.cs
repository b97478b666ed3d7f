namespace Game.Shop.Promotions;

/// <summary>A promotion: a downloaded picture with an icon, a text and a button wherever the server puts them.</summary>
[StartupView(89, ApplicationFacade.MODULE_INTERSTITIAL_ADS, KeepsDepth = true)]
public sealed class InterstitialAdsView : Component
{
    public const string GoTo = "goto";
    public const string Close = "onclose";
    public const string Downloaded = "resdownloadcomplete";

    public PatientPicture adTexture = null!;
    public PatientPicture icon = null!;
    public Label description = null!;
    public PictureButton button = null!;

    [SetByCode] public Action<string>? actionCallback;

    public void SetContent(InterstitialAdsVO popUp)
    {
        icon.LocalPosition = new Vector3(popUp.iconPositionX, popUp.iconPositionY, -1);
        description.LocalPosition = new Vector3(popUp.descPositionX, popUp.descPositionY, -3);
        button.LocalPosition = new Vector3(popUp.buttonPositionX, popUp.buttonPositionY, -10);
        button.Caption?.Text = popUp.adButtonKey != "" ? popUp.adButtonKey : DataStr.getString("promotion.go");
        description.Text = popUp.adDesc;
        icon.Show(popUp.adIconPic);
        adTexture.Show(popUp.pic != "" ? popUp.pic : popUp.adPic, () => actionCallback?.Invoke(Downloaded));
    }

    private void OnGoTo() => actionCallback?.Invoke(GoTo);

    private void OnClose() => actionCallback?.Invoke(Close);
}
