namespace Game.Inventory.Equipment;

/// <summary>A tray for the pieces to take apart, beside the pages of those that no class wears.</summary>
public sealed class EquipmentResolveView : Component, ISetByPlayer
{
    /// <summary>Pieces with more stars are taken apart only after a question.</summary>
    private const int PlainStars = 4;

    public EquipmentPage CandidatesPages = null!;
    public StorageTable SacrificesTable = null!;
    public DropArea tray = null!;
    public ViewObject RawMaterialA = null!;
    public ViewObject RawMaterialB = null!;
    public Label lb_RawMaterialA = null!;
    public Label lb_RawMaterialB = null!;
    public List<ItemIcon> commonIcons = [];
    public List<ItemIcon> rareIcons = [];
    public PictureButton bt_resolve = null!;
    public TopStatusBar topBar = null!;

    public ViewObject ResultPage = null!;
    public Label ResultPageContent = null!;
    public Label MaterialAValueOfResultPage = null!;
    public Label MaterialBValueOfResultPage = null!;

    private readonly List<EquipmentData> SacrificesData = [];
    private List<EquipmentData> CandidatesData = [];

    [SetByCode, NotCopied] public bool IsHeld { get; set; }

    public void SetContent(PlayersEquipmentsVO list)
    {
        HashSet<int> chosen = IsHeld && !ResultPage.Active ? [.. SacrificesData.Select(piece => piece.gid)] : [];
        topBar.ShowTitle(true, DataStr.getString("eq.main.title.resolve"));
        CandidatesData = PlayersEquipmentsVO.Filter(list.equips ?? [], new EquipmentFilterStruct { Key = EquipmentFilterKey.EFK_Fitted });
        CandidatesPages.SetContent(CandidatesData, 0);
        // What was taken apart is read first.
        if (IsHeld && ResultPage.Active)
            return;
        CloseResult();
        foreach (var piece in CandidatesData.FindAll(piece => chosen.Contains(piece.gid)))
            Choose(piece);
    }

    public void ShowResult(PlayersEquipmentsVO reply)
    {
        SoundHelper.PlaySFX(SoundName.ON_SELLCARD);
        ResultPage.Active = true;
        ShowIcons();
        MaterialAValueOfResultPage.Text = Utils.IntToString(reply.ResolveGotMaterialA);
        MaterialBValueOfResultPage.Text = Utils.IntToString(reply.ResolveGotMaterialB);
        ResultPageContent.Text = DataStr.getString("eq.disenchant.result.text", reply.ResolveGotMaterialA, reply.ResolveGotMaterialB);
        bt_resolve.isEnabled = false;
    }

    public void CloseResult()
    {
        SacrificesData.Clear();
        SacrificesTable.ClearSlots();
        ShowMaterial();
        ResultPage.Active = false;
    }

    protected override void Created() => Follow(PlayersEquipmentsVO.CountMaterials, owned =>
    {
        var list = EquipmentProxy.Instance.PlayersEquipments;
        (list.RawMaterialA, list.RawMaterialB) = owned;
        ShowMaterial();
    });

    protected override void FirstShown()
    {
        CandidatesPages.DragOutDetectHandler = slot => SacrificesTable.GetEmptySlot() != null && tray.WillCardDragIn(slot);
        CandidatesPages.DragOutHandler += Choose;
        EquipmentPage.Connect(SacrificesTable, tray.WillCardDragOut, PutBack);
        topBar.HideAll();
    }

    protected override void Enabled() => ShowIcons();

    private void ShowMaterial()
    {
        var owned = EquipmentProxy.Instance.PlayersEquipments;
        int coming = SacrificesData.Sum(piece => piece.LevelInfo?.shardGet ?? 0);
        bt_resolve.isEnabled = SacrificesData.Count > 0;
        lb_RawMaterialA.Text = Utils.IntToString(owned.RawMaterialA) + (coming > 0 ? "[00FF00] +" + Utils.IntToString(coming) : "");
        lb_RawMaterialB.Text = Utils.IntToString(owned.RawMaterialB) + (SacrificesData.Count > 0 ? "[00FF00] +?" : "");
    }

    private void ShowIcons()
    {
        commonIcons.ForEach(icon => icon.ShowItem(EquipmentProxy.CommonMaterial));
        rareIcons.ForEach(icon => icon.ShowItem(EquipmentProxy.RareMaterial));
    }

    private void Choose(EquipmentData piece)
    {
        SacrificesData.Add(piece);
        SacrificesTable.PutIntoEmptySlot(piece);
        CandidatesData.Remove(piece);
        CandidatesPages.SetContent(CandidatesData);
        ShowMaterial();
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.FTE_FINISH_DRAGING);
    }

    private void PutBack(EquipmentData piece)
    {
        SacrificesData.Remove(piece);
        CandidatesData.Add(piece);
        CandidatesPages.SetContent(CandidatesData);
        ShowMaterial();
    }

    private void OnResolve()
    {
        int[] gids = [.. SacrificesData.Select(piece => piece.gid)];
        if (SacrificesData.Exists(piece => piece.star > PlainStars || piece.level > 1))
            ConfirmationExtension.GetConfirmationVO("eq.disenchant.ensure").SetOkClickHandler(Resolve).ShowConfirmView();
        else if (gids.Length > 0)
            Resolve();

        void Resolve() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.NOTIFICATION_EQUIPMENT_RESOLVE, gids);
    }
}
