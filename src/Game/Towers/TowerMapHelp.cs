namespace Game.Towers;

/// <summary>A window with the rules of a feature, some pages with pictures.</summary>
[StartupView(99, ApplicationFacade.MODULE_FEATURE_HELP)]
public sealed class TowerMapHelp : Component
{
    public const string AC_CLOSE = "ac_close_helpview";

    private const float Depth = -460;
    private const string HasPicture = "1";

    public Label title = null!;
    public Label content = null!;
    public Label currPage = null!;
    public OTA_Texture pic = null!;

    /// <summary>Keeps the picture's place while it is on its way.</summary>
    public ViewObject frame = null!;

    /// <summary>Picture and text, one below the other.</summary>
    public Table rows = null!;

    public ScrollPanel dragPanel = null!;
    public ViewObject leftButton = null!;
    public ViewObject rightButton = null!;

    [SetByCode, NotCopied] public IActionHandler? actionHandler;

    private HelpPages page = new();
    private int pageCount;
    private int currIndex;

    public void SetContent(HelpPages pages)
    {
        page = pages;
        Refresh();
        UpdateInfo();
    }

    public void Refresh()
    {
        title.Text = page.TitleKey is { Length: > 0 } key ? DataStr.getString(key) : "";
        pageCount = page.TotalPages;
        currIndex = page.CurrentPage;
    }

    public void OnLeftClick() => Turn(-1);

    public void OnRightClick() => Turn(1);

    public void onClose() => actionHandler?.handleAction(AC_CLOSE, null, this);

    protected override void Enabled()
    {
        LocalPosition = new Vector3(0, 0, Depth);
        MainContainer.ShowScreenMask(true);
        EscapeResponseManager.RegisterResponse(Object, nameof(onClose));
    }

    protected override void Disabled()
    {
        MainContainer.ShowScreenMask(false);
        EscapeResponseManager.UnRegisterResponse(Object);
    }

    private void Turn(int by)
    {
        currIndex = Math.Clamp(currIndex + by, 0, Math.Max(pageCount - 1, 0));
        UpdateInfo();
    }

    private void UpdateInfo()
    {
        string key = $"{page.ContentPreKey}.{currIndex + 1}";
        if (page.desc2TitleKey.TryGetValue(key, out string? titleKey))
            title.Text = DataStr.getString(titleKey);

        bool hasPicture = page.PicArr?.ElementAtOrDefault(currIndex) == HasPicture;
        frame.Active = hasPicture;
        if (hasPicture)
            pic.SetMiscRes($"{page.PicPreKey}{currIndex + 1}");
        // A festival may end while its screen is still open; its help then has no texts any more.
        content.Text = string.IsNullOrEmpty(page.ContentPreKey) ? "" : (hasPicture ? "" : "\n") + DataStr.getString(key);
        currPage.Text = $"{currIndex + 1} / {pageCount}";
        rows.Reposition();
        dragPanel.ResetPosition();
        ChangeBtState();
    }

    private void ChangeBtState()
    {
        leftButton.Active = currIndex > 0;
        rightButton.Active = currIndex < pageCount - 1;
    }
}
