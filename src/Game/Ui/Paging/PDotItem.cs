namespace Game.Ui.Paging;

/// <summary>The dot of a page; a click on it leads there.</summary>
public sealed class PDotItem : Component
{
    public Action<int>? dotClickAction;

    public int pageIdx;

    public void OnItemClick() => dotClickAction?.Invoke(pageIdx);
}
