namespace Game.Home.Tutorial;

/// <summary>
/// Lights up an object that lives on some other screen: it comes before the tutorial's mask, with a frame around it that
/// follows it, and goes back when the frame goes.
/// </summary>
public sealed class FTEContentView : Component
{
    public const float highLightObjZ = -360;

    private const string UsualSprite = "fte_highLight";
    private const int Above = 2;

    /// <summary>How far the arrow swings out from the frame. Where the screen ends sooner, it stands over the frame's edge.</summary>
    private const float ArrowReach = 98;

    public Sprite hightLight = null!;

    /// <summary>Stands at an edge of the frame.</summary>
    public ViewObject arrowRoot = null!;

    /// <summary>Points at the frame from where its root stands.</summary>
    public ViewObject arrow = null!;

    /// <summary>What is lit.</summary>
    [SetByCode] public ViewObject highLightObj = null!;
    [SetByCode] public Action<ViewObject>? clickHandler;

    /// <summary>The player touches what is only shown to them.</summary>
    [SetByCode] public Action<ViewObject>? lookHandler;
    [SetByCode] public bool bCanLick;
    [SetByCode] public bool bBorder = true;
    [SetByCode] public bool bChangeZ = true;
    [SetByCode] public bool bDrag;
    [SetByCode] public bool isInDragStep;

    /// <summary>What is to be dragged may be tapped as well.</summary>
    [SetByCode] public bool takesTap;
    [SetByCode] public bool notTrigerGame;

    /// <summary>The arrow's place: 0 where there is room, 2 above, -2 below, else left or right.</summary>
    [SetByCode] public int arrowDir;

    private TouchBox touch = null!;
    private Vector2 expandRect_;
    private Vector2 offsetRect_;
    private float oldObjZ;
    private Vector2? lastCenter;
    private TweenAlpha? flashing;
    private UIClicker? clicker;

    /// <summary>The player sees it and can do with it what the step asks.</summary>
    public bool IsTarget => (bCanLick || bDrag) && IsSeen;

    /// <summary>It isn't on its way to another place, as a tile is while its page turns.</summary>
    public bool IsAtRest { get; private set; }

    /// <summary>Where the player is to touch it.</summary>
    public Vector2 TouchPoint => (isInDragStep && highLightObj.Get<TouchBox>() is { } own ? own : touch).ScreenBox.Center;

    private bool IsSeen => highLightObj.IsAlive() && highLightObj.Shown;

    public void setContent(ViewObject thing, float[]? expand, float[]? offset, string? sprite)
    {
        highLightObj = thing;
        oldObjZ = thing.LocalPosition.Z;
        hightLight.SetActive(bBorder);
        hightLight.SpriteName = string.IsNullOrEmpty(sprite) ? UsualSprite : sprite;
        arrowRoot.Active = bCanLick;
        // What is dragged takes the touches itself, and so does the place where it is dropped.
        touch.On = !isInDragStep;
        if (bCanLick)
            (expandRect_, offsetRect_) = (ToVector(expand), ToVector(offset));
        if (bDrag && !takesTap)
            LetDragOnly(thing);
        Follow();
    }

    public void Flash()
    {
        flashing = TweenAlpha.Begin(highLightObj, 0.5f, 0);
        flashing.Style = TweenStyle.PingPong;
    }

    protected override void Created() => touch = Get<TouchBox>()!;

    protected override void LateFrame() => Follow();

    protected override void Disabled()
    {
        if (clicker.IsAlive())
            clicker.IsForDragsOnly = false;
        if (!highLightObj.IsAlive())
            return;
        if (bChangeZ)
            highLightObj.LocalPosition = highLightObj.LocalPosition with { Z = oldObjZ };
        flashing?.ResetToStart();
    }

    /// <summary>The first two numbers; none for a step that doesn't say.</summary>
    internal static Vector2 ToVector(float[]? numbers) => numbers is [var x, var y, ..] ? new Vector2(x, y) : Vector2.Zero;

