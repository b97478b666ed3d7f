using System.Collections;

namespace Game.Vip.Wheel;

/// <summary>The wheel. It turns until the server has drawn, slows down onto the prize, and shows the card that came with it.</summary>
[StartupView(96, ApplicationFacade.MODULE_VIP_SUMMON_DIAL)]
public sealed class VipSummonDial : Component
{
    public const int MAX_ITEMS = 12;

    private const float SlotAngle = 360f / MAX_ITEMS;
    private const float SlotDistance = 0.8f;
    private const float StartDelay = 0.3f;
    private const float FastStep = 10;

    /// <summary>While the wheel is fast, its prizes follow it and are put upright only now and then.</summary>
    private const float UprightStep = 3;

    private const float CloseEnough = 3;
    private const float RevealPause = 0.5f;
    private const int FadeSteps = 50;

    public Sprite DialTexture = null!;

    /// <summary>What turns.</summary>
    public ViewObject ItemsRoot = null!;

    public VipGachaItem ItemsPrefab = null!;
    public Card card = null!;
    public ViewObject cardHolder = null!;
    public ClipPlayer cardAnimator = null!;
    public ViewObject SparkEffect = null!;
    public ViewObject TapGoPanel = null!;
    public PictureButton RetryBtn = null!;
    public Label vipRetryCount = null!;

    private readonly List<VipGachaItem> ItemList = [];
    private List<QuestRewardNewVO> items = [];
    private VIPGachaResultVO? resultVO;

    /// <summary>What the turn before has brought. Its card can still be swapped if this one fails.</summary>
    private VIPGachaResultVO? earlierResult;
    private bool animaStarted;

    /// <summary>The player wants to return.</summary>
    public event Action? onClick;

    public event Action? OnRollEvent;

    /// <summary>Neither return nor retry works while the wheel turns.</summary>
    public bool CanReturnBack { get; private set; }

    /// <summary>From 0 to 360; at slot * 30 that slot stands at the top.</summary>
    public float Angle { get; private set; }

    private DeckItemVO? WonCard => resultVO?.drop?.cardList?.FirstOrDefault();

    public void ShowIn(VipSummonDialVO wheel)
    {
        CreateRewardItems(wheel.gachaItemsVo?.items ?? []);
        (resultVO, earlierResult) = (null, null);
        rotateTheDial(0);
        ResetToBegin();
        UpdateRetryStat(wheel.retryInfo);
    }

    /// <summary>The server has drawn. The turning wheel finds the result by itself.</summary>
    public void SetContent(VIPGachaResultVO result)
    {
        resultVO = result;
        card.SetDecorator(WonCard);
        UpdateRetryStat(result.retryInfo);
    }

    public void setRetryContent(VIPGachaResultVO result)
    {
        SetContent(result);
        ShowCard();
        // The card before may have been put away, and a tap beside this one would pay for another turn.
        (animaStarted, TapGoPanel.Active) = (true, false);
    }

    /// <summary>Stops where it is, ready for another turn or for the way back.</summary>
    public void ResetToBegin()
    {
        StopRoutines();
        SoundHelper.StopSFX(SoundName.VIP_GACHA_WHEEL_SPIN);
        resultVO ??= earlierResult;
        (animaStarted, CanReturnBack) = (false, true);
        (cardHolder.Active, SparkEffect.Active, TapGoPanel.Active) = (false, false, true);
        DialTexture.Alpha = 1;
        MarkSlot(null);
    }

    /// <summary>Its routine has ended, which must not leave the way back barred.</summary>
    protected override void Disabled()
    {
        if (!CanReturnBack)
            ResetToBegin();
    }

    private void CreateRewardItems(List<QuestRewardNewVO> prizes)
    {
        ItemList.ForEach(slot => slot.Object.DestroyNow());
        ItemList.Clear();
        items = [.. prizes.Take(MAX_ITEMS)];
        float distance = SlotDistance * DialTexture.LocalScale.X / 2;
        foreach ((int index, var prize) in items.Index())
        {
            (float sin, float cos) = MathF.SinCos(float.DegreesToRadians(index * SlotAngle));
            ItemList.Add(ItemsPrefab.Copy(ItemsRoot, new Vector3(distance * sin, distance * cos, -1)));
            ItemList[^1].SetContent(prize, onDial: true);
        }
    }

