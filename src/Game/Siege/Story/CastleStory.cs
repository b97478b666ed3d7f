namespace Game.Siege.Story;

/// <summary>The pages that introduce the siege. They open over any of its screens.</summary>
[StartupView(81, ApplicationFacade.MODULE_CASTLE_STORY)]
public sealed class CastleStory : Component
{
    private const float Depth = -410;

    public List<CastleStoryIntroduction> Pages = [];
    public ViewObject PreviousTrigger = null!;
    public ViewObject NextTrigger = null!;
    public Label pageNumber = null!;

    private int CurrentPage;

    /// <summary>The screen over which it was opened, or its own.</summary>
    private string? screen;

    public event Action? Closed;

    private static string? TopScreen => ProxyManager.GetProxy<ModuleStackProxy>()?.PeekModule();

    public void Show()
    {
        SetActive(true);
        screen = TopScreen;
        LocalPosition = LocalPosition with { Z = Depth };
        MainContainer.ShowScreenMask(true, owner: this);
        TurnTo(0);
    }

    public void Close()
    {
        SetActive(false);
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_currency_castle_siege_world_map");
        Closed?.Invoke();
    }

    /// <summary>What opens over the screen meanwhile takes the story's place.</summary>
    protected override void Frame()
    {
        if (screen != ApplicationFacade.MODULE_CASTLE_STORY && screen != TopScreen)
            Close();
    }

    private void OnLeftClick() => TurnTo(CurrentPage - 1);

    private void OnRightClick() => TurnTo(CurrentPage + 1);

    private void TurnTo(int page)
    {
        CurrentPage = page;
        PreviousTrigger.Active = page > 0;
        NextTrigger.Active = page < Pages.Count - 1;
        pageNumber.Text = $"{Utils.IntToString(page + 1)}/{Utils.IntToString(Pages.Count)}";
        foreach ((int i, var other) in Pages.Index())
            other.SetActive(i == page);
        if (PlayerInfoProxy.GetPlayerInfo() is { } player)
            Pages[page].UpdateContent(player);
    }
}
