namespace Game.Home.Tutorial;

/// <summary>
/// The tutorial's layer over all screens: it darkens them, lights up what matters, and lets the guide speak. What points at
/// something lies in front of windows too.
/// </summary>
[StartupView(34, ApplicationFacade.MODULE_FTE)]
public sealed partial class FTEContextView : Component
{
    internal const float FrameDepth = -521;

    private const float HoleDepth = -520;
    private const float GuideDepth = -430;
    private const float GuideDepthOverHole = -520.5f;
    private const float CurrencyDepth = -510;
    private const float ScreenMargin = 16;
    private const float SideBar = 160;
    private const int NarrowHeight = 220;
    private const int TallHeight = 280;
    private const int WidthWithHead = 580;
    private const int WidthWithoutHead = 460;
    private const int TouchHeight = 234;
    private const float HeadRoom = 170;
    private const float TextMargin = 36;

    private static readonly Vector2 UsualPlace = new(-80, -80);

    /// <summary>The tutorial's guide is speaking.</summary>
    public static bool IsFTEHelpMsgShow;

    /// <summary>Darkens the screen and keeps touches from it.</summary>
    public Picture bg = null!;
    public Color maskColor = new(0, 0, 0, 0.415f);

    public ViewObject guide = null!;

    /// <summary>Where a touch counts as one on the guide.</summary>
    public TouchBox guideTips = null!;
    public ViewObject guideNext = null!;
    public EXT_PrintWriter guideText = null!;
    public Label guideName = null!;
    public ViewObject headObj = null!;
    public Picture headIcon = null!;
    public OTA_Texture fteRewardCardIcon = null!;
    public Sprite contentBG = null!;
    public ViewObject OKButton = null!;

    public FTEContentView highLightPrefab = null!;
    public FTEHoleMask holeMaskPrefab = null!;
    public FTECurrency hintCurrencyPrefab = null!;

    /// <summary>The step is over, by a click on this object if there was one.</summary>
    [SetByCode] public Action<ViewObject?> clickHandler = null!;

    private readonly List<FTEContentView> highLightContents = [];
    private FTEHoleMask? maskInstance;
    private FTECurrency? currency;
    private FTEStepVO stepData_ = new();
    private bool bEnableGuideMsgClick;
    private bool onlyCompletesText;

    /// <summary>A touch reaches what the step points at; that may have been turned, scrolled or moved away.</summary>
    public bool HasTarget => maskInstance.IsAlive() || highLightContents.Exists(frame => frame.IsAlive() && frame.IsTarget && IsInReach(frame));

    /// <summary>A touch on words or an explanation leads on.</summary>
    public bool HasWords => currency.IsAlive() || (guide.Active && (bEnableGuideMsgClick || OKButton.Active));

    private float TextTop => guideName.Object.Active ? 58 : 30;

    /// <summary>Shows what the step says. What it points at comes later, from the screens.</summary>
    public void SetLayout(FTEStepVO step)
    {
        stepData_ = step;
        onlyCompletesText = step.firstClickFinish;
        bEnableGuideMsgClick = step.forceClickMsg
            || (string.IsNullOrEmpty(step.hintObject) && string.IsNullOrEmpty(step.hintObjectTag) && !step.IsDraging);
        if (step.clearMaskColor)
            bg.Color = maskColor.WithAlpha(0);
        if (!string.IsNullOrEmpty(step.hintMsg))
            LayOutGuide(step);
        if (step.hintcurrency is { Count: > 0 })
            ShowCurrencyHint(step);
    }

    public void SetGuideText(string text)
    {
        guide.Active = true;
        IsFTEHelpMsgShow = true;
        guideNext.Active = stepData_.IsDraging;
        guideText.SetText(text);
    }

    /// <summary>Says once more what the player has closed. What is to be dragged will be lit anew, for tiles change their cards.</summary>
    public void BeginAgain()
    {
        if (stepData_.IsDraging)
        {
            clearHighLightContents();
            StopRoutines();
            HideDragging();
        }

        if (!guide.Active && !string.IsNullOrEmpty(stepData_.hintMsg))
            LayOutGuide(stepData_);
    }

