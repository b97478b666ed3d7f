namespace Game.Ui.Tabs;

/// <summary>Keeps one of its tabs current and hands content to them.</summary>
public class SwitchTabsContainer : Component
{
    public SwitchTabItem[] TabItems = [];

    protected SwitchTabItem? CurrentTab;

    public SwitchTabItem? CurrentTabItem => CurrentTab.OrNone();

    public virtual void SetContent(int idx, object? obj)
    {
        if (idx < TabItems.Length)
            TabItems[idx].SetContent(obj);
    }

    /// <summary>A tab was chosen; the one before it goes.</summary>
    public virtual void OnSelected(SwitchTabItem tab)
    {
        if (tab == CurrentTab)
            return;
        CurrentTabItem?.OnSelected(false);
        CurrentTab = tab;
    }

    public void ShowTab(int tabIdx)
    {
        foreach (var tab in TabItems)
        {
            if (tab != CurrentTab)
                tab.OnSelected(false);
        }

        if (TabItems[tabIdx] != CurrentTab)
            TabItems[tabIdx].OnSelected(true);
    }

    public SwitchTabItem GetTab(int tabIdx) => TabItems[tabIdx];

    /// <summary>Lets all tabs go; then none is current.</summary>
    public void Release()
    {
        foreach (var tab in TabItems)
            tab.Release();
        CurrentTabItem?.OnSelected(false);
        CurrentTab = null;
    }
}
