using System.Numerics;
using SkiaSharp;

namespace Engine.Drawing;

public enum ClipKind
{
    None,
    Hard,

    /// <summary>What is clipped fades out towards the edges.</summary>
    Soft,
}

/// <summary>
/// Clips and fades the widgets below it, up to the next panel. The clip box lies in the panel's own space: whoever moves
/// the panel to scroll moves the clip's centre the other way.
/// </summary>
public class Panel : Component
{
    private const float FadeHeight = 10f;

    [Copied] private ClipKind clip;
    [Copied] private Vector2 clipCenter;
    [Copied] private Vector2 clipSize;
    [Copied] private float fadeWidth = 10f;
    [Copied] private float alpha = 1f;

    public ClipKind Clip
    {
        get => clip;
        set => Display.Change(ref clip, value);
    }

    public Vector2 ClipCenter
    {
        get => clipCenter;
        set => Display.Change(ref clipCenter, value);
    }

    public Vector2 ClipSize
    {
        get => clipSize;
        set => Display.Change(ref clipSize, value);
    }

    /// <summary>Centre x, centre y, width and height in one.</summary>
    [NotCopied]
    public Vector4 ClipRange
    {
        get => new(clipCenter, clipSize.X, clipSize.Y);
        set
        {
            ClipCenter = new Vector2(value.X, value.Y);
            ClipSize = new Vector2(value.Z, value.W);
        }
    }

    /// <summary>
    /// How far the left and right edges of a soft panel reach. Wide ones show that a row goes on, but each 50 take a software canvas over a
    /// millisecond.
    /// </summary>
    public float FadeWidth
    {
        get => fadeWidth;
        set => Display.Change(ref fadeWidth, value);
    }

    /// <summary>Fades all widgets of the panel, and the panels inside it.</summary>
    public float Alpha
    {
        get => alpha;
        set => Display.Change(ref alpha, value);
    }

    public bool IsClipping => clip != ClipKind.None && clipSize is { X: > 0, Y: > 0 };

    public Box2 ClipBox => Box2.Around(clipCenter, clipSize);

    /// <summary>The panel around this one.</summary>
    public Panel? Outer => Object.Parent?.GetInParents<Panel>();

    /// <summary>The material that the panel draws with for a widget's own. Clipping needs no changed copy, so it is the same one.</summary>
    public Material GetRealRenderingMaterialInDrawCall(Material material) => material;

    /// <summary>The running panel around this one, as found when the order of drawing was made.</summary>
    internal Panel? Around { get; set; }

    // What the drawing at hand found out about the panel; see Clipping.
    internal int MeasuredIn { get; set; }

    internal float Opacity { get; set; }

    internal bool HasWindow { get; set; }

    internal bool HasSoftWindow { get; set; }

    /// <summary>The <see cref="Fades"/> of the panel that made the window.</summary>
    internal Edges WindowFades { get; set; }

    /// <summary>How far each edge of a soft panel reaches now.</summary>
    internal virtual Edges Fades => new(fadeWidth, FadeHeight, fadeWidth, FadeHeight);

    internal SKRect Window { get; set; }

    internal override void Entering() => Display.MarkOrder();

    internal override void Leaving() => Display.MarkOrder();
}
