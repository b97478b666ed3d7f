namespace Game.Asleep.Widgets.Lists;

/// <summary>Base of the items of a <see cref="SimpleList"/>: keeps its element, and leaves showing it to its heirs.</summary>
public class ListItem : Component, IListItem
{
    public virtual event EventHandler<ItemEventArgs>? checkHandler;

    [SetByCode, NotCopied] public virtual object? Data { get; set; }

    [SetByCode, NotCopied] public virtual int ItemIndex { get; set; }

    [SetByCode, NotCopied] public virtual IReadOnlyList<object>? ItemList { get; set; }

    [SetByCode, NotCopied] public SimpleList? List { get; set; }

    [NotCopied]
    public virtual bool Visible
    {
        get => Object.Shown;
        set => SetActive(value);
    }

    public virtual bool IsChecked => false;

    public float Width => Bounds.Of(Object, hiddenToo: true).Width;

    public float Height => Bounds.Of(Object, hiddenToo: true).Height;

    public virtual void SetHandlers(Dictionary<string, EventHandler<ItemEventArgs>>? handlers) { }

    /// <summary>Shows <see cref="Data"/>.</summary>
    public virtual void UpdateContent() { }

    public virtual void EnterEditMode() { }

    public virtual void QuitEditMode() { }

    /// <summary>To call when the item was checked or unchecked.</summary>
    public virtual void OnCheck() => checkHandler?.Invoke(this, new ItemEventArgs(Data));
}
