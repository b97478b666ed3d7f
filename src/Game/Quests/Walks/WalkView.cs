using System.Collections;

namespace Game.Quests.Walks;

/// <summary>
/// Base of all screens on which the player walks step by step: a landscape that moves while a step's request is out, drops
/// that fly to their counters, and a boss that bars the way. It reports the end of each with one of <see cref="WalkEvents"/>.
/// </summary>
public abstract class WalkView : Component
{
    private const float BossSeconds = 2;

    public Landscape landscape = null!;
    public FlyingDrops drops = null!;
    public BossAppearance aniBossAppear = null!;

    /// <summary>What makes way for a boss.</summary>
    public List<ViewObject> canHideObject = [];

    /// <summary>The player is leaving, so the landscape is let go when the view hides.</summary>
    [SetByCode] public bool bWillExitQuest;

    public event Action<string>? onViewEvent;

    public void FadeInMap(string? res) => landscape.FadeIn(res);

    public void FadeInEnd() => landscape.ShowAtOnce();

    public void FadeOutMap() => landscape.FadeOut(() => Raise(WalkEvents.OnFadeOutEnd));

    /// <summary>Walks until <see cref="StopShake"/>, or for ten strides where the answer takes longer.</summary>
    public void PlayAniBgShake() => landscape.Walk(() => Raise(WalkEvents.StopWalk));

    /// <summary>The step's request has ended, one way or another: the walk stops with the stride that is under way.</summary>
    public void StopShake() => landscape.Halt();

    /// <summary>Shows what was added to <see cref="drops"/>, one after the other.</summary>
    public void PlayItemAnim() => drops.Play(() => Raise(WalkEvents.EndItemAnim));

    public void ShowBossAppear(BossItemVO? boss) => StartRoutine(BossAppears(boss));

    protected virtual void OnBossAppeared()
    {
    }

    protected void Raise(string viewEvent) => onViewEvent?.Invoke(viewEvent);

    protected override void Disabled()
    {
        aniBossAppear.SetActive(false);
        canHideObject.ForEach(widget => widget.Active = true);
        if (bWillExitQuest)
            landscape.Release();
    }

    private IEnumerator BossAppears(BossItemVO? boss)
    {
        MainContainer.HideSideBar();
        ShowSurroundings(false);
        aniBossAppear.Show(boss);
        yield return Wait.Seconds(BossSeconds);

        // The boss stays in sight until the fight has come.
        MainContainer.ChangeScene();
        ShowSurroundings(true);
        aniBossAppear.SetActive(false);
        OnBossAppeared();
        Raise(WalkEvents.EndBossAppear);
    }

    private void ShowSurroundings(bool areShown)
    {
        canHideObject.ForEach(widget => widget.Active = areShown);
        MainContainer.ActiveApBp(areShown);
        ApplicationFacade.Instance.SendNotification(ChatConstants.SHOW_CHAT, areShown);
    }
}
