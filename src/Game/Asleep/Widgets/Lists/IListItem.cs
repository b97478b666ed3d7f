namespace Game.Asleep.Widgets.Lists;

/// <summary>An item of a <see cref="SimpleList"/>.</summary>
public interface IListItem
{
    event EventHandler<ItemEventArgs>? checkHandler;

    /// <summary>The element shown.</summary>
    object? Data { get; set; }

    bool Visible { get; set; }

    /// <summary>The item's place among those in the window, when it was filled.</summary>
    int ItemIndex { get; set; }

    /// <summary>All elements.</summary>
    IReadOnlyList<object>? ItemList { get; set; }

    bool IsChecked { get; }

    void SetHandlers(Dictionary<string, EventHandler<ItemEventArgs>>? handlers);

    void EnterEditMode();

    void QuitEditMode();

    void OnCheck();
}
