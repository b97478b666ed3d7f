using System.Collections;

namespace Game.Inventory.Gifts;

/// <summary>A chest that presents a gift: it opens, the rewards fly out, and a tap closes it.</summary>
public class AnniversaryGiftModule : BaseView
{
    private const float ClosedSeconds = 0.4f;
    private const float LightOnDuration = 0.3f;
    private const float MoveSeconds = 0.3f;
    private const int FramesPerSecond = 30;
    private const int RefreshMilliseconds = 50;

    private static readonly Vector3 chestAside = new(0, -180, 0);
    private static readonly Vector3 rewardRise = new(0, 100, 0);

    public ViewObject go_closedBox = null!;
    public ViewObject go_oepndBox = null!;
    public Sprite tex_lightEff = null!;
    public RewardStrip rewardItems = null!;
    public TouchBox clickCollider = null!;

    public Label title = null!;
    public Label note = null!;

    /// <summary>Says that a tap leads on, while it does.</summary>
    public Label hint = null!;

    private GiftVO? giftVO;

    public bool IsShow { get; private set; }

    /// <summary>Another screen covered the chest while it opened, and with that its animation ended.</summary>
    public bool IsInterrupted { get; private set; }

    /// <summary>Shows a gift in its closed chest, in place of whatever is being shown.</summary>
    public void SetContent(GiftVO gift)
    {
        giftVO = gift;
        IsShow = true;
        IsInterrupted = false;
        SetActive(true);
        ActiveOpenedBox(false);
        ResetAnim();
        rewardItems.SetRewards(gift.reward is { RewardCount: > 0 } ? RewardEntries.Of(gift.reward) : RewardEntries.Of(gift.reward2));
        HideReward();
        title.Text = gift.Title ?? DataStr.getString("reward.received");
        note.Text = gift.Note;
        SoundHelper.PlaySFX(SoundName.OPEN_GIFT);
        StartRoutine(OpenChestAnim());
    }

    /// <summary>Begins the current gift anew.</summary>
    public void RefreshView()
    {
        if (giftVO == null)
            return;
        SetActive(false);
        FPSDisplay.SetTimeout(RefreshMilliseconds, () =>
        {
            if (this.IsAlive() && IsShow && giftVO != null)
                SetContent(giftVO);
        });
    }

    public override void CloseView()
    {
        // Taken first, since the callback may bring the next gift.
        Action? finished = giftVO?.OnFinished;
        IsShow = false;
        giftVO = null;
        base.CloseView();
        finished?.Invoke();
    }

    protected override void Disabled() => IsInterrupted = giftVO != null && !clickCollider.On;

    private void OnChestClick()
    {
        // The back key gets here even while taps don't.
        if (clickCollider.On)
            CloseView();
    }

    private void EnableClick(bool isOn)
    {
        clickCollider.On = isOn;
        hint.SetActive(isOn);
    }

    private void ActiveOpenedBox(bool isOpen)
    {
        go_closedBox.Active = !isOpen;
        go_oepndBox.Active = isOpen;
    }

    private void ResetAnim()
    {
        StopRoutines();
        Tween.StopAll(go_oepndBox);
        Tween.StopAll(rewardItems.Object, below: true);
        go_oepndBox.LocalPosition = Vector3.Zero;
        go_oepndBox.LocalScale = Vector3.One;
        tex_lightEff.Alpha = 0;
        EnableClick(false);
    }

    private void HideReward()
    {
        foreach (CommonReward cell in rewardItems.Cells)
            cell.SetActive(false);
    }

    private IEnumerator OpenChestAnim()
    {
        yield return Wait.Seconds(ClosedSeconds);
        float frameTime = Clock.FrameTime;
        for (float timer = 0; timer < LightOnDuration; timer += frameTime)
        {
            tex_lightEff.Alpha += (1 - tex_lightEff.Alpha) / (LightOnDuration * FramesPerSecond);
            yield return null;
        }

        tex_lightEff.Alpha = 0;
        ActiveOpenedBox(true);
        yield return Wait.Seconds(0.5f);
        Tween.Scale(go_oepndBox, new Vector3(0.5f), MoveSeconds);
        yield return Wait.Seconds(MoveSeconds);
        Tween.Move(go_oepndBox, chestAside, MoveSeconds);
        yield return Wait.Seconds(MoveSeconds);
        yield return Wait.Seconds(0.2f);
        StartRoutine(ShowRewardAnim());
    }

    private IEnumerator ShowRewardAnim()
    {
        foreach (CommonReward cell in rewardItems.Cells)
        {
            Vector3 place = cell.LocalPosition;
            cell.LocalPosition = rewardItems.Object.ToLocalPoint(go_oepndBox.Position) with { Z = place.Z };
            cell.SetActive(true);
            Tween.Move(cell.Object, place + rewardRise, MoveSeconds);
            yield return null;
        }

        yield return Wait.Seconds(0.7f);
        EnableClick(true);
    }
}
