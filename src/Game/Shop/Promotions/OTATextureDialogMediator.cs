namespace Game.Shop.Promotions;

/// <summary>Opens and closes the picture pop-up.</summary>
[StartupMediator(94, VIEW)]
public sealed class OTATextureDialogMediator(OTATextureDialogView view) : Mediator(NAME, view)
{
    public const string NAME = "OTATextureDialogMediator";
    public const string VIEW = "module_ota_texture_dialog";

    public override void OnRegister() => view.closeHandler = () => SendNotification(ApplicationFacade.HIDE_OTA_TEXTURE_DIALOG);

    public override IList<string> ListNotificationInterests() => [ApplicationFacade.SHOW_OTA_TEXTURE_DIALOG, ApplicationFacade.HIDE_OTA_TEXTURE_DIALOG];

    public override void HandleNotification(INotification notification)
    {
        if (notification.Name == ApplicationFacade.HIDE_OTA_TEXTURE_DIALOG)
        {
            Show(false);
        }
        else if (notification.Body is OTATextureDialogVO picture)
        {
            Show(true);
            view.SetContent(picture);
        }
    }

    private void Show(bool isShown)
    {
        MainContainer.ShowScreenMask(isShown, owner: view);
        view.SetActive(isShown);
    }
}
