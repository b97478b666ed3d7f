namespace Game.Pvp.Leaderboards;

/// <summary>A tab of the leaderboards; it asks for its list when it is chosen.</summary>
public sealed class FoldableTab : SwitchTabItem
{
    private const int Plain = 0, New = 1, Hot = 2;

    public Label Label = null!;
    public ViewObject FoldIcon = null!;
    public ViewObject Highlight = null!;
    public Sprite Tag = null!;

    public int MyType { get; private set; }

    public void SetConfig(FoldableTabConfig config)
    {
        MyType = config.Type;
        Label.Text = DataStr.getString(config.Key ?? "");
        FoldIcon.Active = config.Children is { Count: > 0 };
        Tag.SetActive(config.State != Plain);
        if (config.State is New or Hot)
            Tag.SpriteName = config.State == Hot ? "corner_tag_hot" : "corner_tag_new";
    }

    public override void OnSelected(bool bSelected)
    {
        base.OnSelected(bSelected);
        Highlight.Active = bSelected;
        if (bSelected)
            ProxyManager.GetProxy<GeneralLeaderboardProxy>()?.GetLeaderboard(MyType);
    }
}
