using System.Collections;
using Status = Game.Shop.Subscriptions.SubscriptionRewardItemStatus;

namespace Game.Shop.Subscriptions;

/// <summary>One day of a subscription chest. A day that has passed is dimmed, and checked if its reward was fetched.</summary>
public sealed class SubscriptionRewardItem : Component
{
    private const float DimAlpha = 180 / 255f;
    private const int DimSteps = 20;
    private const float DimStepSeconds = 0.05f;
    private const float StampSeconds = 0.35f;
    private const float StampScale = 3;

    public CommonReward reward = null!;
    public Label quantity = null!;
    public ViewObject hiddenReward = null!;
    public Label dayNumber = null!;

    /// <summary>The word and the golden ring.</summary>
    public ViewObject today = null!;

    public Sprite dimMask = null!;
    public ViewObject checkMark = null!;

    /// <param name="delay">Seconds until a day that is news shows what became of it.</param>
    public void SetContent(SubscriptionRewardItemVO day, float delay)
    {
        bool isHidden = day.status == Status.Unknown;
        today.Active = day.isToday;
        dayNumber.SetActive(!day.isToday);
        dayNumber.Text = Utils.IntToString(day.day);
        reward.SetActive(!isHidden);
        reward.SetContentCustomly(day.reward, showNumber: false);
        hiddenReward.Active = isHidden;
        quantity.Text = day.reward is { } entry ? "×" + Utils.IntToString(entry.count) : "";
        checkMark.Active = day.status == Status.Get;
        dimMask.Alpha = day.status is Status.Locked or Status.Unknown ? 0 : DimAlpha;
        if (day.status is Status.FirstGet or Status.FirstMiss)
            StartRoutine(Reveal(day, delay));
    }

    private IEnumerator Reveal(SubscriptionRewardItemVO day, float delay)
    {
        yield return Wait.Seconds(delay);
        dimMask.Alpha = 0;
        if (day.status == Status.FirstGet)
        {
            day.status = Status.Get;
            checkMark.Active = true;
            checkMark.LocalScale = new Vector3(StampScale, StampScale, 1);
            Utils.SetAlpha(checkMark, 0);
            Tween.Scale(checkMark, Vector3.One, StampSeconds);
            Tween.Fade(checkMark, 1, StampSeconds);
            SoundHelper.PlaySFX(SoundName.ON_ACHIEVEMENTS_CLAIM);
            yield break;
        }

        day.status = Status.Miss;
        for (int step = 0; step <= DimSteps; step++)
        {
            dimMask.Alpha = DimAlpha * step / DimSteps;
            yield return Wait.Seconds(DimStepSeconds);
        }
    }
}
