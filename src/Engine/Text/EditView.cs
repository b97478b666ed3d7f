using System.Numerics;
using SkiaSharp;

namespace Engine.Text;

/// <summary>
/// What a text field adds to the label that it edits: caret and selection, and a window in which the text follows the
/// caret: as wide as the label's line width for one line, as high as the field shows lines for several.
/// </summary>
internal sealed class EditView(TextField owner, Label label)
{
    private const float CaretWidth = 2f;
    private const float LinesPerNotch = 2f;

    private int caret;
    private int anchor;
    private bool isCaretShown;
    private bool isActive;
    private bool hasCaretMoved;

    public bool IsOneLine => !owner.IsMultiLine;

    /// <summary>Shows a dot for each character.</summary>
    public bool IsMasked => owner.IsPassword;

    /// <summary>How far the text is moved to the left and up, in font sizes.</summary>
    public Vector2 Scrolled { get; private set; }

    /// <summary>The caret in the label's own space.</summary>
    public Box2 CaretBox
    {
        get
        {
            var layout = label.Layout;
            var shape = label.Shape;
            int line = layout.LineAt(caret);
            float x = shape.Left + layout.XAt(caret, line) - Scrolled.X;
            float top = shape.Top - line * layout.Step + Scrolled.Y;
            float width = label.LocalScale.X == 0 ? 0 : CaretWidth / label.LocalScale.X;
            return new Box2(x - width / 2, top - layout.HeightOf(1), x + width / 2, top);
        }
    }

    /// <summary>The size of the label: an empty one still has a line for the caret.</summary>
    public Vector2 SizeOf(TextLayout layout) =>
        Vector2.Min(WindowOf(layout), new Vector2(layout.Size.X, MathF.Max(layout.Size.Y, TextLayout.LineHeight)));

    public void Show(int newCaret, int newAnchor, bool active, bool caretShown)
    {
        if (caret == newCaret && anchor == newAnchor && isActive == active && isCaretShown == caretShown)
            return;
        hasCaretMoved |= caret != newCaret || isActive != active;
        caret = newCaret;
        anchor = newAnchor;
        isActive = active;
        isCaretShown = caretShown;
        Display.Mark();
    }

    /// <summary>Shows other lines, without moving the caret.</summary>
    public void Scroll(float notches)
    {
        Scrolled -= new Vector2(0, notches * LinesPerNotch * label.Layout.Step);
        Display.Mark();
    }

    /// <summary>The place between characters that is nearest to a point of the world.</summary>
    public int IndexAt(Vector3 world)
    {
        var local = label.Object.ToLocalPoint(world);
        return PlaceAt(new Vector2(local.X - label.Shape.Left, label.Shape.Top - local.Y) + Scrolled);
    }

    /// <summary>The place above or below the caret; from the first and the last line to the text's ends.</summary>
    public int OnNextLine(int place, int step)
    {
        var layout = label.Layout;
        int line = layout.LineAt(place);
        if (line + step < 0)
            return 0;
        return line + step >= layout.Lines.Length ? label.Text.Length : OnLine(line + step, layout.XAt(place, line));
    }

    public int LineStart(int place) => OnLine(label.Layout.LineAt(place), float.NegativeInfinity);

    public int LineEnd(int place) => OnLine(label.Layout.LineAt(place), float.PositiveInfinity);

    /// <summary>Before the letters are drawn.</summary>
    public void Begin(Painter painter, Color tint)
    {
        KeepInWindow();
        painter.Canvas.Save();
        Clip(painter);
        if (isActive && caret != anchor)
            DrawSelection(painter, tint.WithAlpha(tint.A * 0.35f));
    }

    /// <summary>After the letters were drawn.</summary>
    public void End(Painter painter, Color tint)
    {
        if (isActive && isCaretShown)
            painter.DrawBox(CaretBox, tint);
        painter.Canvas.Restore();
    }

    private int OnLine(int line, float x) => PlaceAt(new Vector2(x, (line + 0.5f) * label.Layout.Step));

    // Nobody can write between a letter and its accent, which the layout has apart.
    private int PlaceAt(Vector2 point) => EditText.EndOfCharacter(label.Text, label.Layout.IndexAt(point));

    private Vector2 WindowOf(TextLayout layout) => IsOneLine
        ? new Vector2(label.RelativeLineWidth, float.PositiveInfinity)
        : new Vector2(float.PositiveInfinity, owner.VisibleLines > 0 ? layout.HeightOf(owner.VisibleLines) : float.PositiveInfinity);

    private void KeepInWindow()
    {
        var layout = label.Layout;
        var window = WindowOf(layout);
        if (hasCaretMoved)
            Scrolled = isActive ? ScrollToCaret(layout, window) : Vector2.Zero;
        hasCaretMoved = false;
        Scrolled = Vector2.Clamp(Scrolled, Vector2.Zero, Vector2.Max(layout.Size - window, Vector2.Zero));
    }

    private Vector2 ScrollToCaret(TextLayout layout, Vector2 window)
    {
        int line = layout.LineAt(caret);
        var place = new Vector2(layout.XAt(caret, line), line * layout.Step);
        return Vector2.Clamp(Scrolled, place + new Vector2(0, layout.HeightOf(1)) - window, place);
    }

    private void Clip(Painter painter)
    {
        var window = WindowOf(label.Layout);
        if (label.Layout.Size.X <= window.X && label.Layout.Size.Y <= window.Y)
            return;
        var shape = label.Shape;
        float margin = CaretWidth / label.LocalScale.X;
        var before = painter.Canvas.TotalMatrix;
        painter.Canvas.Concat(painter.Place);
        painter.Canvas.ClipRect(new SKRect(shape.Left - margin, shape.Bottom, shape.Right + margin, shape.Top));
        painter.Canvas.SetMatrix(before);
    }

    private void DrawSelection(Painter painter, Color color)
    {
        var layout = label.Layout;
        var shape = label.Shape;
        int start = Math.Min(caret, anchor);
        int end = Math.Max(caret, anchor);
        int last = layout.LineAt(end);
        for (int line = layout.LineAt(start); line <= last; line++)
        {
            float left = shape.Left - Scrolled.X + layout.XAt(start, line);
            float right = shape.Left - Scrolled.X + layout.XAt(end, line);
            float top = shape.Top - line * layout.Step + Scrolled.Y;
            painter.DrawBox(new Box2(left, top - layout.HeightOf(1), right, top), color);
        }
    }
}
