namespace Game.Player.Avatars;

/// <summary>Opens the choice of avatars over the screen that asks for it.</summary>
[StartupMediator(138, ApplicationFacade.MODULE_PHOTOS)]
public class PhotosMediator(PhotosView view) : GameModuleMediator("PhotosMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_PHOTOS;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.MODULE_PHOTOS, ApplicationFacade.MODULE_PHOTO_CLICK, ApplicationFacade.MODULE_SAVE_PHOTO_OK,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.MODULE_PHOTOS, PhotosInfoVO list):
                Push(needBottom: true);
                view.SetContent(list);
                break;
            case (ApplicationFacade.MODULE_PHOTO_CLICK, PhotoInfo photo):
                view.SetPreview(photo);
                break;
            case (ApplicationFacade.MODULE_SAVE_PHOTO_OK, _) when isActive:
                Pop();
                break;
        }
    }
}
