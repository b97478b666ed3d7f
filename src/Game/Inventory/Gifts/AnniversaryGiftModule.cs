using System.Collections;

namespace Game.Inventory.Gifts;

/// <summary>
/// A chest that presents gifts, one after another: a tap opens it and the rewards fly out. After the last of them a message or a
/// tap closes it.
/// </summary>
public sealed class AnniversaryGiftModule : BaseView
{
    private const float LightOnDuration = 0.3f;
    private const float MoveSeconds = 0.3f;
    private const int FramesPerSecond = 30;
    private const int RefreshMilliseconds = 50;
    private const int MessageMilliseconds = 10_000;

    private static readonly Vector3 ChestAside = new(0, -180, 0);
    private static readonly Vector3 RewardRise = new(0, 100, 0);

    public ViewObject go_closedBox = null!;
    public ViewObject go_oepndBox = null!;
    public Sprite tex_lightEff = null!;
    public RewardStrip rewardItems = null!;
    public TouchBox clickCollider = null!;

    public Label title = null!;

    /// <summary>Says what a tap does, while it does something.</summary>
    public Label hint = null!;

    private GiftVO? giftVO;
    private IReadOnlyList<GiftVO> giftVOs = [];

    /// <summary>The place of the next gift in the series.</summary>
    private int curIndex;

    /// <summary>The next tap closes the chest.</summary>
    private bool showFinished;

    public bool IsShow { get; private set; }

    /// <summary>Another screen covered the chest while it opened, and with that its animation ended.</summary>
    public bool IsInterrupted { get; private set; }

    public bool HasNextReward => curIndex < giftVOs.Count;

    /// <summary>Presents a series, in place of whatever is being shown.</summary>
    public void SetContent(IReadOnlyList<GiftVO> series)
    {
        (giftVOs, curIndex) = (series, 0);
        SetNextContent();
    }

    public void SetNextContent() => SetContent(giftVOs[curIndex++]);

    /// <summary>Shows a gift in its closed chest.</summary>
    public void SetContent(GiftVO gift)
    {
        giftVO = gift;
        IsShow = true;
        IsInterrupted = showFinished = false;
        SetActive(true);
        ActiveOpenedBox(false);
        ResetAnim();
        rewardItems.SetRewards(gift.reward is { RewardCount: > 0 } ? RewardEntries.Of(gift.reward) : RewardEntries.Of(gift.reward2));
        HideReward();
        title.Text = gift.Title ?? DataStr.getString("reward.received");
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
        var finished = giftVO?.OnFinished;
        IsShow = false;
        giftVO = null;
        giftVOs = [];
        base.CloseView();
        finished?.Invoke();
    }

    protected override void Disabled() => IsInterrupted = giftVO != null && !clickCollider.On;

    private void OnClick()
    {
        // The back key gets here even while taps don't.
        if (!clickCollider.On)
            return;
        if (showFinished)
            CloseView();
        else
            PlayChestAnim();
    }

    private void PlayChestAnim()
    {
        EnableClick(false);
        SoundHelper.PlaySFX(SoundName.OPEN_GIFT);
        StartRoutine(OpenChestAnim());
    }

    private void EnableClick(bool isOn)
    {
        clickCollider.On = isOn;
        hint.SetActive(isOn);
        hint.Text = DataStr.getString(showFinished ? "gift.tap.close" : "gift.tap.open");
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
        EnableClick(true);
    }

    private void HideReward()
    {
        foreach (var cell in rewardItems.Cells)
            cell.SetActive(false);
    }

    private IEnumerator OpenChestAnim()
    {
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
        Tween.Move(go_oepndBox, ChestAside, MoveSeconds);
        yield return Wait.Seconds(MoveSeconds);
        yield return Wait.Seconds(0.2f);
        StartRoutine(ShowRewardAnim());
    }

    private IEnumerator ShowRewardAnim()
    {
        foreach (var cell in rewardItems.Cells)
        {
            var place = cell.LocalPosition;
            cell.LocalPosition = rewardItems.Object.ToLocalPoint(go_oepndBox.Position) with { Z = place.Z };
            cell.SetActive(true);
            Tween.Move(cell.Object, place + RewardRise, MoveSeconds);
            yield return null;
        }

        yield return Wait.Seconds(0.7f);
        if (HasNextReward)
        {
            SetNextContent();
        }
        else if (string.IsNullOrEmpty(giftVO?.ConfirmString))
        {
            showFinished = true;
            EnableClick(true);
        }
        else
        {
            ShowRewardConfirm(giftVO);
        }
    }

    private void ShowRewardConfirm(GiftVO shown) => new ConfirmationVO(shown.ConfirmString, "", ConfirmationVO.BUTTON_OK)
        .SetTimeOut(MessageMilliseconds)
        .SetDescPivot(Pivot.Left)
        .SetGoneHandler(() =>
        {
            // The message outlives a chest that the player has left for home.
            if (this.IsAlive() && giftVO == shown)
                CloseView();
        })
        .ShowConfirmView();
}