    /// <summary>Lights up an object of any screen, in a frame of its own.</summary>
    public void AddHighLightObject(ViewObject thing, bool click, bool border, bool changeZ, bool drag, bool flash)
    {
        // Asked again, a screen may answer twice.
        if (highLightContents.Exists(frame => frame.highLightObj == thing))
            return;
        var frame = highLightPrefab.Copy(Object, new Vector3(0, 0, FrameDepth));
        frame.bBorder = border;
        frame.bCanLick = click;
        frame.bChangeZ = changeZ;
        frame.bDrag = drag;
        frame.isInDragStep = stepData_.IsDraging;
        frame.takesTap = stepData_.takesTap;
        frame.arrowDir = stepData_.arrowDir;
        frame.notTrigerGame = stepData_.notTrigerGame;
        frame.clickHandler = clickHint;
        frame.lookHandler = clickGuide;
        frame.setContent(thing, stepData_.expandHintRect, stepData_.offsetHintRect, stepData_.highlightSprite);
        highLightContents.Add(frame);

        GiveWay();
        if (flash)
            frame.Flash();
        if (drag && stepData_.IsDraging)
            StartRoutine(PlayDraggingAnim(thing, stepData_.dragAnimDelay));
        MainContainer.DisableTouch(false);
    }

    /// <summary>Puts a mask over the screen with a hole in it: left edge, top edge, width and height, from the screen's bottom left.</summary>
    public void ShowHoleMask(float x, float y, float z, float w)
    {
        CloseHoleMask();
        bg.SetActive(false);
        maskInstance = holeMaskPrefab.Copy(Object, new Vector3(0, 0, HoleDepth));
        maskInstance.clickHandler = clickHoleMask;
        maskInstance.DigASquareHole(x, y, z, w);
        guide.LocalPosition = guide.LocalPosition with { Z = GuideDepthOverHole };
    }

    public void ShowComponent(bool isShown)
    {
        SetActive(isShown);
        CloseHoleMask();
    }

    /// <summary>Takes away what the last step showed.</summary>
    public void Reset()
    {
        clearHighLightContents();
        if (currency.IsAlive())
            currency.Object.Destroy();
        currency = null;
        bEnableGuideMsgClick = false;
        IsFTEHelpMsgShow = false;
        guide.Active = false;
        OKButton.Active = false;
        bg.SetActive(true);
        bg.Color = maskColor;
        StopRoutines();
        HideDragging();
    }

    public void clearHighLightContents()
    {
        foreach (var frame in highLightContents.Where(static frame => frame.IsAlive()))
            frame.Object.DestroyNow();
        highLightContents.Clear();
    }

    protected override void Created()
    {
        TouchEvents.Of(guideTips).Click = clickGuide;
        TouchEvents.Of(OKButton).Click = OnOKButtonClicked;
        bg.Color = maskColor;
        HideDragging();
    }

    protected override void LateFrame()
    {
        if (guide.Active)
            GiveWay();
    }

    /// <summary>A touch on it gets past the darkness, and past words that no touch closes.</summary>
    private bool IsInReach(FTEContentView frame) =>
        Pointer.HitTest(frame.TouchPoint) is { } hit && hit != bg.Object && (stepData_.IsDraging || !hit.IsUnder(guide));

    private void LayOutGuide(FTEStepVO step)
    {
        bool hasCard = !step.hintHead && !string.IsNullOrEmpty(step.fteRewardCardID);
        bool hasPicture = step.hintHead || hasCard;
        var size = new Vector2(
            hasPicture ? WidthWithHead : WidthWithoutHead,
            hasCard || step.hintMsgSupplement is { Count: > 0 } ? TallHeight : NarrowHeight);
        if (step.textBgScale is [var width, var height, ..])
            size = new Vector2(width, height);

        ShowSpeaker(step, hasCard);
        IEnumerable<string> lines = [step.hintMsg!, .. step.hintMsgSupplement ?? []];
        string words = string.Join('\n', lines.Select(DataStr.getString));
        contentBG.LocalScale = new Vector3(size, contentBG.LocalScale.Z);
        PlaceTexts(size, hasPicture);
        guide.LocalPosition = PlaceOf(step.tipsPos is [var x, var y, ..] ? new Vector2(x, y) : UsualPlace, size) with { Z = guide.LocalPosition.Z };
        guideTips.Size = step.tipCliderFullScreen
            ? new Vector3(Screen.Width * 2, Screen.Height * 2, 0)
            : new Vector3(step.hintHead ? WidthWithHead : WidthWithoutHead, TouchHeight, 0);

        ApplicationFacade.Instance.SendNotification(ApplicationFacade.FTE_ADD_HINT_MSG, words);
    }

