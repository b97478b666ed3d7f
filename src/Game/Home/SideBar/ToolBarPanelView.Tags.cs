namespace Game.Home.SideBar;

// Screens speak to the buttons by their tags; several buttons may carry one.
public partial class ToolBarPanelView
{
    private const int FirstSlot = -20;
    private const int EndOfSlots = 60;

    /// <summary>Buttons whose clicks a screen takes itself.</summary>
    private readonly List<ToolBarTemplate> changedItemClickHanderToolList = [];

    /// <summary>By place in the column, the tag that was shown there since the menu came.</summary>
    private readonly Dictionary<int, string> shownTags = [];

    /// <summary>The buttons after these are left over from a longer menu.</summary>
    private int itemCount;

    public ToolBarTemplate? FindToolBarItemByTag(string? tag) => string.IsNullOrEmpty(tag) ? null : WithTag(tag).FirstOrDefault();

    /// <summary>
    /// Shows or hides the buttons of a tag. A shown one takes the place of the tag that was shown there before, so that
    /// buttons may share a place.
    /// </summary>
    public void ShowMenuByTag(string tag, bool show)
    {
        foreach (var tool in WithTag(tag))
        {
            int? slot = SlotOf(tool);
            if (show)
                TakeSlot(slot, tag);
            else if (slot is { } freed && shownTags.GetValueOrDefault(freed) == tag)
                shownTags.Remove(freed);
            tool.SetActive(show);
        }

        FitColumn();
    }

    public void ShowMenuByTag(string[] tags, bool show)
    {
        foreach (string tag in tags)
            ShowMenuByTag(tag, show);
    }

    public void EnableMenuByTag(SideButtonActionVO change) => ForTag(change.tag, tool => tool.SetEnabled(change.enable));

    public void UpdateMenu(SideButtonDataVO change) => ForTag(change.tag, tool => tool.UpdateData(change));

    public void UpdateIconByTag(string tag, string sprite) => UpdateMenu(new SideButtonDataVO(tag, sprite, null, null));

    public void SetIconGrayByTag(SideButtonGrayVO change) => ForTag(change.tag, tool => tool.SetIconGray(change));

    public void SetTipByTag(SideButtonTipVO change) => ForTag(change.tag, tool => tool.SetTipContent(change));

    public void SetCountdownByTag(SideButtonCountdownVO change) => ForTag(change.tag, tool => tool.SetCountDown(change));

    public void SetShowRingEffectByTag(SideButtonCountdownVO change) => ForTag(change.tag, tool => tool.SetShowRingEffect(change));

    public void ShowTip(bool show) => toolList.ForEach(tool => tool.ShowTip(show));

    /// <summary>Gives the clicks of a button to a screen until the next menu.</summary>
    public void RegisterItemClick(SideButtonClickHandlerVO change)
    {
        if (FindToolBarItemByTag(change.tag) is not { } tool)
            return;
        tool.clickHandler = change.clickHandler;
        changedItemClickHanderToolList.Add(tool);
    }

    private void ResetButtonClickHandler()
    {
        foreach (var tool in changedItemClickHanderToolList)
            tool.clickHandler = OnItemClick;
        changedItemClickHanderToolList.Clear();
    }

    private void TakeSlot(int? slot, string tag)
    {
        if (slot is not { } taken)
            return;
        if (shownTags.TryGetValue(taken, out string? other) && other != tag)
            WithTag(other).FirstOrDefault(tool => SlotOf(tool) == slot)?.SetActive(false);
        shownTags[taken] = tag;
    }

    /// <summary>Tenths of a position; buttons far outside the column share no place with others.</summary>
    private static int? SlotOf(ToolBarTemplate tool) => (int)(tool.data!.position * 10) is >= FirstSlot and < EndOfSlots and var slot ? slot : null;

    private IEnumerable<ToolBarTemplate> WithTag(string? tag) => toolList.Take(itemCount).Where(tool => tool.data!.tag == tag);

    private void ForTag(string? tag, Action<ToolBarTemplate> change)
    {
        foreach (var tool in WithTag(tag))
            change(tool);
    }
}
