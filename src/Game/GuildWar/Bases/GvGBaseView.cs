namespace Game.GuildWar.Bases;

/// <summary>The guild's base: a map of its buildings, each with a menu that leads to the base's dialogs.</summary>
public sealed partial class GvGBaseView : Component
{
    private const float Seconds = 0.5f;
    private const float IndicatorSlide = 200;
    private const int LessonBuilding = 10;
    private const int DefenceSlots = 1;

    public ScrollPanel mapPanel = null!;
    public OTA_Texture textureBG = null!;
    public ViewObject BuildingListRoot = null!;
    public GvGBuilding mGvGBuildingPrefab = null!;
    public GvGBaseTopBar TopBarPanel = null!;

    // The size of a cell.
    public float buildingRectX = 240;
    public float buildingRectY = 200;

    public ViewObject MenuPanel = null!;
    public OTA_Texture MenuFitOTA = null!;
    public OTA_Texture MenuUpgradeOTA = null!;
    public OTA_Texture MenuBgOTA = null!;
    public ViewObject InfoBtn = null!;
    public ViewObject UpgradeBtn = null!;
    public ViewObject AppointBtn = null!;

    /// <summary>Tells about the building whose menu is open, in the legend's place.</summary>
    public ViewObject buildingIndicator = null!;

    public Label indicatorName = null!;
    public Label indicatorDesc = null!;
    public Label indicatorAttack = null!;
    public Label indicatorDefend = null!;
    public ViewObject legend = null!;

    /// <summary>Shows where the enemy comes from.</summary>
    public ViewObject directionIndicator = null!;

    public DropDownHost DropPanel = null!;
    public GvGBaseUpgrade mGvGBaseUpgradePrefab = null!;
    public GvGDonateView mGvGDonatePrefab = null!;
    public GvGBuildingInfo mGvGBuildingInfoPrefab = null!;
    public GvGEditMembers mGvGEditMembersPrefab = null!;

    private readonly List<GvGBuilding> buildingList = [];
    private GvGEnterBaseVO? data;
    private bool isShowIndicator = true;

    /// <summary>The building whose menu is open.</summary>
    private GvGBuilding? current;

    /// <summary>The building that was clicked last.</summary>
    private GvGBuildingData? m_BuildData;

    public void SetContent(GvGEnterBaseVO content)
    {
        textureBG.SetMiscRes("homebase", textureBG.IsLoaded(), AssetPoolId.GVG_OTHERS);
        MenuFitOTA.SetMiscRes("gvgButtonFitting", poolID: AssetPoolId.GVG_OTHERS);
        MenuUpgradeOTA.SetMiscRes("gvgButtonUpgrade", poolID: AssetPoolId.GVG_OTHERS);
        MenuBgOTA.SetMiscRes("gvgBaseMenuBG", poolID: AssetPoolId.GVG_OTHERS);
        data = content;
        ClearContent();
        TopBarPanel.SetContent(content);
        AppointBtn.Active = content.IsLeader;

        Tween.StopAll(mapPanel.Object);
        mapPanel.bounds = Box2.Around(Vector2.Zero, textureBG.texture!.PixelSize);
        mapPanel.SetDragAmount(0.5f, 0.5f);
        foreach (var record in content.buildList ?? [])
        {
            if (record.xPosition < 0 || record.yPosition < 0)
                (record.xPosition, record.yPosition) = (record.index % 10, record.index / 10 - 1);
            var building = mGvGBuildingPrefab.Copy(BuildingListRoot, GetBuildingPosition(record));
            building.SetContent(record, isPlayerSide: true, inBattleGround: false, inFog: false);
            building.SetHasPlayer(record.index == content.playerIndex);
            building.clickHandler += onClickedBuilding;
            buildingList.Add(building);
        }

        UpdateMovingBuildings();
    }

    /// <summary>Does nothing while that dialog is open.</summary>
    public void ShowDropDownView(DropDownItem template, object? content)
    {
        if (DropPanel.Add(template, m_BuildData) is not { } dialog)
            return;
        dialog.pushFinishHandler += _ => _unshowBuildingMenu(animated: false);
        if (dialog is GvGEditMembers)
            dialog.popFinishHandler += _ => ReloadUnlessCovered();
        dialog.SetContent(content);
        dialog.startDrop();
    }

    public void SetShowBuildingIndicator(bool show)
    {
        isShowIndicator = show;
        UpdateShowIndicator();
        UpdateSidebar();
    }

    public ViewObject? getFTEBuilding() => buildingList.Find(building => building.buildingVO!.index == LessonBuilding)?.Object;

