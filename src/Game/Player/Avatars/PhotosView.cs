namespace Game.Player.Avatars;

/// <summary>The cards that can stand for the player, in pages to swipe, and the chosen one with what unlocks it.</summary>
[StartupView(129, ApplicationFacade.MODULE_PHOTOS, KeepsDepth = true)]
public sealed class PhotosView : Component
{
    private const int PagesInView = 3;

    public UIDraggablePages draggablePages = null!;
    public PhotosPage prefabPage = null!;
    public Vector2 pageSize;
    public PhotoItem curPhoto = null!;
    public Label labelName = null!;
    public Label labelStatus = null!;
    public Label labelCondition = null!;
    public PictureButton buttonSave = null!;

    private readonly List<PhotosPage> pageList = [];
    private List<PhotoInfo> photos = [];
    private PhotoInfo? select;

    private static int? LeaderId => PlayerInfoProxy.GetPlayerInfo()?.leaderCard?.id;

    public void SetContent(PhotosInfoVO list)
    {
        photos = list.avatar ?? [];
        pageList.Clear();
        SetPreview(photos.Find(photo => photo.cardId == LeaderId) ?? photos.FirstOrDefault());
        int pages = Math.Max(1, (photos.Count - 1) / PhotosPage.MAX_COUNT + 1);
        draggablePages.InitPage(pages, pageSize, PagesInView, CreatePageView, SetPageContent, null);
        draggablePages.SetCurrentPage(0);
    }

    public void SetPreview(PhotoInfo? photo)
    {
        select = photo;
        pageList.ForEach(page => page.UpdateHighlight(photo));
        curPhoto.SetContent(photo);
        buttonSave.isEnabled = photo is { status: true };
        labelName.Text = photo == null ? "" : Names.OfCard(photo.cardId);
        labelStatus.Text = photo == null ? "" : DataStr.getString(photo.status ? "rolelooks.tip.3" : "rolelooks.tip.2");
        labelCondition.Text = photo == null ? "" : DataStr.getString("rolelooks.tip.4") + photo.desc;
    }

    private void OnClickSave()
    {
        if (select != null && select.cardId != LeaderId)
            PlayerInfoProxy.Instance?.SavePhoto(select.cardId);
        else
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_SAVE_PHOTO_OK);
    }

    private void OnClose() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.POP_MODULE_STACK, true);

    private bool CreatePageView(int index, out ViewObject? page)
    {
        pageList.Add(prefabPage.Copy(draggablePages.Object));
        page = pageList[^1].Object;
        return true;
    }

    private void SetPageContent(int index, ref ViewObject page, bool isCurrent)
    {
        var cells = page.Get<PhotosPage>()!;
        cells.SetContent(photos, index * PhotosPage.MAX_COUNT);
        cells.UpdateHighlight(select);
    }
}
