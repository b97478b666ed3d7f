namespace Game.Siege.Marches;

/// <summary>The road to a castle, which grows on the horizon with the last three steps.</summary>
[StartupView(77, ApplicationFacade.MODULE_CASTLE_MARCHING)]
public sealed class CastleMarchingView : WalkView
{
    /// <summary>How large the castle looks by the steps that are left; from further away, as at the last of these.</summary>
    private static readonly float[] CastleZooms = [1, 0.72f, 0.5f, 0.34f];

    public Label castleName = null!;
    public Label progress = null!;
    public Slider marchingProgress = null!;
    public Label interCastleName = null!;
    public PlayerFigures playerFigures = null!;
    public CastleSiegePvPInfo pvpInfo = null!;
    public CastleMinimap minimap = null!;
    public ViewObject horizon = null!;
    public Sprite goal = null!;

    public void SetContent(CastleMarcher marcher, int eventLeftSecs)
    {
        FadeInMap(marcher.TerminalCastle?.sceneName ?? "castle_100");
        goal.SpriteName = "castle_far_" + Utils.IntToString(marcher.TerminalCastle?.territory ?? 1);
        horizon.LocalScale = ZoomOf(marcher);
        interCastleName.Text = "";
        drops.Clear();
        minimap.SetActive(false);
        pvpInfo.SetContent(eventLeftSecs);
        UpdateMarchingProgress(marcher);
    }

    public void UpdateMarchingProgress(CastleMarcher marcher)
    {
        castleName.Text = CastleNames.GetCastleName(marcher.Terminal);
        progress.Text = Utils.IntToString(marcher.GetMoveProgress()) + "%";
        marchingProgress.Value = marcher.GetMoveProgress() / 100f;
    }

    /// <summary>Walks the step that has brought the marcher to where it stands; ends with "StopWalk".</summary>
    public void Walk(CastleMarcher marcher)
    {
        landscape.WalkOnce(() => Raise(WalkEvents.StopWalk));
        Tween.Scale(horizon, ZoomOf(marcher), Landscape.WalkSeconds);
        if (!marcher.HasRoute)
            SoundHelper.PlaySFX(SoundName.ON_SIEGE_MARCHINGARRIVECASTLE);
    }

    /// <summary>Ends with "EndBossAppear".</summary>
    public void ShowEncounterBattleAppear(CastleMoveVO encounter)
    {
        ShowBossAppear(null);
        SoundHelper.PlaySFX(SoundName.ON_SIEGE_MARCH_BATTLE);
        aniBossAppear.bossName.Text = encounter.rivalName ?? "";
        if (encounter.rivalCastle?.hero is not { } leader)
            return;
        aniBossAppear.figure.SetActive(true);
        aniBossAppear.figure.SetBossRes(Utils.IntToString(leader.imgID));
    }

    protected override void Created()
    {
        playerFigures.Awaits = _ => drops.AreLeft;
        pvpInfo.Awaits = () => drops.AreLeft;
    }

    private static Vector3 ZoomOf(CastleMarcher marcher)
    {
        float zoom = CastleZooms[Math.Min(marcher.curRoute.GetRouteTotalSteps(), CastleZooms.Length - 1)];
        return new Vector3(zoom, zoom, 1);
    }
}
