using System.Collections;

namespace Game.Events.Pumpkin;

/// <summary>The pumpkin on the home screen. It can be carried about, and says something whenever it is tapped.</summary>
public sealed class HalloweenModule : Component
{
    private const string TALK_ANIMATION = "talk";
    private const string IDLE_ANIMATION = "idle";
    private const string STANDBY_ANIMATION = "standby";
    private const float TalkSeconds = 5;
    private const float GreetingLingers = 0.2f;
    private const float IdleEvery = 6;
    private const float ConfirmBesideCancel = -96;
    private const float OpensAfter = 0.2f;

    /// <summary>What a drag moves: the pumpkin with its bubble.</summary>
    public ViewObject carried = null!;

    public ViewObject body = null!;
    public ClipPlayer pumkinAnimator = null!;

    /// <summary>Opens and closes the bubble, which is its object.</summary>
    public TweenScale tweener = null!;

    public Label lab_text = null!;
    public ViewObject go_confirmBtn = null!;
    public Label lab_confirmBtn = null!;
    public ViewObject go_cancelBtn = null!;

    /// <summary>The least and the most by which the pumpkin may be moved from its place.</summary>
    public Vector2 boundX;

    public Vector2 boundY;

    private HalloweenData.HalloweenItemVO? halloweenVO;
    private bool disableClick;
    private bool stopTalk = true;

    private static HalloweenProxy Proxy => ProxyManager.GetProxy<HalloweenProxy>()!;

    public void SetContent(HalloweenData.HalloweenItemVO? offer)
    {
        if (offer == null)
        {
            CloseBubble();
            return;
        }

        halloweenVO = offer;
        lab_text.Text = TextOf(offer);
        bool isExchange = offer.type == HalloweenData.HalloweenItemVO.Exchange;
        go_cancelBtn.Active = isExchange;
        go_confirmBtn.Active = isExchange || offer.type == HalloweenData.HalloweenItemVO.Gift;
        go_confirmBtn.LocalPosition = go_confirmBtn.LocalPosition with { X = isExchange ? ConfirmBesideCancel : 0 };
        lab_confirmBtn.Text = DataStr.getString(isExchange ? "pumpkin.button.treat" : "pumpkin.button.comfirm");

        tweener.SetActive(true);
        tweener.ResetToStart();
        tweener.Delay = OpensAfter;
        tweener.PlayForward();
        SoundHelper.PlaySFX(SoundName.OPEN_GIFT);
        Begin(TALK_ANIMATION, Talk(offer));
    }

    public void ResetView()
    {
        tweener.SetActive(false);
        (halloweenVO, disableClick) = (null, false);
        StandBy();
    }

    protected override void Created()
    {
        var touch = TouchEvents.Of(body);
        touch.Click = _ => OnTap();
        touch.Drag = (_, step) => Carry(step);
        touch.Press = (_, isDown) => Release(isDown);
        pumkinAnimator.Ended += OnClipEnded;
    }

    protected override void Enabled()
    {
        Proxy.View = this;
        ResetView();
    }

    private static string TextOf(HalloweenData.HalloweenItemVO offer) =>
        offer.cost >= 1 ? DataStr.getString(offer.text, offer.cost) : DataStr.getString(offer.text);

    private static void Exchange(HalloweenData.HalloweenItemVO offer)
    {
        if (!ClaimIfAffordable(offer))
        {
            var purchase = new BuyMultiItemMessageVO(Proxy.CostItemId)
            {
                // The bubble, which says how many it takes, is closed by now.
                showMessage = TextOf(offer),
                BuySuccessEvent = () => ClaimIfAffordable(offer),
            };
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.SHOW_BUY_MULTI_ITEM, purchase);
        }
    }

    private static bool ClaimIfAffordable(HalloweenData.HalloweenItemVO offer)
    {
        bool isAffordable = CommonProxyProvider.ItemProxy?.GetItemCount(Proxy.CostItemId) >= offer.cost;
        if (isAffordable)
            Proxy.ClaimReward(offer.id);
        return isAffordable;
    }

    /// <summary>Takes back whatever was on offer, or the pumpkin would wait for an answer that nobody can give any more.</summary>
    private void CloseBubble()
    {
        lab_text.Text = "";
        tweener.Delay = 0;
        tweener.PlayBackward();
        halloweenVO = null;
        StandBy();
    }

    private void OnTap()
    {
        if (!disableClick && halloweenVO == null)
            Proxy.GetNextItem();
    }

    private void OnConfirm()
    {
        if (halloweenVO is { type: HalloweenData.HalloweenItemVO.Exchange })
            Exchange(halloweenVO);
        else if (halloweenVO != null)
            Proxy.ClaimReward(halloweenVO.id);
        ResetView();
    }

    private void Carry(Vector2 step)
    {
        disableClick = true;
        var place = carried.LocalPosition;
        carried.LocalPosition =
            place with { X = Math.Clamp(place.X + step.X, boundX.X, boundX.Y), Y = Math.Clamp(place.Y + step.Y, boundY.X, boundY.Y) };
    }

    // The click that ends a drag comes after the release, and must still be ignored.
    private void Release(bool isDown)
    {
        if (!isDown)
            CallLater(() => disableClick = false, 0.05f);
    }

    private void OnClipEnded(string clip)
    {
        if (clip == TALK_ANIMATION && !stopTalk)
            pumkinAnimator.Play(TALK_ANIMATION);
        else if (clip != STANDBY_ANIMATION)
            pumkinAnimator.Play(STANDBY_ANIMATION);
    }

    private void StandBy() => Begin(STANDBY_ANIMATION, Fidget());

    private void Begin(string clip, IEnumerator routine)
    {
        stopTalk = clip != TALK_ANIMATION;
        StopRoutines();
        if (!Object.Shown)
            return;
        pumkinAnimator.Play(clip);
        StartRoutine(routine);
    }

    private IEnumerator Talk(HalloweenData.HalloweenItemVO offer)
    {
        yield return Wait.Seconds(TalkSeconds);
        stopTalk = true;
        yield return Wait.Seconds(GreetingLingers);
        if (offer.type == HalloweenData.HalloweenItemVO.Greeting)
            ResetView();
        else
            StandBy();
    }

    private IEnumerator Fidget()
    {
        while (true)
        {
            yield return Wait.Seconds(IdleEvery);
            pumkinAnimator.Play(IDLE_ANIMATION);
        }
    }
}
