namespace Game.Decks.WheelWar;

/// <summary>Leafs through the archives of the wheel war.</summary>
[StartupView(145, ApplicationFacade.MODULE_WHEEL_WAR_ARCHIVE, KeepsDepth = true)]
public sealed class WheelWarArchiveView : Component
{
    public DeckWheelWarPreview preview = null!;
    public PictureButton load = null!;

    /// <summary>The light of each page's mark; there are as many pages as marks.</summary>
    public ViewObject[] pageIcons = [];

    private WheelWarArchivesVO data = new();

    public event Action? Turned;

    public event Action? Closed;

    public event Action? SaveClicked;

    public event Action? LoadClicked;

    /// <summary>The page on show.</summary>
    public int current { get; private set; }

    public void SetContent(WheelWarArchivesVO archives)
    {
        data = archives;
        ShowPage(0);
    }

    public void ShowPage(int page)
    {
        current = page;
        var groups = data.Get(page);
        preview.SetContent(groups);
        // An empty archive would only wipe the side that is being edited.
        load.isEnabled = groups.Any(group => group.Any(card => card != null));
        for (int i = 0; i < pageIcons.Length; i++)
            pageIcons[i].Active = i == page;
    }

    private void Turn(int step)
    {
        ShowPage((current + step + pageIcons.Length) % pageIcons.Length);
        Turned?.Invoke();
    }

    private void OnClose() => Closed?.Invoke();

    private void OnSave() => SaveClicked?.Invoke();

    private void OnLoad() => LoadClicked?.Invoke();
}
