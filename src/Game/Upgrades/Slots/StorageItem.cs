namespace Game.Upgrades.Slots;

/// <summary>A slot of a <see cref="StorageTable"/>. It holds one record; what that looks like is up to the derived classes.</summary>
public partial class StorageItem : UIClicker
{
    /// <summary>Lights a slot whatever it holds.</summary>
    public const int AnyContent = -1;

    private const float OverlapDistance = 64;

    /// <summary>The light around the slot.</summary>
    public Sprite? winker;

    public Sprite? border;

    [SetByCode, NotCopied] public StorageItemVO? data;
    [SetByCode] public StorageTable? storage;

    /// <summary>What listeners get in place of <see cref="data"/> when it leaves.</summary>
    private StorageItemVO? backupData;

    /// <summary>A card of the grid is over the slot.</summary>
    [NotCopied]
    public bool isAddSelected { get; private set; }

    /// <summary>The content of a slot is over this one.</summary>
    [NotCopied]
    public bool isReplaceSelected { get; private set; }

    /// <summary>Holds and shows a record, without any event.</summary>
    /// <param name="oldRecord">What it is compared with.</param>
    public virtual void SetContent(StorageItemVO? record, StorageItemVO? oldRecord = null)
    {
    }

    /// <summary>Shows a record without holding it.</summary>
    public virtual void SetIcon(StorageItemVO? record) => ShowBorderOf(record);

    /// <summary>Empties the slot without any event.</summary>
    public void Clear()
    {
        ShowBorderOf(null);
        SetContent(null);
        backupData = null;
    }

    /// <summary>Takes the record out. The table may refuse that to the player.</summary>
    public void DragOut(bool bByPlayerAction)
    {
        if (bByPlayerAction && storage?.DragOutDetectHandler?.Invoke(this) == false)
            return;
        var leaving = backupData ?? data;
        backupData = null;
        SoundHelper.PlaySFX(SoundName.ON_CARD_PLACE);
        SetContent(null);
        storage?.OnDragOut(this, leaving);
    }

    /// <summary>Puts a record in; what was there is dragged out first.</summary>
    /// <param name="backup">The real card, where the record is a changed copy of it.</param>
    public void DragIn(StorageItemVO? record, StorageItemVO? backup = null)
    {
        if (data != null)
            DragOut(bByPlayerAction: false);
        backupData = backup;
        ReplaceData(record);
    }

    /// <summary>Puts a record in; nobody is told of the one that was there.</summary>
    public void ReplaceData(StorageItemVO? record)
    {
        SetActive(true);
        SetContent(record);
        storage?.OnDragIn(this, record);
        SoundHelper.PlaySFX(SoundName.ON_CARD_PLACE);
    }

    public void SwitchStorageItem(StorageItem other)
    {
        SoundHelper.PlaySFX(SoundName.ON_CARD_PLACE);
        SwitchIcon(other);
        SwitchData(other);
        storage?.OnSwitched(this, other);
    }

    public void SwitchIcon(StorageItem other)
    {
        SetIcon(other.data);
        other.SetIcon(data);
    }

    public void SwitchData(StorageItem other)
    {
        (data, other.data) = (other.data, data);
        (backupData, other.backupData) = (other.backupData, backupData);
    }

    /// <summary>Whether this slot, as far as it is dragged, lies on another of the same table.</summary>
    public bool IsOverlap(StorageItem other)
    {
        var distance = Vector3.Abs(LocalPosition + new Vector3(mOffset, 0) - other.LocalPosition);
        return distance.X < OverlapDistance && distance.Y < OverlapDistance;
    }

    /// <summary>Lights the slot if it holds the record with this gid.</summary>
    public void HighLight(int gid = AnyContent)
    {
        if (gid == AnyContent || data?.gid == gid)
            winker?.SetActive(true);
    }

    public void TurnOffHighLight() => winker?.SetActive(false);

    /// <summary>The tutorial's cards go into empty slots only.</summary>
    public void SetAddSelectedState(bool isOn)
    {
        isAddSelected = isOn && winker != null && !(TutorialState.IsOnScreen && data != null);
        winker?.SetActive(isAddSelected);
    }

    public void SetReplaceSelectedState(bool isOn)
    {
        isReplaceSelected = isOn && winker != null;
        winker?.SetActive(isReplaceSelected);
    }

    protected void ShowBorderOf(StorageItemVO? record) => border?.SpriteName = BorderSpriteName.getSpriteByBorderType1(record?.borderType ?? 0);

    /// <summary>A slot doesn't wait for a second click.</summary>
    protected override void OnClick() => OnSingleClick();

    protected override void Enabled() => TurnOffHighLight();
}
