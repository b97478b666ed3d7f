namespace Game.Ui.Paging;

/// <summary>Base of containers with slots that are filled one after another.</summary>
public abstract class BaseMultiContainer : Component
{
    public Action<int>? OnSlotItemClick;

    public abstract int MaxCount { get; }

    public abstract int CurIndex { get; }

    public abstract void Reset();

    public abstract object? GetNextItem();

    public abstract object? GetPrevItem();
}
