namespace Game.Shop.Promotions;

/// <summary>Opens and closes the picture pop-up.</summary>
[StartupMediator(94, ApplicationFacade.MODULE_OTATEXTURE_DIALOG)]
public sealed class OTATextureDialogMediator(OTATextureDialogView view) : Mediator(NAME, view)
{
    public const string NAME = "OTATextureDialogMediator";

    public override void OnRegister() => view.closeHandler = () => SendNotification(ApplicationFacade.HIDE_OTA_TEXTURE_DIALOG);

    [Hears(ApplicationFacade.SHOW_OTA_TEXTURE_DIALOG)]
    private void Open(OTATextureDialogVO picture)
    {
        Show(true);
        view.SetContent(picture);
    }

    [Hears(ApplicationFacade.HIDE_OTA_TEXTURE_DIALOG)]
    private void Close() => Show(false);

    private void Show(bool isShown)
    {
        MainContainer.ShowScreenMask(isShown, owner: view);
        view.SetActive(isShown);
    }
}
