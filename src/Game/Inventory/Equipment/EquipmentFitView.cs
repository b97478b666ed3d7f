namespace Game.Inventory.Equipment;

/// <summary>The player's class with its four slots, beside the pages of all other pieces.</summary>
[StartupView(107, ApplicationFacade.MODULE_EQUIPMENT)]
public sealed class EquipmentFitView : Component
{
    public EquipmentPage pages = null!;

    /// <summary>A slot for each part.</summary>
    public StorageTable fitTable = null!;

    public TouchBox fitTableDetector = null!;

    /// <summary>By part: what an empty slot shows.</summary>
    public List<Picture> placeholders = [];

    public OTA_Texture classPicture = null!;
    public Label className = null!;
    public ViewObject previewNode = null!;
    public JumpingNumber previewRestriction = null!;
    public JumpingNumber previewResistance = null!;
    public JumpingNumber torchRestriction = null!;
    public JumpingNumber torchResistance = null!;
    public EquipmentTorches mEquipmentTorches = null!;
    public ViewObject mEquipAttrIcon = null!;
    public ViewObject mSacrifyAttrIcon = null!;
    public TopStatusBar topBar = null!;

    /// <summary>The pieces on the pages.</summary>
    private readonly List<EquipmentData> data = [];

    public void SetContent(PlayersEquipmentsVO list)
    {
        data.Clear();
        fitTable.ClearSlots();
        foreach (var number in new[] { previewRestriction, previewResistance, torchRestriction, torchResistance })
            number.SetInstantly("+0");
        topBar.ShowTitle(true, DataStr.getString("eq.main.title.equipment"));
        className.Text = ClassesMediator.GetClassName(list.PlayerClass);
        classPicture.SetMiscRes(ClassesMediator.GetBigClassSpriteName(list.PlayerClass), poolID: AssetPoolId.EQUIPMENT);

        foreach (var piece in list.equips ?? [])
        {
            if (!piece.IsFitted(list.PlayerClass) || !FitItem(piece))
                data.Add(piece);
        }

        Refresh(page: 0);
        mEquipmentTorches.SetTorches(list.classAttr?.torch ?? 0);
        torchResistance.number = list.classAttr?.resist ?? 0;
        torchRestriction.number = list.classAttr?.suppress ?? 0;
    }

    protected override void FirstShown()
    {
        pages.CheckCanDragHandler = slot => slot.data is EquipmentData { belongsToCurrentClass: true };
        pages.DragOutDetectHandler = IsOverSlots;
        pages.DragOutHandler += Fit;
        pages.SetSortParam(ascending: false);
        EquipmentPage.Connect(fitTable, slot => EquipmentPage.IsFastDragging(slot) || !IsOverSlots(slot), Unfit);
        topBar.HideAll();
        TouchEvents.Of(topBar.GoHomeTrigger!).Click = _ => Tell(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_HOME_FROM_EQUIPMENT_FIT);
    }

    private static void Tell(string notification, object? body = null) => ApplicationFacade.Instance.SendNotification(notification, body);

    /// <summary>By its gid, for saving replaces the stored list while this screen keeps the records that it shows.</summary>
    private static void SetFitted(EquipmentData piece, bool isFitted) =>
        EquipmentProxy.Instance.PlayersEquipments.SetFittedEquipment(piece.gid, isFitted, bNeedSort: false);

    private static void Explain(ViewObject icon, string textKey) =>
        EquipmentSacrifyTips.ShowPreview(icon, DataStr.getString(textKey), icon.LocalPosition, icon.LocalScale / 2, icon);

    private bool IsOverSlots(UIClicker slot) => slot.IsIntersects(fitTableDetector.WorldBox);

    private void Fit(EquipmentData piece)
    {
        if (!piece.belongsToCurrentClass)
            ConfirmationExtension.Tell("eq.notice.classError");
        else if (FitItem(piece))
            data.Remove(piece);
        Refresh();
    }

    private void Unfit(EquipmentData piece)
    {
        data.Add(piece);
        SetFitted(piece, false);
        Refresh();
    }

    private bool FitItem(EquipmentData piece)
    {
        if (fitTable.GetSlot((int)piece.part) is not { } slot)
            return false;
        if (slot.data is EquipmentData replaced)
        {
            data.Add(replaced);
            replaced.SetFit(false);
        }

        slot.SetContent(piece);
        SetFitted(piece, true);
        Tell(ApplicationFacade.FTE_FINISH_DRAGING);
        return true;
    }

    private void Refresh(int page = -1)
    {
        pages.SetContent(data, page);
        foreach (var (placeholder, slot) in placeholders.Zip(fitTable.slotList))
            placeholder.SetActive(slot.data == null);
        EquipmentProxy.Instance.GetFittedAttri(out int resistance, out int restriction);
        previewRestriction.number = restriction;
        previewResistance.number = resistance;
    }

    private void OnSacrify() => Tell(ApplicationFacade.MODULE_EQUIPMENT_SACRIFY);

    private void OnCleanUp() => Tell(ApplicationFacade.MODULE_EQUIPMENT_CLEANUP_SHOW);

    private void OnEquipAttrIcon() => Explain(mEquipAttrIcon, "eq.notice.equipAttribute");

    private void OnSacrifyAttrIcon() => Explain(mSacrifyAttrIcon, "eq.notice.sacrificeAttribute");
}
