namespace Game.Ui.Placement;

/// <summary>
/// Fits its object to the shape of the screen: scale, place at one of nine points, size, clip window and the ends of its
/// position tween, each if asked. Screens are drawn for 1280 x 720.
/// </summary>
public sealed class ScreenAdapter : Component
{
    private const float CameraSize = 10.5f;

    /// <summary>The part of the screen's width that can't be used at its left and right edge.</summary>
    public static float safeAreaInset;

    /// <summary>Adapts as soon as it is made.</summary>
    public bool ajustAtAwake;

    public bool enableScale;

    /// <summary>The size that the object was drawn for; 0 for the usual one.</summary>
    public int width;
    public int height;
    public float minScale = 0.7f;
    public float maxScale = 1f;

    /// <summary>Takes the smaller of the scales of both axes, not the larger.</summary>
    public bool unifromMin;

    public bool enableOffset;
    public Adapter_Layout layout;

    /// <summary>Added to the point; after a change call <see cref="ReAdjust"/>.</summary>
    public Vector3 adp_offset;

    /// <summary>The point is one of the screen, whatever lies between it and the object.</summary>
    public bool isOffsetRelative = true;

    public bool enableSafeArea = true;

    /// <summary>In virtual pixels, in place of <see cref="safeAreaInset"/>.</summary>
    public float fixedSafeAreaInset;

    public bool enableWidth;
    public float widPercent;
    public float widOffset;

    public bool enableHeight;
    public float hgtPercent;
    public float hgtOffset;

    public bool enableClip;

    /// <summary>By default the panel of the same object.</summary>
    public Panel? mPanle;

    /// <summary>
    /// The panel's origin: <see cref="Adapter_Layout.TopLeft"/> is the middle of the window, <see cref="Adapter_Layout.Center"/> its top left corner.
    /// </summary>
    public Adapter_Layout clipLayout;
    public Vector2 clipPercent;
    public Vector2 clipOffset;

    public bool enableTween;
    public Adapter_Layout from_layout;
    public Vector3 from_Offset;
    public bool isLayoutFromRelativeSelf = true;
    public Adapter_Layout to_layout;
    public Vector3 to_Offset;
    public bool isLayoutToRelativeSelf = true;

    /// <summary>Adapts again after the next frame, for when a parent has moved.</summary>
    [NotCopied] public bool repositionNow;

    private bool adjusted;

    [NotCopied]
    public float adp_offset_x { get => adp_offset.X; set => adp_offset.X = value; }

    [NotCopied]
    public float adp_offset_y { get => adp_offset.Y; set => adp_offset.Y = value; }

    /// <summary>Adapts again in the next frame.</summary>
    public void ReAdjust() => adjusted = false;

    public void ReAjust() => ReAdjust();

    public float calcSafeAreaInset()
    {
        if (!enableSafeArea || safeAreaInset <= 0)
            return 0;
        return fixedSafeAreaInset > 0 ? fixedSafeAreaInset : safeAreaInset * Screen.Width;
    }

    /// <summary>The point of the layout, from the screen's top left corner.</summary>
    public Vector3 calcPosition() => calcPosWithLayout(layout);

    public Vector3 calcPosWithLayout(Adapter_Layout layout)
    {
        (int column, int row) = Split(layout);
        float inset = calcSafeAreaInset() * (1 - column);
        return new Vector3(Screen.Width * column / 2 + inset, Screen.Height * -row / 2, 0);
    }

    /// <summary>A point of the screen in the space of the object's parent.</summary>
    public Vector3 getAbsoluteVector(Vector3 point)
    {
        var root = GetInParents<UiRoot>();
        for (var place = Object.Parent; place != null && place != root?.Anchor && place != root?.Object; place = place.Parent)
            point -= place.LocalPosition with { Z = 0 };
        return point;
    }

    /// <summary>Lets the camera beside it show a world of the usual height.</summary>
    public void UpdateCameraRange()
    {
        if (Get<Camera>() is { } camera)
            camera.Size = CameraSize;
    }

    protected override void Created()
    {
        if (ajustAtAwake)
            Adjust();
    }

    protected override void Frame()
    {
        Adjust();
        if (!repositionNow)
            return;
        repositionNow = false;
        adjusted = false;
    }

    private static (int Column, int Row) Split(Adapter_Layout layout) => ((int)layout % 3, (int)layout / 3);

    private void Adjust()
    {
        if (adjusted || Object.Parent == null)
            return;
        adjusted = true;
        if (enableScale)
            LocalScale = new Vector3(CalcScale());
        if (enableOffset)
            LocalPosition = ToParent(layout, adp_offset, isOffsetRelative) with { Z = LocalPosition.Z };
        if (enableWidth)
            LocalScale = LocalScale with { X = widPercent * Screen.Width + widOffset };
        if (enableHeight)
            LocalScale = LocalScale with { Y = hgtPercent * Screen.Height + hgtOffset };
        if (enableTween && Get<TweenPosition>() is { } tween)
        {
            tween.From = ToParent(from_layout, from_Offset, !isLayoutFromRelativeSelf);
            tween.To = ToParent(to_layout, to_Offset, !isLayoutToRelativeSelf);
        }

        if (enableClip && (mPanle ??= Get<Panel>()) is { } panel)
            AdjustClip(panel);
    }

    private float CalcScale()
    {
        float tall = Screen.Height / (float)(height == 0 ? Screen.Height : height);
        float wide = Screen.Width / (float)(width == 0 ? Screen.UsualWidth : width);
        float scale = unifromMin ? MathF.Min(tall, wide) : MathF.Max(tall, wide);
        return MathF.Min(MathF.Max(scale, minScale), maxScale);
    }

    private Vector3 ToParent(Adapter_Layout layout, Vector3 offset, bool isOfScreen)
    {
        var point = calcPosWithLayout(layout) + offset;
        return isOfScreen ? getAbsoluteVector(point) : point;
    }

    private void AdjustClip(Panel panel)
    {
        var size = clipPercent * new Vector2(Screen.Width, Screen.Height) + clipOffset;
        (int column, int row) = Split(clipLayout);
        panel.ClipCenter = size * new Vector2(column, -row) / 2;
        panel.ClipSize = size;
    }
}
