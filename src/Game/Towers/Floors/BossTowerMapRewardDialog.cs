using System.Collections;

namespace Game.Towers.Floors;

/// <summary>What a floor has brought. Its stars fly in from the screen's goals.</summary>
public sealed class BossTowerMapRewardDialog : ScreenDialog
{
    private const float FlightSeconds = 0.7f;

    private static readonly float[] ChimePauses = [0.1f, 0.18f, 0.15f];

    public Label TitleText = null!;
    public RewardStrip rewards = null!;
    public ClipPlayer starAnimator = null!;
    public List<ViewObject> stars = [];
    public List<ViewObject> starsPos = [];
    public ViewObject EnduranceRewardRoot = null!;
    public Label plusPointLabel = null!;

    /// <summary>Runs once, when the player closes the dialog.</summary>
    [SetByCode] public Action? closeCallback;

    public void SetTitleText(int orderId) => TitleText.Text = Utils.IntToString(orderId);

    /// <param name="goals">The screen's stars; those that are lit fill the places from the left.</param>
    public void SetStar(int count, IEnumerable<ViewObject> goals)
    {
        int chimes = count is 1 or 2 ? count : 3;
        starAnimator.Play("BossTowerMapRewardStar" + Utils.IntToString(chimes));
        StartRoutine(Chime(chimes));
        stars.ForEach(star => star.Active = false);
        foreach ((int place, var goal) in goals.Where(goal => goal.Active).Index())
            StartRoutine(Fly(stars[place], goal.Position, starsPos[place]));
    }

    public void SetEnduranceLimitIncrease(int increase)
    {
        EnduranceRewardRoot.Active = increase >= 1;
        plusPointLabel.Text = "+" + Utils.IntToString(increase);
    }

    public void onCloseClick()
    {
        SoundHelper.PlaySFX(SoundName.ON_BUTTON_BATTLE_RETREAT);
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.REWARD_DIALOG_CLOSED, TierGachaRewardDialog.CLOSED_PLAIN);
        SetActive(false);
        (var closed, closeCallback) = (closeCallback, null);
        closed?.Invoke();
    }

    private static IEnumerator Chime(int times)
    {
        foreach (float pause in ChimePauses.Take(times))
        {
            yield return Wait.Seconds(pause);
            SoundHelper.PlaySFX(SoundName.BOSS_TOWER_FINISH);
        }
    }

    private static IEnumerator Fly(ViewObject star, Vector3 start, ViewObject place)
    {
        yield return null;
        star.Active = true;
        star.Position = start with { Z = star.Position.Z };
        Tween.Move(star, place.LocalPosition with { Z = star.LocalPosition.Z }, FlightSeconds).Ease(Ease.InExpo);
    }
}
