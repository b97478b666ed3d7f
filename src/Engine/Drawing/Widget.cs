using System.Numerics;
using SkiaSharp;

namespace Engine.Drawing;

/// <summary>
/// What can be seen. Its shape is the unit square (x to the right, y down from 0 to -1) moved by the pivot, times its
/// relative size; the object's local scale makes virtual pixels of it.
/// </summary>
public abstract class Widget : Component
{
    [Copied] private Color color = Color.White;
    [Copied] private int depth;
    [Copied] private Pivot pivot = Pivot.Center;

    public Color Color
    {
        get => color;
        set => Set(ref color, value);
    }

    [NotCopied]
    public float Alpha
    {
        get => color.A;
        set => Set(ref color, color.WithAlpha(value));
    }

    /// <summary>Orders widgets of the same z: higher ones are drawn later.</summary>
    public int Depth
    {
        get => depth;
        set => Display.ChangeOrder(ref depth, value);
    }

    public Pivot Pivot
    {
        get => pivot;
        set => Set(ref pivot, value);
    }

    /// <summary>The shape's size before scaling: 1 x 1, for labels the printed size divided by the font size.</summary>
    public virtual Vector2 RelativeSize => Vector2.One;

    /// <summary>The size in virtual pixels.</summary>
    public Vector2 PixelSize => RelativeSize * new Vector2(LocalScale.X, LocalScale.Y);

    /// <summary>The shape in the object's own space.</summary>
    public Box2 Shape
    {
        get
        {
            var size = RelativeSize;
            var corner = pivot.Offset() * size;
            return new Box2(corner.X, corner.Y - size.Y, corner.X + size.X, corner.Y);
        }
    }

    /// <summary>The nearest panel above, which clips and fades the widget.</summary>
    public Panel? Panel { get; internal set; }

    /// <summary>Takes the natural size of what it shows, when there is one.</summary>
    public virtual void MakePixelPerfect() { }

    /// <summary>Something besides its place and its panels changed since the window was last drawn.</summary>
    internal bool HasChanged { get; set; } = true;

    internal Appearance Appearance { get; set; }

    /// <summary>When it will look different by itself, in game time.</summary>
    internal double WakesAt { get; set; } = double.MaxValue;

    /// <summary>Draws the widget; the painter stands in the object's own space.</summary>
    protected internal abstract void Draw(Painter painter);

    /// <summary>Lets other threads begin with the pictures that will be drawn.</summary>
    internal virtual void Prepare(Painter painter) { }

    /// <summary>The part of the canvas that it touches when it is drawn.</summary>
    /// <param name="isOnPixels">It looks the same wherever in this part it stands.</param>
    internal virtual SKRect FindCover(Painter painter, out bool isOnPixels)
    {
        isOnPixels = false;
        return painter.CoverOf(Shape);
    }

    /// <summary>Marks where it was seen and where it will be.</summary>
    internal virtual void MarkIn(ChangedArea area, SKRect before, SKRect now)
    {
        area.Add(before);
        area.Add(now);
    }

    /// <summary>To call when something changed that is drawn. A hidden widget costs no drawing.</summary>
    protected void MarkChanged()
    {
        HasChanged = true;
        if (IsRunning)
            Display.MarkPart();
    }

    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        MarkChanged();
    }

    internal override void Entering() => Display.MarkOrder();

    internal override void Leaving() => Display.MarkOrder();
}
