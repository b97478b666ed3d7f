namespace Game.Login.HumanChecks;

/// <summary>A card with a small circle somewhere on it. Whoever taps the circle is human.</summary>
[StartupView(115, ApplicationFacade.MODULE_VERIFYCODE_SHOW, KeepsDepth = true)]
public sealed class VerifyCodeView : Component
{
    /// <summary>Half the card's size; the circle never leaves it.</summary>
    private const float HalfWidth = 180;
    private const float HalfHeight = 270;

    /// <summary>Seconds after a miss in which taps don't count.</summary>
    private const float LockOut = 2;

    private static readonly Vector3 PulseSize = new(60, 60, 0);

    public ViewObject mVerifyCircle = null!;
    public ViewObject mBackground = null!;
    public ViewObject mCardParent = null!;
    public Label mRemainNums = null!;
    public Label mDescLabel = null!;
    public Label mTitleLabel = null!;
    public CardSimple mSimCardPrefab = null!;
    public CardMultiLayer mMulCardPrefab = null!;
    public CommonReward mRewardPrefab = null!;
    public ViewObject mRewardParent = null!;

    private VerifyVO? mVerifyParam;
    private int mVerifyCount = 3;
    private float intervalTime;
    private bool isReported;

    public void SetContent(VerifyCodeParam param)
    {
        Clear();
        if (param is not { deckItemVo: { } card, verifyVo: { } task })
        {
            Log.Error("the verifyParam is null !");
            return;
        }

        mVerifyParam = task;
        mVerifyCount = task.canTry;
        intervalTime = 0;
        isReported = false;
        ShowCard(card);
        for (int i = 0; i < task.rwd?.extra?.Count; i++)
            RewardRow.Add(mRewardParent, i, task.rwd.extra[i], mRewardPrefab);
        PlaceCircle();
        ShowTriesLeft();
        mDescLabel.Text = DataStr.getString("antibot.desc", task.canTry);
    }

    public void Clear()
    {
        mVerifyParam = null;
        mCardParent.DestroyChildren();
        mRewardParent.DestroyChildren();
    }

    protected override void Created()
    {
        TouchEvents.Of(mVerifyCircle).Click = _ => Report(VerifyCodeProxy.Result.Suc);
        TouchEvents.Of(mBackground).Click = _ => Miss();
    }

    protected override void Frame() => intervalTime -= Clock.FrameTime;

    private void ShowCard(DeckItemVO card)
    {
        ViewObject art;
        if (card.IsLayered)
        {
            var layers = mMulCardPrefab.Copy(mCardParent);
            layers.SetContent(card);
            art = layers.Object;
        }
        else
        {
            var picture = mSimCardPrefab.Copy(mCardParent);
            picture.SetContent(card);
            art = picture.Object;
        }

        art.Active = true;
        // Taps are for the circle and the ground around it.
        foreach (var box in art.GetAll<TouchBox>(hiddenToo: true))
            box.On = false;
    }

    private void PlaceCircle()
    {
        float radius = mVerifyCircle.LocalScale.X / 2;
        var center = mCardParent.LocalPosition;
        mVerifyCircle.LocalPosition = mVerifyCircle.LocalPosition with
        {
            X = center.X + Anywhere(HalfWidth - radius),
            Y = center.Y + Anywhere(HalfHeight - radius),
        };
    }

    private static float Anywhere(float most) => (Dice.Shared.NextSingle() * 2 - 1) * most;

    private void Miss()
    {
        if (mVerifyParam == null || isReported || intervalTime > 0)
            return;
        mVerifyCount--;
        intervalTime = LockOut;
        if (mVerifyCount <= 0)
        {
            Report(VerifyCodeProxy.Result.Fail);
            return;
        }

        Tween.Scale(mRemainNums.Object, PulseSize, 1).Ease(Ease.OutQuad).Loops(2, pingPong: true).OnDone(ShowTriesLeft);
    }

    /// <summary>Only the first outcome counts.</summary>
    private void Report(VerifyCodeProxy.Result result)
    {
        if (mVerifyParam is not { } task || isReported)
            return;
        isReported = true;
        if (result == VerifyCodeProxy.Result.Fail)
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_VERIFYCODE_CLOSE);
        ProxyManager.GetProxy<VerifyCodeProxy>()?.NotifyServerVerifyResult(
            new VerifyCodeProxy.VerifyResult(task.checkOp, result, task.parameter));
    }

    private void ShowTriesLeft() => mRemainNums.Text = Utils.IntToString(Math.Max(mVerifyCount, 0));
}
