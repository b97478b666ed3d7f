namespace Game.Upgrades.Slots;

// Dragging the slot's content, and what is dragged over the slot.
public partial class StorageItem
{
    /// <summary>How faint the content looks while its copy follows the finger.</summary>
    protected const float PulledOut = 0.4f;

    public bool enableDrag = true;

    /// <summary>Drags up and down belong to the list around the slot.</summary>
    public bool enableScroll;

    /// <summary>Asks <see cref="checkCanDragHandler"/> before a drag.</summary>
    public bool bCheckCanDrag;

    public Func<StorageItem, bool>? checkCanDragHandler;
    public Action<ViewObject>? onStartDragEventHandler;
    public Action<ViewObject>? onFinishDragEventHandler;

    private bool bDragging;

    protected bool IsScrolling => enableScroll && MathF.Abs(mOffset.X) <= MathF.Abs(mOffset.Y);

    public override void OnDragging()
    {
        base.OnDragging();
        if (bDragging || !enableDrag)
            return;
        bDragging = true;
        // Back over the slot it began on, the drag is still no tap.
        Pointer.ClickNeedsStillness = true;
        if ((bCheckCanDrag && checkCanDragHandler?.Invoke(this) == false) || IsScrolling)
            return;
        if (data != null)
            PullOut();
        onStartDragEventHandler?.Invoke(Object);
    }

    /// <summary>On another slot of the table the two change places; anywhere else the content leaves.</summary>
    public override void OnDragOver()
    {
        base.OnDragOver();
        if (!bDragging)
            return;
        bDragging = false;
        ZfUICursor.ClearCursor();
        if (!IsCutShort)
            Drop();
        SetDragOverIcon();
        storage?.ResetReplaceSlotState();
        onFinishDragEventHandler?.Invoke(Object);
    }

    /// <summary>Fades the slot's content, and shows it in the copy that follows the finger.</summary>
    public virtual void SetDraggingIcons(StorageItem copy)
    {
    }

    public virtual void SetDragOverIcon()
    {
    }

    /// <summary>A drag that the screen's closing cuts short drops nothing.</summary>
    protected override void Disabled()
    {
        base.Disabled();
        isAddSelected = isReplaceSelected = false;
        if (!bDragging)
            return;
        bDragging = false;
        ZfUICursor.ClearCursor();
        SetDragOverIcon();
    }

    private void Drop()
    {
        if (storage?.GetReplaceSlot() is { } other)
            SwitchStorageItem(other);
        else
            DragOut(bByPlayerAction: true);
    }

    private void PullOut()
    {
        var copy = this.CopyInPlace(null);
        // The finger has to find what lies below.
        copy.Get<TouchBox>()?.On = false;
        ZfUICursor.SetCursor(copy.Object);
        storage?.DraggingHandler?.Invoke(this);
        copy.checkCanDragHandler = checkCanDragHandler;
        SetDraggingIcons(copy);
        copy.Object.Remove(copy);
    }

    private void OnCarry(ViewObject? carried)
    {
        if (storage is not { checkItemCollider: true })
            return;
        if (carried?.Get<UICardPageItem>() != null)
            SetAddSelectedState(true);
        else if (carried != null)
            SetReplaceSelectedState(true);
        else if (isAddSelected)
            SetAddSelectedState(false);
        else if (isReplaceSelected)
            SetReplaceSelectedState(false);
    }
}
