namespace Game.GuildWar.Battlegrounds;

/// <summary>The map of a running battle with both guilds' buildings. Each visit has a view of its own.</summary>
public sealed partial class GVGBattleGroundView : Component
{
    private const string CurrentMapName = "GVG_map_1";
    private const int UsualRefreshSeconds = 120;
    private const float AwaitingRefresh = -1;

    public GVGBattleGroundSide PlayerSide = null!;
    public GVGBattleGroundSide EnemySide = null!;
    public GVGBattleTopBar TopBar = null!;
    public ViewObject legendNode = null!;
    public DropDownHost DropPanel = null!;
    public GvGBuildingInfo mGvGBuildingInfoPrefab = null!;
    public GVGBattleFTEDialog fteDialog = null!;

    /// <summary>The building that was clicked last.</summary>
    private GvGBuildingData? m_CurSelectBuildData;

    private bool isShowIndicator = true;
    private int playerIndex;

    /// <summary>Seconds since the last record.</summary>
    private float RefreshTimer;

    private float RefreshMaxDuration = UsualRefreshSeconds;

    /// <summary>The open dialog of a building.</summary>
    public GvGBuildingInfo? BuildingInfo => DropPanel.Find<GvGBuildingInfo>();

    public void SetContent(GvGBattleGroundVO battle)
    {
        var config = GDSProxy.Instance.gdsVO?.GvGBGConfig?.GetValueOrDefault(CurrentMapName);
        var map = config ?? new();
        if (battle.GuildsBuildings is [var own, var enemy, ..])
        {
            PlayerSide.SetContent(
                new Vector2(map.PlayerXToCenter, map.PlayerYToCenter), new Vector2(map.PlayerGridWidth, map.PlayerGridHeight), own, playerSide: true);
            EnemySide.SetContent(
                new Vector2(map.EnemyXToCenter, map.EnemyYToCenter), new Vector2(map.EnemyGridWidth, map.EnemyGridHeight), enemy, playerSide: false);
        }

        TopBar.SetContent(battle, BattleTimeFinishCallback);
        Note(battle);
        AimAt(EnemySide);
        SetBG(config);
    }

    public void RefreshContent(GvGBattleGroundVO battle)
    {
        if (battle.GuildsBuildings is [var own, var enemy, ..])
        {
            PlayerSide.RefreshContent(own);
            EnemySide.RefreshContent(enemy);
        }

        TopBar.RefreshContent(battle);
        Note(battle);
    }

    /// <summary>Opens the building's dialog, or fills the open one again.</summary>
    public void ShowDropDownView(GvGBuildingDetail detail)
    {
        if (DropPanel.Add(mGvGBuildingInfoPrefab, m_CurSelectBuildData) is not { } dialog)
        {
            BuildingInfo?.SetContent(detail);
            return;
        }

        dialog.BattleGround = this;
        dialog.SetContent(detail);
        dialog.startDrop();
    }

    public void SetEnemyBuildingLifePoint(GvGBuildingDetail building)
    {
        EnemySide.SetBuildingLifePoint(building, building.lp);
        UpdateIndicator();
    }

    public void ShowIndicator(bool show)
    {
        isShowIndicator = show;
        UpdateIndicator();
    }

    public void UpdateIndicator()
    {
        PlayerSide.ShowIndicator(isShowIndicator);
        EnemySide.ShowIndicator(isShowIndicator);
        PlayerSide.SetPlayerIntoSlot(playerIndex);
        legendNode.Active = isShowIndicator;
        ToolBarPanelHelper.ShowButton("showindicator", !isShowIndicator);
        ToolBarPanelHelper.ShowButton("hideindicator", isShowIndicator);
    }

    /// <summary>Turns the map, as it looks now, into the background of the screens that follow, then calls back.</summary>
    public void CaptureBattleGround(Action done)
    {
        if (!PlayerSide.IsDisplayInfoDirty && !EnemySide.IsDisplayInfoDirty)
        {
            Show();
            return;
        }

        PlayerSide.ClearDisplayInfoDirty();
        EnemySide.ClearDisplayInfoDirty();
        MainContainer.DisableTouch(true, owner: this);
        ShowBare(true);
        MainContainer.CaptureCamera(() =>
        {
            if (!this.IsAlive())
                return;
            ShowBare(false);
            MainContainer.DisableTouch(false, owner: this);
            Show();
        });

        void Show()
        {
            MainContainer.SetFixedBackground(true);
            done();
        }
    }

    public static void ReleaseCapture()
    {
        MainContainer.SetFixedBackground(false);
        MainContainer.ClearFixedBackground();
    }

    /// <summary>Without its signs, which would disturb those of a fight in front of it.</summary>
    private void ShowBare(bool isBare)
    {
        foreach (var side in new[] { PlayerSide, EnemySide })
        {
            side.ShowLife(!isBare);
            side.ShowIndicator(isShowIndicator && !isBare);
            side.SetPlayerIntoSlot(isBare || side == EnemySide ? -1 : playerIndex);
        }
    }

    protected override void Created()
    {
        PlayerSide.BuildingClickHandler += onClickedBuilding;
        EnemySide.BuildingClickHandler += onClickedBuilding;
        DraggablePanel.onDragFinished = OnDragFinished;
    }

    protected override void Disabled() => MainContainer.HideTooltip();

    private void Note(GvGBattleGroundVO battle)
    {
        RefreshTimer = 0;
        RefreshMaxDuration = battle.RefreshInterval > 0 ? battle.RefreshInterval : UsualRefreshSeconds;
        playerIndex = battle.playerIndex;
        UpdateIndicator();
    }

    private void RefreshWhenDue()
    {
        if (RefreshTimer < 0 || (RefreshTimer += Clock.FrameTime) <= RefreshMaxDuration)
            return;
        RefreshTimer = AwaitingRefresh;
        GvGProxy.Instance?.GetBattleGroundData(0, failed: () => RefreshTimer = 0);
    }

    private void onClickedBuilding(GvGBuilding building) => m_CurSelectBuildData = building.buildingVO;

    private void BattleTimeFinishCallback()
    {
        CurrentViewState = EGvGBattleState.EGvGFinalResult;
        GvGProxy.Instance?.GetGvGBattleResult(bIsFighting: false, isAutoPopup: true);
    }
}
