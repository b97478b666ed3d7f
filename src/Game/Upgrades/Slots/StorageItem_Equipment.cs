namespace Game.Upgrades.Slots;

/// <summary>A slot for a piece of equipment or another reward. What can't be dragged is grey.</summary>
public sealed class StorageItem_Equipment : StorageItem
{
    public CommonReward equipment = null!;
    public bool hasNumber = true;

    /// <summary>Follows drags up and down; by default the nearest pages above.</summary>
    public UIDraggablePages? DraggablePagesContainer;

    public OTA_Texture? otaBG;

    /// <summary>The class that the piece is for.</summary>
    public OTA_Texture? classIcon;

    public Sprite? classBG;

    public override void SetContent(StorageItemVO? record, StorageItemVO? oldRecord = null)
    {
        record?.fixData();
        data = record;
        SetIcon(record);
        bSingleClick = bDoubleClick = true;
    }

    public override void SetIcon(StorageItemVO? record)
    {
        equipment.SetContentCustomly(record, hasNumber);
        classIcon?.Release();
        classBG?.SetActive(record is EquipmentData);
        if (record is EquipmentData piece)
        {
            classIcon?.SetMiscRes(ClassesMediator.GetBigClassSpriteName(piece.equipClass), poolID: AssetPoolId.EQUIPMENT);
            classBG?.Color = ClassesMediator.GetClassBGColor(piece.equipClass);
        }

        otaBG?.SetMiscRes("equipment_bg");
        ShowWhetherDraggable();
    }

    public override void OnDragging()
    {
        if (IsScrolling)
            DraggablePagesContainer?.OnDragging(mOffset);
        else
            base.OnDragging();
    }

    public override void OnDragOver()
    {
        DraggablePagesContainer?.OnDragOver(mOffset);
        base.OnDragOver();
    }

    public override void SetDraggingIcons(StorageItem copy)
    {
        copy.SetContent(data);
        equipment.ota_icon?.texture?.Alpha = PulledOut;
    }

    public override void SetDragOverIcon() => equipment.ota_icon?.texture?.Alpha = 1;

    protected override void Created()
    {
        // Three pages show more pictures than the default pool keeps.
        equipment.ota_icon?.pool = AssetPoolId.EQUIPMENT;
        equipment.SetContentCustomly(data: null);
        // A downloaded icon arrives in colour.
        equipment.ota_icon?.loaded = _ => ShowWhetherDraggable();
    }

    protected override void FirstShown() => DraggablePagesContainer ??= GetInParents<UIDraggablePages>();

    private void OnScroll(float notches) => DraggablePagesContainer.OrNone()?.Scroll(notches);

    private void ShowWhetherDraggable() => equipment.ota_icon?.SetGray(data != null && checkCanDragHandler?.Invoke(this) == false);
}