    private void OnWheel()
    {
        if (animaStarted)
            return;
        (animaStarted, CanReturnBack) = (true, false);
        (resultVO, earlierResult) = (null, resultVO);
        TapGoPanel.Active = false;
        StartRoutine(Turn());
        SoundHelper.PlaySFX(SoundName.VIP_GACHA_WHEEL_START);
        OnRollEvent?.Invoke();
    }

    private IEnumerator Turn()
    {
        yield return Wait.Seconds(StartDelay);
        SoundHelper.PlaySFX(SoundName.VIP_GACHA_WHEEL_SPIN);
        SparkEffect.Active = true;
        while (resultVO == null)
        {
            float angle = Angle + FastStep;
            rotateTheDial(angle, rotateItem: angle % UprightStep == 0);
            yield return null;
        }

        int slot = FindDropItemIndex(resultVO.item?.FirstOrDefault());
        yield return StartRoutine(RollToTarget(slot));
        yield return StartRoutine(showCard(slot));
    }

    /// <summary>Each frame covers the same share of what is left, so the wheel creeps over the last slots.</summary>
    private IEnumerator RollToTarget(int slot)
    {
        float target = slot * SlotAngle + 360;
        for (float angle = Angle; angle < target - CloseEnough;)
        {
            angle += (target - angle) * Clock.NominalFrame;
            rotateTheDial(angle);
            yield return null;
        }

        rotateTheDial(target);
    }

    private IEnumerator showCard(int slot)
    {
        MarkSlot(slot);
        SoundHelper.StopSFX(SoundName.VIP_GACHA_WHEEL_SPIN);
        SoundHelper.PlaySFX(SoundName.VIP_GACHA_WHEEL_STOP);
        yield return Wait.Seconds(RevealPause);
        for (int i = 0; i < FadeSteps; i++)
        {
            DialTexture.Alpha = 1 - i * 0.01f;
            yield return null;
        }

        ShowCard();
        SparkEffect.Active = false;
        yield return Wait.Seconds(RevealPause);
        CanReturnBack = true;
    }

    private void ShowCard()
    {
        cardHolder.Active = true;
        card.SetActive(WonCard != null);
        cardAnimator.Play("DialAnimation");
        SoundHelper.PlaySFX(SoundName.VIP_GACHA_WHEEL_CARDREVEAL);
    }

    /// <summary>The first slot with the same item; slot 0 for a prize that isn't on the wheel.</summary>
    private int FindDropItemIndex(QuestRewardNewVO? prize) =>
        prize?.extra is { } won ? Math.Max(0, items.FindIndex(item => item.extra?.subtype == won.subtype)) : 0;

    /// <param name="rotateItem">Keeps the prizes upright.</param>
    private void rotateTheDial(float angle, bool rotateItem = true)
    {
        Angle = angle % 360;
        ItemsRoot.LocalAngles = new Vector3(0, 0, Angle);
        if (!rotateItem)
            return;
        foreach (var slot in ItemList)
            slot.LocalAngles = new Vector3(0, 0, -Angle);
    }

    /// <summary>Lights one slot and dims the others; with none, all look alike.</summary>
    private void MarkSlot(int? chosen)
    {
        foreach ((int index, var slot) in ItemList.Index())
        {
            slot.showAnimation(index == chosen);
            slot.SetMask(chosen != null && index != chosen);
        }
    }

    private void UpdateRetryStat(GachaRetryVO? retry)
    {
        bool mayRetry = retry is { gachaCanRetry: true } && PlayerInfoProxy.GetPlayerInfo() is { VIPLeftSecs: > 0 };
        RetryBtn.isEnabled = mayRetry;
        vipRetryCount.Text = DataStr.getString("vip.gacha.text.times", mayRetry ? retry!.gachaRetryCount : 0);
    }

    private void OnCard()
    {
        if (CanReturnBack)
            ResetToBegin();
    }

    private void OnRetry()
    {
        if (CanReturnBack && WonCard is { } won)
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.VIP_GACHA_VIP_RETRY, won);
    }

    private void OnReturn()
    {
        if (CanReturnBack)
            onClick?.Invoke();
    }
}
