using System.Collections;

namespace Game.Cards.Profiles;

// The card flies in from the object that was touched; its combos follow one by one.
public partial class CardBrowser
{
    private const float FlightSeconds = 0.2f;
    private const float ComboSeconds = 0.3f;
    private const float ComboWay = 1000;

    /// <summary>Nearer than all that the profile shows, so that nothing of it can be touched.</summary>
    private const float InFront = -200;

    /// <summary>The card is on its way; no other may open meanwhile.</summary>
    public static bool IsInAnimation;

    public ViewObject animNode = null!;

    /// <summary>Catches the touches that the profile's parts leave.</summary>
    public TouchBox blocker = null!;

    private TweenPosition animPositionTween = null!;
    private TweenScale animScaleTween = null!;
    private Vector3 lastHitPositon;

    /// <summary>The combos have arrived, too.</summary>
    private bool comboFlyEnd = true;

    /// <summary>Where the blocker stands when nothing flies.</summary>
    private float DesiredBoxColliderZ;

    private void CreateFlight()
    {
        animPositionTween = animNode.Add<TweenPosition>();
        animScaleTween = animNode.Add<TweenScale>();
        animPositionTween.Duration = animScaleTween.Duration = FlightSeconds;
        animPositionTween.Ease = animScaleTween.Ease = Ease.OutQuad;
        animPositionTween.To = animNode.LocalPosition;
        animScaleTween.To = Vector3.One;
        animPositionTween.Finished += _ => OnAnimationEnd();
        CreateComboTweens();
    }

    private void BeginAnimation()
    {
        dragPanel.enableDrag = false;
        IsInAnimation = true;
        MainContainer.DisableTouch(true, owner: this);
        lastHitPositon = Pointer.LastHit is { } touched && touched.IsAlive() ? touched.Position : animNode.Parent!.Position;
        MoveBlocker(InFront);
        StartRoutine(FlyIn());
    }

    private IEnumerator FlyIn()
    {
        foreach (var tween in comboTweenList)
        {
            tween.ResetToStart();
            tween.SetActive(false);
        }

        animScaleTween.From = new Vector3(0.01f);
        animScaleTween.ResetToStart();
        yield return null;

        content.ReAdjust();
        animPositionTween.From = animNode.Parent!.ToLocalPoint(lastHitPositon) with { Z = animPositionTween.To.Z };
        animPositionTween.ResetToStart();
        animPositionTween.PlayForward();
        animScaleTween.PlayForward();
        while (IsInAnimation)
            yield return null;

        // Icons that have not come are asked for again.
        for (int i = 0; i < comboCount; i++)
            ShowComboIcon(i);
        for (int i = 0; i < comboTweenList.Count; i++)
        {
            comboTweenList[i].SetActive(i < comboCount);
            if (i >= comboCount)
                continue;
            comboTweenList[i].PlayForward();
            yield return Wait.Seconds(0.2f);
        }

        cancelAble |= comboCount == 0;
        comboFlyEnd = true;
        yield return Wait.Seconds(0.1f);
        dragPanel.enableDrag = comboCount > VisibleCombos;
    }

    private void OnAnimationEnd()
    {
        IsInAnimation = false;
        MainContainer.DisableTouch(false, owner: this);
        MoveBlocker(DesiredBoxColliderZ);
        eventHandler?.Invoke(FlownIn, null);
    }

    /// <summary>Whatever is touched at this moment is let go.</summary>
    private void MoveBlocker(float depth)
    {
        Pointer.DropAll();
        blocker.Center = blocker.Center with { Z = depth };
    }
}
