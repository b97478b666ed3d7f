namespace Game.Inventory.Equipment;

/// <summary>Raises the piece in its one slot by the material that the player puts in with two sliders.</summary>
[StartupView(108, ApplicationFacade.MODULE_EQUIPMENT_UPGRADE)]
public sealed class EquipmentUpgradeView : Component, ISetByPlayer
{
    public EquipmentPage pages = null!;
    public StorageTable fitTable = null!;
    public TouchBox fitTableDetector = null!;
    public ProgressItem commonProgress = null!;
    public ProgressItem rareProgress = null!;
    public EquipmentUpgradePreview previewNode = null!;
    public EquipmentUpgradePreview upgradeResultDialog = null!;
    public PictureButton upgradeBtn = null!;

    public Label pieceName = null!;

    /// <summary>Stands where the next level's bonuses would.</summary>
    public Label highestHint = null!;

    public TopStatusBar topBar = null!;

    /// <summary>Shown while the slot holds a piece.</summary>
    public ViewObject upgradeNode = null!;

    /// <summary>Shown while it is empty: a hint, and the material owned.</summary>
    public ViewObject marksNode = null!;

    public CommonReward commonMark = null!;
    public CommonReward rareMark = null!;

    private List<EquipmentData> equipmentList = [];
    private PlayersEquipmentsVO data = new();

    private StorageItem Slot => fitTable.slotList[0];

    [SetByCode, NotCopied] public bool IsHeld { get; set; }

    public void SetContent(PlayersEquipmentsVO list)
    {
        equipmentList = [.. list.equips ?? []];
        topBar.ShowTitle(true, DataStr.getString("eq.main.title.enchant"));
        data = list;
        var kept = IsHeld && Slot.data is { } chosen ? equipmentList.Find(piece => piece.gid == chosen.gid) : null;
        fitTable.ClearSlots();
        Refresh(page: 0);
        if (kept != null)
            Fit(kept);
    }

    public void SetContent(EquipmentUpgradeVO reply)
    {
        (data.RawMaterialA, data.RawMaterialB) = (reply.commonMaterial, reply.rareMaterial);
        ShowPiece(reply.equ!);
        bool hasRisen = reply.equ is { CommonProgress: 0, RareProgress: 0 };
        SoundHelper.PlaySFX(hasRisen ? SoundName.ON_LEVEL_UP : SoundName.GVG_BUILDING_DONATE);
        if (!hasRisen)
            return;
        upgradeResultDialog.SetActive(true);
        upgradeResultDialog.SetContent(reply);
    }

    protected override void Created() => Follow(PlayersEquipmentsVO.CountMaterials, owned =>
    {
        (data.RawMaterialA, data.RawMaterialB) = owned;
        ShowMaterials();
        if (Slot.data == null)
            return;
        commonProgress.SetItemOwn(data.RawMaterialA);
        rareProgress.SetItemOwn(data.RawMaterialB);
    });

    protected override void FirstShown()
    {
        pages.DragOutDetectHandler = IsOverSlot;
        pages.DragOutHandler += Fit;
        pages.SetSortParam(ascending: false);
        EquipmentPage.Connect(fitTable, slot => EquipmentPage.IsFastDragging(slot) || !IsOverSlot(slot), Unfit);
        commonProgress.onUpdateHandler = rareProgress.onUpdateHandler =
            _ => upgradeBtn.isEnabled = commonProgress.ItemUsed != 0 || rareProgress.ItemUsed != 0;
        topBar.HideAll();
    }

    protected override void Disabled() => upgradeResultDialog.CloseDialog();

    private bool IsOverSlot(UIClicker slot) => slot.IsIntersects(fitTableDetector.WorldBox);

    private void Fit(EquipmentData piece)
    {
        equipmentList.Remove(piece);
        if (Slot.data is EquipmentData replaced)
            equipmentList.Add(replaced);
        Slot.SetContent(piece);
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.FTE_FINISH_DRAGING);
        Refresh();
        ShowPiece(piece);
    }

    private void Unfit(EquipmentData piece)
    {
        equipmentList.Add(piece);
        Refresh();
    }

    private void Refresh(int page = -1)
    {
        pages.SetContent(equipmentList, page);
        upgradeNode.Active = Slot.data != null;
        marksNode.Active = Slot.data == null;
        upgradeBtn.isEnabled = false;
        ShowMaterials();
        commonProgress.SetItemIcon(EquipmentProxy.CommonMaterial);
        rareProgress.SetItemIcon(EquipmentProxy.RareMaterial);
    }

    private void ShowMaterials()
    {
        commonMark.SetContentCustomly(GDS_TYPE.T_ITEM, EquipmentProxy.CommonMaterial, data.RawMaterialA, showName: true, showBackground: false);
        rareMark.SetContentCustomly(GDS_TYPE.T_ITEM, EquipmentProxy.RareMaterial, data.RawMaterialB, showName: true, showBackground: false);
    }

    private void ShowPiece(EquipmentData piece)
    {
        Slot.SetContent(piece);
        pieceName.Text = piece.fix_name;
        commonProgress.InitContent(piece.CommonProgress, piece.LevelInfo?.shardRequire ?? 0, data.RawMaterialA);
        rareProgress.InitContent(piece.RareProgress, piece.LevelInfo?.gemRequire ?? 0, data.RawMaterialB);
        previewNode.SetContent(piece);
        highestHint.On = GDSProxy.Instance.GetEquipmentLevelInfo(piece.subtype, piece.level + 1) == null;
    }

    private void OnUpgrade()
    {
        if (Slot.data is { } piece)
            EquipmentProxy.Instance.RequestUpgradeEquipment(piece.gid, commonProgress.ItemUsed, rareProgress.ItemUsed);
    }
}
