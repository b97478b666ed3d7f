using System.Collections;

namespace Game.Battle.Playback;

/// <summary>The banner of victory or defeat at the end of a battle, with what the player can do next.</summary>
public sealed class ShowBattleResult : Component
{
    private const float BeforeButtons = 0.4f;
    private const float StaysWithoutButtons = 2.1f;
    private const float Leaving = 0.5f;

    public EXT_Texture ut_wingLeft = null!;
    public EXT_Texture ut_wingRight = null!;
    public ViewObject go_victory = null!;
    public ViewObject go_defeated = null!;
    public ViewObject go_save = null!;
    public ViewObject go_replay = null!;
    public ViewObject go_exit = null!;
    public ClipPlayer anim = null!;

    public event EventHandler<SimpleEventArgs>? onSaveHandler;
    public event EventHandler<SimpleEventArgs>? onReplayHandler;
    public event EventHandler<SimpleEventArgs>? onExitHandler;

    /// <param name="canReplay">Without it the banner has no buttons and leaves by itself.</param>
    public void SetContent(bool win, bool canReplay, bool canSave)
    {
        StopRoutines();
        SetActive(true);
        var wing = TextureManager.Instance.GetTexture(win ? "UI/wing" : "UI/wing_gray");
        TextureHelper.SetTexture(ut_wingLeft, wing, bResetMaterial: true);
        TextureHelper.SetTexture(ut_wingRight, wing, bResetMaterial: true);
        go_victory.Active = win;
        go_defeated.Active = !win;
        ShowButtons(canReplay: false, canSave: false);
        StartRoutine(MoveIn(canReplay, canSave));
    }

    // Both wings have the same picture.
    protected override void Created() => ut_wingRight.LocalAngles = new Vector3(0, 180, 0);

    protected override void Disabled()
    {
        TextureHelper.UnloadTexture(ut_wingLeft);
        TextureHelper.UnloadTexture(ut_wingRight);
    }

    private void OnSave() => onSaveHandler?.Invoke(this, new SimpleEventArgs());

    private void OnReplay() => StartRoutine(Leave(onReplayHandler));

    private void OnExit() => StartRoutine(Leave(onExitHandler));

    private IEnumerator MoveIn(bool canReplay, bool canSave)
    {
        anim.Play("BattleReulstAnim");
        yield return Wait.Seconds(BeforeButtons);

        ShowButtons(canReplay, canSave);
        if (canReplay)
            yield break;

        yield return Wait.Seconds(StaysWithoutButtons);
        yield return Leave(onExitHandler);
    }

    private IEnumerator Leave(EventHandler<SimpleEventArgs>? then)
    {
        anim.Play("BattleResultLeaveAnim");
        ShowButtons(canReplay: false, canSave: false);
        yield return Wait.Seconds(Leaving);

        SetActive(false);
        then?.Invoke(this, new SimpleEventArgs());
    }

    private void ShowButtons(bool canReplay, bool canSave)
    {
        go_save.Active = canReplay && canSave && ApplicationVO.IsFeatureOn(ApplicationVO.FEATURE_SAVE_BATTLE);
        go_replay.Active = canReplay;
        go_exit.Active = canReplay;
    }
}
