namespace Game.Ui.Tabs;

/// <summary>Marks the active <see cref="UITab"/>s below an object by their place in the tree.</summary>
public sealed class UITabList : Component
{
    /// <summary>Exactly the tab at this place looks selected, with -1 none; nothing changes when there is no such place.</summary>
    public static void MarkAsSelected(ViewObject t, int index)
    {
        var tabs = t.GetAll<UITab>();
        if (index >= tabs.Count)
            return;
        for (int i = 0; i < tabs.Count; i++)
            tabs[i].MarkAsSelected(i == index);
    }

    public static void DisableTab(ViewObject t, int index, bool bDisabled)
    {
        var tabs = t.GetAll<UITab>();
        if (index >= 0 && index < tabs.Count)
            tabs[index].SetEnabled(!bDisabled);
    }

    public void MarkAsSelected(int index) => MarkAsSelected(Object, index);

    public void DisableTab(int index, bool bDisabled) => DisableTab(Object, index, bDisabled);
}
