namespace Game.GuildWar.Donations;

/// <summary>A building and the list of its upgrades.</summary>
public sealed class GvGBaseUpgrade : DropDownItem
{
    public GvGBuilding gvgBuilding = null!;
    public Label nameLabel = null!;
    public Label descLabel = null!;
    public Label levLabel = null!;
    public Label lpLabel = null!;
    public Label statusLabel = null!;
    public Label offensiveLabel = null!;
    public Label deffensiveLabel = null!;
    public Table grid = null!;
    public GvGUpgradeItem itemClone = null!;
    public ViewObject btnClose = null!;

    private readonly List<GvGUpgradeItem> m_lstItems = [];

    public override string GetName() => ApplicationFacade.MODULE_GVG_BASE_UPGRADE;

    public override void SetContent(object? content)
    {
        if (content is not GvGEnterBuildingUpgradeVO { buildInfo: { } building } reply)
            return;
        building.index = SelectedBuildingData?.index ?? building.index;
        gvgBuilding.SetContentInNoGround(building);
        nameLabel.Text = BuildingTexts.NameOf(building.type);
        descLabel.Text = BuildingTexts.DescriptionOf(building.type);
        levLabel.Text = DataStr.getString("gvg.buildingConstruct.text.level", building.level);
        lpLabel.Text = GvGProxy.wrapThousandsNum(building.maxLp);
        statusLabel.Text =
            DataStr.getString(building.lp < 1 ? "gvg.buildingConstruct.text.newStatusDamaged" : "gvg.buildingConstruct.text.newStatusNormal");
        offensiveLabel.Text = BuildingTexts.Posts(building.attackSlotNum, building.attackSlotMax);
        deffensiveLabel.Text = BuildingTexts.Posts(building.defendSlotNum, building.defendSlotMax);

        grid.Object.DestroyChildren();
        m_lstItems.Clear();
        foreach (var upgrade in reply.upgrades ?? [])
        {
            m_lstItems.Add(itemClone.Copy(grid.Object));
            m_lstItems[^1].SetContent(upgrade, building);
        }

        grid.Reposition();
    }

    public void updateOneSkill(GvGEnterDonate reply) => m_lstItems.ForEach(row => row.updateByDonate(reply.donate));

    /// <summary>The lesson points at the first upgrade that takes donations.</summary>
    public ViewObject? getFteDonateBtn() =>
        (m_lstItems.Find(row => row.btn is { isEnabled: true, Object.Shown: true }) ?? m_lstItems.FirstOrDefault())?.btn.Object;

    protected override void Created() => gvgBuilding.clickHandler += picture => BuildingTexts.ShowTip(picture.buildingVO?.type ?? 0, picture);

    protected override void ClearContent() => AssetPool.Instance.Release(AssetPoolId.GVG_BUILDING_SKILL);

    protected override void onDropFinished()
    {
        base.onDropFinished();
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_gvgBaseUpgrade");
    }

    protected override void onPopFinished()
    {
        base.onPopFinished();
        GvGProxy.Instance?.EnterGvGBase();
    }
}
