namespace Game.Home.Flags;

/// <summary>All flags in pages to swipe, with a large one of the present choice. Serves players and guilds.</summary>
[StartupView(130, ApplicationFacade.MODULE_FLAG, KeepsDepth = true)]
public sealed class FlagView : Component
{
    private const int PagesInScreen = 3;
    private const int BackKeyPriority = 10;

    public UIDraggablePages draggablePages = null!;
    public FlagPage prefabPage = null!;
    public Vector2 pageSize;
    public FlagItem preview = null!;

    private readonly List<FlagPage> pageList = [];
    private FlagVO? data;
    private int select;

    private static int FlagCount => GDSProxy.Instance.gdsVO?.Flag ?? 0;

    public void SetContent(FlagVO flag)
    {
        data = flag;
        pageList.Clear();
        Select(Math.Clamp(flag.id, 1, Math.Max(FlagCount, 1)));
        int pages = Math.Max(1, (FlagCount - 1) / FlagPage.MAX_COUNT + 1);
        draggablePages.InitPage(pages, pageSize, PagesInScreen, MakePage, FillPage, (_, _) => Highlight());
        draggablePages.SetCurrentPage(0);
    }

    public void Select(int id)
    {
        select = id;
        preview.SetContent(id);
        Highlight();
    }

    public void OnClickSave()
    {
        if (data == null)
            return;
        bool isChanged = select != data.id && select >= 1 && select <= FlagCount;
        if (data.type == FlagType.PLAYER && isChanged)
            PlayerInfoProxy.Instance?.SaveFlag(select);
        else if (data.type == FlagType.PLAYER)
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_SAVE_PLAYER_FLAG_OK);
        else if (isChanged)
            GuildProxy.Instance?.SaveFlag(select);
        else
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_SAVE_GUILD_FLAG_OK, select);
    }

    public void OnClickClose() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.POP_MODULE_STACK, true);

    protected override void Enabled() => EscapeResponseManager.RegisterResponse(Object, nameof(OnClickClose), BackKeyPriority);

    protected override void Disabled() => EscapeResponseManager.UnRegisterResponse(Object);

    private bool MakePage(int index, out ViewObject? page)
    {
        var made = prefabPage.Copy(draggablePages.Object);
        pageList.Add(made);
        page = made.Object;
        return true;
    }

    private void FillPage(int index, ref ViewObject page, bool isCurrent) => page.Get<FlagPage>()?.SetContent(index * FlagPage.MAX_COUNT, FlagCount);

    private void Highlight()
    {
        foreach (var page in pageList)
            page.Highlight(select);
    }
}