    protected override void Disabled() => isShowIndicator = true;

    private void ClearContent()
    {
        BuildingListRoot.DestroyChildren();
        buildingList.Clear();
        enableMovingBuildings = isPlayingMoveBuilding = hasFailedSave = false;
        moveBuildingChanges.Clear();
        DropPanel.Clear();
    }

    /// <summary>Posts may have changed. A dialog that is still open loads the base itself when it closes.</summary>
    private void ReloadUnlessCovered()
    {
        if (DropPanel.IsEmpty)
            GvGProxy.Instance?.EnterGvGBase();
    }

    private void onClickedBuilding(GvGBuilding building)
    {
        m_BuildData = building.buildingVO;
        if (enableMovingBuildings)
        {
            OnClickedMove(building);
            return;
        }

        GlideTo(building);
        _showBuildingMenu(building);
    }

    /// <summary>Brings the building as near to the screen's middle as the map's edges allow.</summary>
    private void GlideTo(GvGBuilding building)
    {
        var reach = Vector2.Abs(textureBG.texture!.PixelSize - mapPanel.ClipSize) / 2;
        var target = Vector2.Clamp(-building.LocalPosition.AsVector2(), -reach, reach);
        Tween.To(Place, place => mapPanel.MoveRelative(place - Place()), target, Seconds).Of(mapPanel.Object, "glide");

        Vector2 Place() => mapPanel.LocalPosition.AsVector2();
    }

    private void _showBuildingMenu(GvGBuilding building)
    {
        current = building;
        UpdateShowIndicator();
        MenuPanel.Active = true;
        MenuPanel.LocalPosition = building.LocalPosition with { Z = MenuPanel.LocalPosition.Z };
        MenuPanel.LocalScale = new Vector3(0, 0, 1);
        Tween.Scale(MenuPanel, Vector3.One, Seconds);

        var record = building.buildingVO!;
        indicatorName.Text = BuildingTexts.NameOf(record.type);
        indicatorDesc.Text = BuildingTexts.DescriptionOf(record.type);
        indicatorAttack.Text = BuildingTexts.Posts(record.attackSlotCount, record.attackSlotMax < 1 ? -1 : record.attackSlotMax);
        indicatorDefend.Text = BuildingTexts.Posts(record.defendSlotCount, record.defendSlotMax < 1 ? -1 : record.defendSlotMax);
        buildingIndicator.Active = true;
        buildingIndicator.LocalPosition = new Vector3(-IndicatorSlide, 0, 0);
        Tween.Move(buildingIndicator, Vector3.Zero, Seconds);
    }

    private void _unshowBuildingMenu(bool animated)
    {
        if (animated)
        {
            Tween.Scale(MenuPanel, new Vector3(0, 0, 1), Seconds);
            Tween.Move(buildingIndicator, new Vector3(-IndicatorSlide, 0, 0), Seconds);
        }
        else
        {
            MenuPanel.Active = buildingIndicator.Active = false;
        }

        current = null;
        UpdateShowIndicator();
    }

    private void UpdateShowIndicator()
    {
        bool isOn = isShowIndicator && !enableMovingBuildings;
        directionIndicator.Active = isOn;
        legend.Active = isOn && current == null;
        foreach (var building in buildingList)
            building.ShowIndicator(isOn && current == null);
    }

    private void UpdateSidebar()
    {
        bool isLeader = data?.IsLeader == true;
        ToolBarPanelHelper.ShowButton("save", isLeader && enableMovingBuildings);
        ToolBarPanelHelper.ShowButton("cancel", isLeader && enableMovingBuildings);
        ToolBarPanelHelper.ShowButton("move", isLeader && !enableMovingBuildings);
        ToolBarPanelHelper.ShowButton("showindicator", !enableMovingBuildings && !isShowIndicator);
        ToolBarPanelHelper.ShowButton("hideindicator", !enableMovingBuildings && isShowIndicator);
    }

    private void OnMapClick()
    {
        if (current != null)
            _unshowBuildingMenu(animated: true);
    }

    private void OnInfoClick()
    {
        if (current?.buildingVO is { } building)
            GvGProxy.Instance?.GetBuildingInfo(building.index);
    }

    private void OnUpgradeClick()
    {
        if (m_BuildData != null)
            GvGProxy.Instance?.EnterBuildingUpgrade(m_BuildData.index);
    }

    private void OnAppointClick()
    {
        if (current?.buildingVO is { } building)
            GvGProxy.Instance?.GvGGetGuildMembers(building.index, DefenceSlots);
    }
}
