namespace Game.Ui.Buttons;

/// <summary>
/// A row of buttons on a chain that slides out from behind an edge. A handle at the chain's end opens and closes it; it
/// begins closed and opens by itself after a moment.
/// </summary>
public sealed class ButtonsChain : Component
{
    private const float FirstOpening = 1.5f;

    /// <summary>A link; its touch box, or else what is seen of it, tells its length.</summary>
    public ViewObject ChainPrefab = null!;

    public ViewObject?[] DefaultButtonsPrefabs = [];

    /// <summary>From the origin to the first button, less one <see cref="ButtonsDistance"/>.</summary>
    public float HeadSpace;

    /// <summary>The chain after the last button.</summary>
    public float TailSpace;
    public float ButtonsDistance;
    public EExpandDirection ExpandDirection;

    /// <summary>Off, nothing moves.</summary>
    public bool IsFixedVelocity;

    /// <summary>Virtual pixels a second.</summary>
    public float OpenVelocityOrTime;

    /// <summary>The length of chain that is seen while closed.</summary>
    public float RestLengthAfterClosed;

    /// <summary>By default the child "__NOTICE_INDICATOR".</summary>
    public ViewObject? NoticeIndicator;

    private readonly List<ViewObject> AttachedButtons = [];
    private readonly List<ViewObject> Chains = [];
    private ViewObject? ActiveBody;
    private ViewObject? ChainsParentNode;
    private ViewObject? AttachedButtonsParentNode;

    // Where body and handle stand when the chain is open and has no link yet.
    private Vector3 bodyPlace;
    private Vector3 tailPlace;

    // How far the chain has come out.
    private float reach;

    public EButtonsChainStatus Status { get; private set; }

    public bool IsAnimationFinished => Status is EButtonsChainStatus.EBCS_Closed or EButtonsChainStatus.EBCS_Opened;

    /// <summary>Made of whole links, so it may become a little longer than asked.</summary>
    [NotCopied]
    public float ChainLength
    {
        get => LinkLength * Chains.Count;
        set
        {
            if (value <= 0 || LinkLength <= 0)
                return;
            int count = (int)MathF.Ceiling(value / LinkLength);
            while (Chains.Count < count)
                AddLink();
            while (Chains.Count > count)
            {
                Chains[^1].Destroy();
                Chains.RemoveAt(Chains.Count - 1);
            }

            // One that stands open stays so.
            reach = Status == EButtonsChainStatus.EBCS_Opened ? FullReach : MathF.Min(reach, FullReach);
            Place();
        }
    }

    private Vector2 Direction => ExpandDirection switch
    {
        EExpandDirection.EED_West => -Vector2.UnitX,
        EExpandDirection.EED_North => Vector2.UnitY,
        EExpandDirection.EED_South => -Vector2.UnitY,
        _ => Vector2.UnitX,
    };

    private bool IsAcross => ExpandDirection is EExpandDirection.EED_East or EExpandDirection.EED_West;

    private float LinkLength
    {
        get
        {
            var size = ChainPrefab.Get<TouchBox>()?.Size ?? new Vector3(Bounds.Of(ChainPrefab).Size, 0);
            return IsAcross ? size.X : size.Y;
        }
    }

    private float FullReach => IsFixedVelocity ? MathF.Max(ChainLength - RestLengthAfterClosed, 0) : 0;

    public void Switch() =>
        Status = Status is EButtonsChainStatus.EBCS_Closed or EButtonsChainStatus.EBCS_Closing
            ? EButtonsChainStatus.EBCS_Opening
            : EButtonsChainStatus.EBCS_Closing;

    public void Open()
    {
        if (Status is EButtonsChainStatus.EBCS_Closed or EButtonsChainStatus.EBCS_Closing)
            Switch();
    }

    public void Close()
    {
        if (Status is EButtonsChainStatus.EBCS_Opened or EButtonsChainStatus.EBCS_Opening)
            Switch();
    }

    /// <summary>Adds a button at the end; the last of several also makes the chain long enough.</summary>
    public void AttachButtonPrefab(ViewObject buttonPrefab, out ViewObject button, bool bComposeChain)
    {
        float distance = HeadSpace + ButtonsDistance * (AttachedButtons.Count + 1);
        button = buttonPrefab.Copy(AttachedButtonsParentNode, new Vector3(Direction * distance, -1));
        AttachedButtons.Add(button);
        if (bComposeChain)
            Compose();
    }

    protected override void FirstShown()
    {
        var clip = Object.Find("__CLIP_PANEL");
        ActiveBody = clip?.Find("__BODY");
        ChainsParentNode = ActiveBody?.Find("__CHAINS");
        AttachedButtonsParentNode = ActiveBody?.Find("__ATTACHED_BUTTONS");
        NoticeIndicator = Object.Find("__NOTICE_INDICATOR") ?? NoticeIndicator;
        bodyPlace = ActiveBody?.LocalPosition ?? default;
        tailPlace = NoticeIndicator?.LocalPosition ?? default;
        if (NoticeIndicator != null)
            TouchEvents.Of(NoticeIndicator).Click = _ => Switch();
        foreach (var prefab in DefaultButtonsPrefabs)
        {
            if (prefab != null)
                AttachButtonPrefab(prefab, out _, false);
        }

        Compose();
        ShowOneSide(clip, AttachedButtonsParentNode, ChainsParentNode);
        CallLater(Open, FirstOpening);
    }

    protected override void Frame()
    {
        if (IsAnimationFinished)
            return;
        bool isOpening = Status == EButtonsChainStatus.EBCS_Opening;
        float speed = OpenVelocityOrTime == 0 ? 1 : MathF.Abs(OpenVelocityOrTime);
        reach = Math.Clamp(reach + (isOpening ? speed : -speed) * Clock.FrameTime, 0, FullReach);
        if (isOpening && reach >= FullReach)
            Status = EButtonsChainStatus.EBCS_Opened;
        else if (!isOpening && reach <= 0)
            Status = EButtonsChainStatus.EBCS_Closed;
        Place();
    }

    private void Compose() => ChainLength = TailSpace + HeadSpace + ButtonsDistance * AttachedButtons.Count;

    private void AddLink()
    {
        var place = new Vector3(Direction * ChainLength, 0);
        var link = ChainPrefab.Copy(ChainsParentNode, tailPlace with { Z = 0 } + place);
        link.Name = $"__CHAIN_{Chains.Count}";
        Chains.Add(link);
    }

    private void Place()
    {
        var hidden = new Vector3(Direction * (reach - FullReach), 0);
        if (ActiveBody.IsAlive())
            ActiveBody.LocalPosition = bodyPlace + hidden;
        if (NoticeIndicator.IsAlive())
            NoticeIndicator.LocalPosition = tailPlace + hidden + new Vector3(Direction * ChainLength, 0);
    }

    /// <summary>Cuts off what lies behind the origin.</summary>
    private void ShowOneSide(params ReadOnlySpan<ViewObject?> places)
    {
        var screen = new Vector2(Screen.Width, Screen.Height);
        foreach (var place in places)
        {
            if (place?.Get<Panel>() is not { } panel)
                continue;
            panel.ClipCenter = Direction * screen / 2;
            panel.ClipSize = screen;
        }
    }
}