    /// <summary>Words that lie on what the player is to touch or drag move to the other half of the screen.</summary>
    private void GiveWay()
    {
        var here = guide.LocalPosition;
        var there = here with { Y = -Screen.Height - here.Y };
        if (CoversTarget(here) && !CoversTarget(there))
            guide.LocalPosition = there;
    }

    private bool CoversTarget(Vector3 place)
    {
        var words = Box2.Around(new Vector2(place.X, place.Y), new Vector2(contentBG.LocalScale.X, contentBG.LocalScale.Y));
        return highLightContents.Exists(frame => frame.IsAlive() && frame.IsTarget && frame.IsAtRest && frame.highLightObj != OKButton
            && words.Overlaps(Bounds.Of(frame.highLightObj, Object)));
    }

    private void ShowSpeaker(FTEStepVO step, bool hasCard)
    {
        headObj.Active = step.hintHead;
        guideName.SetActive(step.hintHead);
        if (step.hintHead)
            Utils.SetTexture(headIcon, FormattableString.Invariant($"FTE/head_{FTEProxy.factionID}"), topLeft: false, makePixelPerfect: false);
        fteRewardCardIcon.SetActive(hasCard);
        OKButton.Active = hasCard;
        if (hasCard)
            fteRewardCardIcon.SetLatestCardRes(step.fteRewardCardID, Card.CardSizeT.SIZE_126_126);
    }

    private void PlaceTexts(Vector2 size, bool hasPicture)
    {
        float left = -size.X / 2 + (hasPicture ? HeadRoom : TextMargin);
        float top = size.Y / 2 - TextTop;
        var text = guideText.Get<Label>()!;
        text.LineWidth = (int)(size.X / 2 - TextMargin - left);
        text.LocalPosition = text.LocalPosition with { X = left, Y = top };
        guideName.LocalPosition = guideName.LocalPosition with { X = left, Y = size.Y / 2 - 38 };
        guideNext.LocalPosition = guideNext.LocalPosition with { X = size.X / 2 - 34, Y = -size.Y / 2 + 32 };
        OKButton.LocalPosition = OKButton.LocalPosition with { X = left + 80, Y = -size.Y / 2 + 46 };
        headObj.LocalPosition = headObj.LocalPosition with { X = -size.X / 2 + HeadRoom / 2, Y = -size.Y / 2 };
        fteRewardCardIcon.LocalPosition = fteRewardCardIcon.LocalPosition with { X = -size.X / 2 + HeadRoom / 2 };
    }

    /// <summary>From the middle of the screen, but on the screen and beside the tool bar whatever its shape.</summary>
    private static Vector3 PlaceOf(Vector2 place, Vector2 size)
    {
        float least = -Screen.Width / 2f + size.X / 2 + ScreenMargin;
        float most = Screen.Width / 2f - SideBar - size.X / 2;
        return new Vector3(Screen.Width / 2f + Math.Clamp(place.X, least, Math.Max(least, most)), -Screen.Height / 2f + place.Y, 0);
    }

    private void ShowCurrencyHint(FTEStepVO step)
    {
        currency = hintCurrencyPrefab.Copy(Object, new Vector3(Screen.Width / 2f, -Screen.Height / 2f, CurrencyDepth));
        currency.clickHandler = clickCurrency;
        currency.ShowCurrencyIntro(step.hintcurrency);
        currency.titleLabel.Text = string.IsNullOrEmpty(step.currencytitle) ? "" : DataStr.getString(step.currencytitle);
    }

    private void CloseHoleMask()
    {
        if (maskInstance.IsAlive())
            maskInstance.Object.Destroy();
        maskInstance = null;
        guide.LocalPosition = guide.LocalPosition with { Z = GuideDepth };
    }

    private void clickGuide(ViewObject clicked)
    {
        if (!guideText.IsFinished)
        {
            guideText.Finish();
            if (onlyCompletesText)
            {
                onlyCompletesText = false;
                return;
            }
        }
        else if (stepData_.IsDraging)
        {
            guide.Active = false;
        }

        onlyCompletesText = false;
        if (bEnableGuideMsgClick)
            clickHandler(clicked);
    }

    private void clickHint(ViewObject clicked) => clickHandler(clicked);

    private void clickHoleMask(ViewObject clicked) => clickHandler(clicked);

    private void clickCurrency(ViewObject clicked) => clickHandler(clicked);

    private void OnOKButtonClicked(ViewObject clicked) => clickHandler(clicked);
}
