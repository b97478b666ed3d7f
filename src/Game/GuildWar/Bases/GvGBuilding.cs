namespace Game.GuildWar.Bases;

/// <summary>One building: on the base, on either side of the battleground, or as a picture in a dialog.</summary>
public sealed partial class GvGBuilding : Component
{
    public const string HIDDEN_BUILDING_NAME = "GVG_building_hidden";
    public const string DESTROYED_BUILDING_NAME = "GVG_building_destroyed";

    /// <summary>Display size of the pictures on a map, and of the offsets that the static data gives for them.</summary>
    private const float MapScale = 0.5f, AlignScale = 0.4183f;

    private static readonly Vector2 UnderlaySize = new(409, 214);
    private static readonly Color FriendColor = Color.Parse("#3D8BFF"), EnemyColor = Color.Parse("#FF3D2E");

    public OTA_Texture OTABodyImage = null!;

    /// <summary>The side's colour under the building.</summary>
    public OTA_Texture OTABodyBgImage = null!;

    public ViewObject BodyContext = null!;
    public Slider LifePointBar = null!;
    public Sprite LifePointBarFG = null!;

    public ViewObject indicatorNode = null!;
    public Label indicatorName = null!;
    public Label indicatorATK = null!;
    public Label indicatorDefense = null!;
    public OTA_Texture indicatorLevel = null!;

    /// <summary>Marks the building in which the player stands.</summary>
    public ViewObject indicatorPlayer = null!;

    // While the leader rearranges the base: every building, the one that is chosen, and those that it can change places with.
    public ViewObject MoveMask = null!;
    public ViewObject MoveMaskBG = null!;
    public ViewObject SourceMask = null!;
    public ViewObject TargetMask = null!;

    private bool bIsInBattleGround;
    private bool isInFog;

    public event Action<GvGBuilding>? clickHandler;

    public enum EImageState { EIS_Uninit, EIS_Normal, EIS_Damaged, EIS_Destroyed, EIS_Building, EIS_Hidden, EIS_UI }

    public GvGBuildingData? buildingVO { get; private set; }

    public bool IsPlayerSide { get; private set; }

    public EImageState CurImageState { get; private set; }

    /// <summary>Its picture has changed since the battleground was captured.</summary>
    [NotCopied] public bool IsDisplayInfoDirty { get; set; }

    public static int GetAvailablePlayer(IEnumerable<GvGPlayerInfoVO> players) => players.Count(player => player.lifePoint > 0);

    public void SetContent(GvGBuildingData vo, bool isPlayerSide, bool inBattleGround, bool inFog)
    {
        buildingVO = vo;
        CurImageState = EImageState.EIS_Uninit;
        IsPlayerSide = isPlayerSide;
        bIsInBattleGround = inBattleGround;
        OTABodyBgImage.SetActive(inBattleGround);
        if (inBattleGround)
        {
            SetLifePoint(vo.LifePoint);
            OTABodyBgImage.SetMiscRes(
                isPlayerSide ? "gvgFriendBuildingColor" : "gvgEnemyBuildingColor", OTABodyBgImage.IsLoaded(), AssetPoolId.GVG_BUILDING);
            OTABodyBgImage.texture!.Color = isPlayerSide ? FriendColor : EnemyColor;
            OTABodyBgImage.LocalScale = new Vector3(UnderlaySize * MapScale, 1);
        }

        SetInFog(inFog);
        SetIndicator(vo);
    }

    /// <summary>The bare picture, for dialogs.</summary>
    public void SetContentInNoGround(GvGBuildingData? vo)
    {
        buildingVO = vo;
        CurImageState = EImageState.EIS_Uninit;
        (bIsInBattleGround, IsPlayerSide) = (false, true);
        OTABodyBgImage.SetActive(false);
        LifePointBar.SetActive(false);
        if (vo != null)
            SetBodyImage(EImageState.EIS_UI);
    }

    public void SetLifePoint(int lp)
    {
        if (buildingVO == null)
            return;
        buildingVO.LifePoint = Math.Max(0, lp);
        LifePointBar.Value = buildingVO.LifePointMax == 0 ? 0 : (float)buildingVO.LifePoint / buildingVO.LifePointMax;
        if (IsPlayerSide)
            LifePointBarFG.SpriteName = "bar_green";
        if (CurImageState is not (EImageState.EIS_Uninit or EImageState.EIS_Hidden))
            SetBodyImage(DetectImageState());
    }

    public void SetInFog(bool inFog)
    {
        isInFog = inFog;
        SetBodyImage(inFog ? EImageState.EIS_Hidden : DetectImageState());
        ShowLife(true);
    }

