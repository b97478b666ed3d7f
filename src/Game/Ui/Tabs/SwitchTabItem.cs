namespace Game.Ui.Tabs;

/// <summary>A tab of a <see cref="SwitchTabsContainer"/>; stands on the tab's button.</summary>
public class SwitchTabItem : Component
{
    public SwitchTabsContainer? TabsContainer;

    public virtual void SetContent(object? obj) { }

    /// <summary>Subclasses show the change after calling this.</summary>
    public virtual void OnSelected(bool bSelected)
    {
        if (bSelected)
            TabsContainer.OrNone()?.OnSelected(this);
    }

    public virtual void Release() { }

    protected override void FirstShown() => TouchEvents.Of(this).Click = _ =>
    {
        if (TabsContainer.OrNone()?.CurrentTabItem != this)
            OnSelected(true);
    };
}
