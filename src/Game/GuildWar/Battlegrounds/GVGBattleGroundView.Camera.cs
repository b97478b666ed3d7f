namespace Game.GuildWar.Battlegrounds;

// The camera zooms in on the enemy, and comes back to a side when the player has left it between the two.
public partial class GVGBattleGroundView
{
    private const float ConstLinearMovingDuration = 1.5f;
    private const float RestBeforeFocus = 2;
    private const float Moment = 0.01f;

    /// <summary>With it a drift of two seconds, which speeds up with the square of time, ends where it should.</summary>
    private const float DriftDivisor = 1.38f;

    public ScrollPanel DraggablePanel = null!;
    public TweenScale TweenScale = null!;
    public Picture BGImage = null!;

    // The whole way of the drift or glide, the part of it that is done, and its seconds so far.
    private Vector2 DesiredPanelMovementForFocusSide;
    private Vector2 CurrentMovementForFocusSide;
    private float CurrentMovingTime;

    private float TotalInstantFocusDurationInSec;

    /// <summary>Seconds until the camera comes back after a drag.</summary>
    private float FocusSideCountdownTimer;

    public EGvGBattleState CurrentViewState { get; private set; }

    public void StartOverview()
    {
        CurrentViewState = EGvGBattleState.EGvGOverview;
        DraggablePanel.SetDragAmount(0.5f, 0.5f, updateScrollBars: false);
        DraggablePanel.enableDrag = false;
        TweenScale.ResetToStart();
        TweenScale.PlayForward();
    }

    protected override void Frame()
    {
        if (FocusSideCountdownTimer > 0 && (FocusSideCountdownTimer -= Clock.FrameTime) <= 0)
        {
            if (DraggablePanel.IsMoving || DraggablePanel.isPressDown)
                FocusSideCountdownTimer = Moment;
            else
                StartFocusOnSide(OffsetOf(PlayerSide).Length() < OffsetOf(EnemySide).Length() ? PlayerSide : EnemySide);
        }

        switch (CurrentViewState)
        {
            case EGvGBattleState.EGvGOverview when TweenScale.IsPlaying:
                Drift();
                break;
            case EGvGBattleState.EGvGFocusing:
                MainContainer.HideTooltip();
                if (DoFocus(ConstLinearMovingDuration, restrict: true, coefficient: 1))
                    CurrentViewState = EGvGBattleState.EGvGNormal;
                break;
            case EGvGBattleState.EGvGNormal:
                RefreshWhenDue();
                break;
        }
    }

    /// <summary>The zoom starts where the map just covers the screen.</summary>
    private void SetBG(GvGBattleGroundBGImageConfig? config)
    {
        var picture = BGImage.Texture = TextureManager.Instance.GetTexture($"GVG/{CurrentMapName}_default");
        var own = new Vector2(picture?.Width ?? 1, picture?.Height ?? 1);
        var start = config == null ? own : new Vector2(config.LocalTexWidth, config.LocalTexHeight);
        var full = config == null ? own : new Vector2(config.BGWidth, config.BGHeight);
        start *= Math.Max(1, Math.Max(Screen.Width / start.X, Screen.Height / start.Y));

        BGImage.LocalScale = new Vector3(full, 1);
        DraggablePanel.bounds = Box2.Around(Vector2.Zero, full);
        TweenScale.From = new Vector3(start / full, 1);
        TweenScale.ResetToStart();
        if (!TutorialState.AnswersForServer)
            StartOverview();
    }

    /// <summary>From the middle of the screen to that of a side.</summary>
    private Vector2 OffsetOf(GVGBattleGroundSide side) =>
        DraggablePanel.Object.Parent!.ToLocalPoint(side.GetCenterInWorld()).AsVector2();

    private void AimAt(GVGBattleGroundSide side)
    {
        DesiredPanelMovementForFocusSide = -OffsetOf(side);
        CurrentMovementForFocusSide = Vector2.Zero;
        CurrentMovingTime = 0;
    }

    private void Drift()
    {
        if (TotalInstantFocusDurationInSec <= 0)
            TotalInstantFocusDurationInSec = Math.Max(Moment, (1 - TweenScale.Progress) * TweenScale.Duration);
        DoFocus(TotalInstantFocusDurationInSec, restrict: false, CurrentMovingTime * CurrentMovingTime / DriftDivisor);
    }

    /// <summary>One frame of the movement; true once it is complete.</summary>
    private bool DoFocus(float duration, bool restrict, float coefficient)
    {
        bool isComplete = (CurrentMovingTime += Clock.FrameTime) >= duration || DesiredPanelMovementForFocusSide == Vector2.Zero;
        var step = isComplete
            ? DesiredPanelMovementForFocusSide - CurrentMovementForFocusSide
            : DesiredPanelMovementForFocusSide * Clock.FrameTime / duration * coefficient;
        DraggablePanel.MoveRelative(step);
        if (restrict)
            DraggablePanel.RestrictWithinBounds(instant: true);
        CurrentMovementForFocusSide += step;
        return isComplete;
    }

    private void StartFocusOnSide(GVGBattleGroundSide side)
    {
        if (CurrentViewState == EGvGBattleState.EGvGFinalResult)
            return;
        CurrentViewState = EGvGBattleState.EGvGFocusing;
        AimAt(side);
    }

    private void OnTweenScaleFinished()
    {
        DraggablePanel.enableDrag = true;
        StartFocusOnSide(EnemySide);
    }

    private void OnDragFinished()
    {
        var middle = Box2.Around(Vector2.Zero, new Vector2(Screen.Width / 4, Screen.Height / 4));
        bool isCentred = middle.Contains(OffsetOf(PlayerSide)) || middle.Contains(OffsetOf(EnemySide));
        FocusSideCountdownTimer = isCentred ? 0 : RestBeforeFocus;
    }
}
