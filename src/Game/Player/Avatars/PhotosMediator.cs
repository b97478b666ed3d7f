namespace Game.Player.Avatars;

/// <summary>Opens the choice of avatars over the screen that asks for it.</summary>
[StartupMediator(138, ApplicationFacade.MODULE_PHOTOS)]
public sealed class PhotosMediator(PhotosView view) : GameModuleMediator("PhotosMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_PHOTOS;

    [Hears(ApplicationFacade.MODULE_PHOTOS)]
    private void Open(PhotosInfoVO list)
    {
        Push(needBottom: true);
        view.SetContent(list);
    }

    [Hears(ApplicationFacade.MODULE_PHOTO_CLICK)]
    private void ShowPreview(PhotoInfo photo) => view.SetPreview(photo);

    [Hears(ApplicationFacade.MODULE_SAVE_PHOTO_OK)]
    private void Close()
    {
        if (isActive)
            Pop();
    }
}