    public void ShowLife(bool show) => LifePointBar.SetActive(show && bIsInBattleGround && !isInFog);

    public void ShowIndicator(bool show) => indicatorNode.Active = show && !isInFog;

    public void SetHasPlayer(bool hasPlayer) => indicatorPlayer.Active = hasPlayer;

    public void EnableMove(bool isMoving)
    {
        MoveMask.Active = isMoving;
        StopMove();
    }

    public void SetMaskSize(float x, float y) => SourceMask.LocalScale = TargetMask.LocalScale = MoveMaskBG.LocalScale = new Vector3(x, y, 1);

    public void StartMove(bool isChosen)
    {
        MoveMask.Active = true;
        SourceMask.Active = isChosen;
        TargetMask.Active = !isChosen;
    }

    public void StopMove() => SourceMask.Active = TargetMask.Active = false;

    public EImageState DetectImageState() => buildingVO switch
    {
        null => EImageState.EIS_Hidden,
        { LifePoint: 0 } => EImageState.EIS_Destroyed,
        { LifePointMax: not 0 } when buildingVO.LifePoint >= buildingVO.LifePointMax => EImageState.EIS_Normal,
        _ => EImageState.EIS_Damaged,
    };

    /// <summary>A level without a picture of its own has the last one there is.</summary>
    public string GetBodyImageName(EImageState state)
    {
        var models = GDSProxy.Instance.GetGvGBuildingType(buildingVO?.type ?? 0)?.modelsName ?? [];
        return state switch
        {
            EImageState.EIS_Normal when models.Count > 0 => models[Math.Clamp(buildingVO!.level + 1, 0, models.Count - 1)],
            EImageState.EIS_Damaged when models.Count > 0 => models[0],
            EImageState.EIS_Destroyed => DESTROYED_BUILDING_NAME,
            EImageState.EIS_Hidden => HIDDEN_BUILDING_NAME,
            EImageState.EIS_UI => "GVG_building_noShadow_" + Utils.IntToString(buildingVO?.type ?? 0),
            _ => "",
        };
    }

    protected override void Enabled()
    {
        ResetDamage();
        MoveMask.Active = false;
    }

    private void SetBodyImage(EImageState state)
    {
        if (state == CurImageState)
            return;
        IsDisplayInfoDirty = true;
        CurImageState = state;
        if (GetBodyImageName(state) is not { Length: > 0 } name)
            return;

        float scale = state == EImageState.EIS_UI ? 1 : MapScale;
        if (state != EImageState.EIS_UI)
            BodyContext.LocalPosition = new Vector3(GDSProxy.Instance.GetGvGBuildingImageCenterToBaseCenter(name) * AlignScale, -0.1f);

        // The table has the height before the width. Buildings further down are touched first.
        var area = GDSProxy.Instance.GetGvGBuildingCollision(name) * scale;
        var box = Object.GetOrAdd<TouchBox>();
        box.FitsWidgets = false;
        box.Center = new Vector3(area.X, area.Y, -0.1f * (buildingVO?.index ?? 0));
        box.Size = new Vector3(area.W, area.Z, 1);

        // The old picture stays until the new one is there, so that a refresh doesn't blink.
        OTABodyImage.SetMiscRes(name, OTABodyImage.IsLoaded(), AssetPoolId.GVG_BUILDING, callback: texture =>
        {
            if (texture != null)
                OTABodyImage.LocalScale = new Vector3(texture.Width * scale, texture.Height * scale, 1);
        });
    }

    private void SetIndicator(GvGBuildingData vo)
    {
        indicatorName.Text = BuildingTexts.NameOf(vo.type);
        indicatorATK.Text = BuildingTexts.Posts(vo.attackSlotCount, vo.attackSlotMax);
        indicatorDefense.Text = BuildingTexts.Posts(vo.defendSlotCount, vo.defendSlotMax);
        BuildingTexts.ShowLevel(indicatorLevel, vo.level);
    }

    private void OnClick()
    {
        clickHandler?.Invoke(this);
        if (!bIsInBattleGround || buildingVO == null)
            return;
        if (CurImageState == EImageState.EIS_Hidden)
        {
            MainContainer.ShowTooltip(DataStr.getString("gvg.battle.text.hiddenBuilding"), Object, Vector3.Zero);
            return;
        }

        GvGProxy.Instance?.GetBattleBuildingInfo(buildingVO.index, IsPlayerSide);
        if (!IsPlayerSide)
            SoundHelper.PlaySFX(SoundName.GVG_ATTACK_ENEMY);
    }
}
