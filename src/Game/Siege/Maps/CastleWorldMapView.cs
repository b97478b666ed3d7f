namespace Game.Siege.Maps;

/// <summary>The land of the siege, to be dragged about: its castles, the player's party, and the way to the castle that was tapped.</summary>
[StartupView(76, ApplicationFacade.MODULE_CASTLE_WORLD_MAP)]
public sealed class CastleWorldMapView : Component
{
    private const float FadeSeconds = 0.5f;

    /// <summary>The side bar takes this much of the right half.</summary>
    private const float BarRoom = 70;

    public ScrollPanel dragPanel = null!;
    public OTA_Texture backGround = null!;
    public ViewObject mapRoot = null!;
    public Castle castlePrefab = null!;
    public ViewObject routeRoot = null!;
    public Panel wayPointPrefab = null!;
    public ViewObject marcherFigure = null!;
    public CastleInfo castleInfo = null!;
    public CastleSiegePvPInfo pvpInfo = null!;
    public CastlePVPRankingDialog rankDlg = null!;
    public ViewObject hint = null!;

    private readonly List<Castle> worldCastles = [];
    private readonly List<Panel> wayPoints = [];
    private CastleSiegeVO castleVo = new();

    public event Action<string>? CastleTapped;

    private Vector2 Size => new(backGround.LocalScale.X, backGround.LocalScale.Y);

    public void SetContent(CastleSiegeVO siege, CastleMarcher marcher)
    {
        castleVo = siege;
        Utils.SetListContent(castlePrefab, mapRoot, worldCastles, siege.castleGDS!.castleList, (_, castle, site) =>
        {
            castle.Tapped = OnCastleClicked;
            castle.SetContent(site, siege.castles?.Find(state => state.castleId == site.id));
            castle.IsDestination(marcher.HasRoute && castle.Id == marcher.Terminal);
        });
        pvpInfo.SetContent(siege.eventLeftSecs);
        castleInfo.SetActive(false);
        rankDlg.SetActive(false);
        hint.Active = !marcher.HasRoute;
        ShowRoute(marcher.curRoute);
        marcherFigure.LocalPosition = new Vector3(marcher.curRoute.MarcherPosition, marcherFigure.LocalPosition.Z);
        FocusOn(marcher.curRoute.MarcherPosition);
    }

    /// <summary>Marks each step that lies ahead; null hides them.</summary>
    public void ShowRoute(CastleRoute? route) => Utils.SetListContent(
        wayPointPrefab, routeRoot, wayPoints, route?.pathList.SelectMany(path => path.Points.Skip(1)).ToList(),
        (_, mark, point) => mark.LocalPosition = new Vector3(point, 0));

    public void OpenPVPRankDlg(ArenaRankingListVO ranking)
    {
        rankDlg.avo = ranking;
        rankDlg.setList();
    }

    /// <summary>As far as the picture's edges allow.</summary>
    public void FocusOn(Vector2 point)
    {
        var screen = new Vector2(Screen.Width, Screen.Height);
        var corner = Vector2.Clamp(new Vector2(point.X + BarRoom, -point.Y) - screen / 2, Vector2.Zero, Vector2.Max(Size - screen, Vector2.Zero));
        dragPanel.ResetPosition();
        dragPanel.MoveRelative(Vector2.Round(new Vector2(-corner.X, corner.Y)));
    }

    protected override void Created() => dragPanel.bounds = Box2.Around(new Vector2(Size.X / 2, -Size.Y / 2), Size);

    protected override void Enabled()
    {
        if (GDSProxy.Instance.gdsVO == null || MainContainer.instance is not { } container)
            return;
        // Nobody sees castles without a land.
        container.StartRoutine(container.ScreenFadeIn(0));
        backGround.SetMiscRes("castle_siege_world_map", callback: _ => container.StartRoutine(container.ScreenFadeOut(FadeSeconds)));
    }

    protected override void Disabled() => backGround.UnloadAsset();

    private void OnCastleClicked(Castle chosen)
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        worldCastles.ForEach(castle => castle.IsDestination(castle == chosen));
        hint.Active = false;
        castleInfo.SetContent(chosen.BaseInfo!, castleVo.GetTimeSpan());
        CastleTapped?.Invoke(chosen.Id);
    }
}
