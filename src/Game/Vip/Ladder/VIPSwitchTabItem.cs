namespace Game.Vip.Ladder;

/// <summary>A tab of the VIP screen. It asks for its content whenever it is chosen.</summary>
public abstract class VIPSwitchTabItem : SwitchTabItem
{
    private static readonly Vector3 SelectedScale = new(160, 64, 1);
    private static readonly Vector3 UnselectedScale = new(160, 45, 1);

    public Sprite TabBGSprite = null!;
    public ViewObject ContentRoot = null!;

    /// <summary>The player's level and time, for which not every page has room.</summary>
    public ViewObject InfoRoot = null!;

    protected VIPSwitchTabsContainer Tabs => (VIPSwitchTabsContainer)TabsContainer!;

    public override void OnSelected(bool bSelected)
    {
        base.OnSelected(bSelected);
        TabBGSprite.SpriteName = bSelected ? "guild_tab_pressed" : "button_nest_yellow";
        TabBGSprite.LocalScale = bSelected ? SelectedScale : UnselectedScale;
        if (bSelected)
            Enter();
        else
            Leave();
    }

    protected abstract void Enter();

    protected virtual void Leave() => ContentRoot.Active = false;
}
