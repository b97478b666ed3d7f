using System.Numerics;
using SkiaSharp;

namespace Engine.Text;

/// <summary>
/// What a text field adds to the label that it edits: caret and selection, and a window of the label's line width in
/// which a long line follows the caret.
/// </summary>
internal sealed class EditView(TextField owner, Label label)
{
    private const float CaretWidth = 2f;

    private int caret;
    private int anchor;
    private bool isCaretShown;
    private bool isActive;

    public bool IsOneLine => !owner.IsMultiLine;

    /// <summary>Shows a dot for each character.</summary>
    public bool IsMasked => owner.IsPassword;

    /// <summary>How far a long line is moved to the left, in font sizes.</summary>
    public float Scrolled { get; private set; }

    /// <summary>The caret in the label's own space.</summary>
    public Box2 CaretBox
    {
        get
        {
            TextLayout layout = label.Layout;
            Box2 shape = label.Shape;
            int line = layout.LineAt(caret);
            float x = shape.Left + layout.XAt(caret, line) - Scrolled;
            float top = shape.Top - line * layout.Step;
            float width = label.LocalScale.X == 0 ? 0 : CaretWidth / label.LocalScale.X;
            return new Box2(x - width / 2, top - TextLayout.LineHeight * layout.Shrinking, x + width / 2, top);
        }
    }

    private float Window => IsOneLine ? label.RelativeLineWidth : float.PositiveInfinity;

    /// <summary>The size of the label: an empty one still has a line for the caret.</summary>
    public Vector2 SizeOf(TextLayout layout) =>
        new(MathF.Min(layout.Size.X, Window), MathF.Max(layout.Size.Y, TextLayout.LineHeight));

    public void Show(int newCaret, int newAnchor, bool active, bool caretShown)
    {
        if (caret == newCaret && anchor == newAnchor && isActive == active && isCaretShown == caretShown)
            return;
        caret = newCaret;
        anchor = newAnchor;
        isActive = active;
        isCaretShown = caretShown;
        Display.Mark();
    }

    /// <summary>The place between characters that is nearest to a point of the world.</summary>
    public int IndexAt(Vector3 world)
    {
        Vector3 local = label.Object.ToLocalPoint(world);
        return label.Layout.IndexAt(new Vector2(local.X - label.Shape.Left + Scrolled, label.Shape.Top - local.Y));
    }

    /// <summary>The place above or below the caret; from the first and the last line to the text's ends.</summary>
    public int OnNextLine(int place, int step)
    {
        TextLayout layout = label.Layout;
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
        FollowCaret();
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

    private int OnLine(int line, float x) => label.Layout.IndexAt(new Vector2(x, (line + 0.5f) * label.Layout.Step));

    private void FollowCaret()
    {
        TextLayout layout = label.Layout;
        float hidden = layout.Size.X - Window;
        if (!isActive || hidden <= 0)
        {
            Scrolled = 0;
            return;
        }

        float x = layout.XAt(caret, 0);
        Scrolled = Math.Clamp(Math.Clamp(Scrolled, x - Window, x), 0, hidden);
    }

    private void Clip(Painter painter)
    {
        if (label.Layout.Size.X <= Window)
            return;
        Box2 shape = label.Shape;
        float margin = CaretWidth / label.LocalScale.X;
        SKMatrix before = painter.Canvas.TotalMatrix;
        painter.Canvas.Concat(painter.Place);
        painter.Canvas.ClipRect(new SKRect(shape.Left - margin, shape.Bottom, shape.Right + margin, shape.Top));
        painter.Canvas.SetMatrix(before);
    }

    private void DrawSelection(Painter painter, Color color)
    {
        TextLayout layout = label.Layout;
        Box2 shape = label.Shape;
        int start = Math.Min(caret, anchor);
        int end = Math.Max(caret, anchor);
        int last = layout.LineAt(end);
        for (int line = layout.LineAt(start); line <= last; line++)
        {
            float left = shape.Left - Scrolled + layout.XAt(start, line);
            float right = shape.Left - Scrolled + layout.XAt(end, line);
            float top = shape.Top - line * layout.Step;
            painter.DrawBox(new Box2(left, top - TextLayout.LineHeight * layout.Shrinking, right, top), color);
        }
    }
}
