using System.Diagnostics.CodeAnalysis;
using System.Numerics;

namespace Engine.Text;

/// <summary>
/// Shows text. The object's local scale is the font size in virtual pixels. Colours are marked "[FF0000]" ... "[-]" and
/// may stay open; links "[url=ADDRESS]shown[/url]".
/// </summary>
public sealed partial class Label : Widget
{
    private readonly TextLayout layout = new();
    private readonly TextPrint print = new();
    private MarkedText marked = MarkedText.Read("", false);
    private LayoutRules rules;
    private bool isTextNew = true;

    [Copied] private string text = "";
    [Copied] private string font = "";
    [Copied] private int lineWidth;
    [Copied] private int maxLines;
    [Copied] private bool markup = true;
    [Copied] private bool shrinkToFit;
    [Copied] private float lineSpacing = 1f;
    [Copied] private TextAlign align;

    [AllowNull]
    public string Text
    {
        get => text;
        set
        {
            value ??= "";
            if (text == value)
                return;
            text = value;
            isTextNew = true;
            MarkChanged();
            TakeTouches();
        }
    }

    /// <summary>Whether colour marks and links are read. Off for what players wrote; see also <see cref="Quote"/>.</summary>
    public bool Markup
    {
        get => markup;
        set
        {
            isTextNew |= markup != value;
            Set(ref markup, value);
        }
    }

    /// <summary>The font's name; empty for the default font.</summary>
    public string Font { get => font; set => Set(ref font, value); }

    /// <summary>Where lines wrap, in virtual pixels; 0 never wraps.</summary>
    public int LineWidth { get => lineWidth; set => Set(ref lineWidth, value); }

    /// <summary>0 for any number. What is left out shows as three dots.</summary>
    public int MaxLines { get => maxLines; set => Set(ref maxLines, value); }

    /// <summary>
    /// Prints smaller what would be wider than <see cref="LineWidth"/>, or what would wrap into more than
    /// <see cref="MaxLines"/> when several are allowed.
    /// </summary>
    public bool ShrinkToFit { get => shrinkToFit; set => Set(ref shrinkToFit, value); }

    /// <summary>The distance of lines as a factor of the usual one.</summary>
    public float LineSpacing { get => lineSpacing; set => Set(ref lineSpacing, value); }

    /// <summary>How lines of different length stand to each other.</summary>
    public TextAlign Align { get => align; set => Set(ref align, value); }

    /// <summary>What a player wrote, to be put into a text with marks: brackets in it are shown and mark nothing.</summary>
    public static string Quote(string? written) => MarkedText.Quote(written ?? "");

    /// <summary>The text as it stands on the screen: without marks, with a line break wherever a line ends.</summary>
    public string LaidOutText => Layout.Print();

    /// <summary>The printed size divided by the font size; right as soon as the text is set.</summary>
    public override Vector2 RelativeSize => Editing?.SizeOf(Layout) ?? Layout.Size;

    /// <summary>The font size on the screen, in virtual pixels: after the zoom of the objects around it and <see cref="ShrinkToFit"/>.</summary>
    public float PrintedSize
    {
        get
        {
            var place = Object.ToWorld;
            return new Vector3(place.M21, place.M22, place.M23).Length() * Screen.Height / 2 * Shrinking;
        }
    }

    /// <summary>The part of the font size at which <see cref="ShrinkToFit"/> prints the text.</summary>
    public float Shrinking => Layout.Shrinking;

    /// <summary>What a text field that edits this label adds to it.</summary>
    internal EditView? Editing { get; set; }

    internal float RelativeLineWidth => lineWidth > 0 && LocalScale.X > 0 ? lineWidth / LocalScale.X : float.PositiveInfinity;

    /// <summary>The text in lines, always up to date.</summary>
    internal TextLayout Layout
    {
        get
        {
            var wanted = Rules();
            if (!isTextNew && rules == wanted)
                return layout;
            if (isTextNew)
                marked = MarkedText.Read(text, markup);
            isTextNew = false;
            rules = wanted;
            print.Clear();
            layout.Arrange(marked.Plain, rules);
            return layout;
        }
    }

    protected internal override void Created() => TakeTouches();

    internal override void Leaving()
    {
        print.Clear();
        base.Leaving();
    }

    private LayoutRules Rules()
    {
        float limit = Editing is { IsOneLine: true } ? float.PositiveInfinity : RelativeLineWidth;
        var side = align != TextAlign.Auto ? align : TextAlign.Left + (int)Pivot % 3;
        char mask = Editing is { IsMasked: true } ? '\u2022' : '\0';
        return new LayoutRules(Fonts.Get(font), limit, maxLines, shrinkToFit, lineSpacing, side, mask);
    }
}