    /// <summary>The player touches the frame, and the object hears of it as if it had been touched itself.</summary>
    private void OnClick()
    {
        if (!IsSeen)
            return;
        var thing = highLightObj;
        if (!bCanLick)
        {
            lookHandler?.Invoke(thing);
            return;
        }

        bool isForwarded = !notTrigerGame;
        clickHandler?.Invoke(thing);
        if (!isForwarded || !thing.IsAlive())
            return;
        thing.Send("OnClick");
        thing.Send("OnSingleClick");
    }

    private void LetDragOnly(ViewObject thing)
    {
        clicker = thing.Get<UIClicker>();
        if (clicker != null)
            clicker.IsForDragsOnly = true;
    }

    private void Follow()
    {
        hightLight.SetActive(IsSeen && bBorder);
        arrowRoot.Active = IsSeen && bCanLick;
        if (!IsSeen)
        {
            touch.Size = Vector3.Zero;
            return;
        }

        if (bChangeZ)
            Raise();
        setBounds(Bounds.Of(highLightObj, Object.Parent));
    }

    /// <summary>Before the mask, whatever it stands in; what is nearer anyway stays there.</summary>
    private void Raise()
    {
        var layer = Object.Parent!;
        var place = highLightObj.Parent!;
        float raised = place.ToLocalPoint(layer.ToWorldPoint(new Vector3(0, 0, highLightObjZ))).Z;
        highLightObj.LocalPosition = highLightObj.LocalPosition with { Z = MathF.Min(raised, oldObjZ) };
    }

    /// <summary>
    /// Where a touch reaches the object itself, which may be beside all that is seen of it. It would act there, and the step go on.
    /// </summary>
    private Box2 OwnTouchArea()
    {
        if (highLightObj.Get<TouchBox>() is not { } own)
            return Box2.Empty;
        var area = own.WorldBox;
        var corner = Object.ToLocalPoint(new Vector3(area.Left, area.Top, 0));
        var other = Object.ToLocalPoint(new Vector3(area.Right, area.Bottom, 0));
        return Box2.Empty.With(new Vector2(corner.X, corner.Y)).With(new Vector2(other.X, other.Y));
    }

    private void setBounds(Box2 box)
    {
        var center = box.Center + offsetRect_;
        var size = box.Size + expandRect_;
        IsAtRest = lastCenter is not { } last || Vector2.Distance(last, center) < 1;
        lastCenter = center;
        // What lies nearer than frames usually do, such as a button of a question, has its frame before it.
        float depth = Object.Parent!.ToLocalPoint(highLightObj.Position).Z;
        Object.LocalPosition = new Vector3(center, MathF.Min(FTEContextView.FrameDepth, depth - 1));
        hightLight.LocalScale = new Vector3(size, 1);
        var touched = Box2.Around(Vector2.Zero, size);
        if (bCanLick)
            touched = touched.With(OwnTouchArea());
        touch.Size = new Vector3(touched.Size, 0);
        touch.Center = new Vector3(touched.Center, 0);
        if (!bCanLick)
            return;

        bool isRight = Object.Position.X > 0;
        (var edge, float angle) = arrowDir switch
        {
            Above => (new Vector2(0, size.Y / 2), 270f),
            -Above => (new Vector2(0, -size.Y / 2), 90f),
            > 0 => (new Vector2(-size.X / 2, 0), 0f),
            0 when isRight => (new Vector2(-size.X / 2, 0), 0f),
            _ => (new Vector2(size.X / 2, 0), 180f),
        };
        // In world space the screen is 2 units high.
        float side = MathF.Sign(edge.X), room = Screen.Width / 2f - side * (Object.Position.X * Screen.Height / 2 + edge.X);
        edge.X -= side * MathF.Max(0, ArrowReach - room);
        arrowRoot.LocalPosition = new Vector3(edge, arrowRoot.LocalPosition.Z);
        arrowRoot.LocalAngles = new Vector3(0, 0, angle);
    }
}
