using System.Diagnostics.CodeAnalysis;
using System.Numerics;

namespace Engine.Text;

/// <summary>
/// Shows text. The object's local scale is the font size in virtual pixels. Colours are marked "[FF0000]" ... "[-]" and
/// may stay open; links "[url=ADDRESS]shown[/url]".
/// </summary>
public class Label : Widget
{
    [Copied] private string text = "";
    [Copied] private string font = "";
    [Copied] private int lineWidth;
    [Copied] private int maxLines;
    [Copied] private bool markup = true;
    [Copied] private bool shrinkToFit;
    [Copied] private float lineSpacing = 1f;
    [Copied] private TextAlign align;
    [Copied] private Color outlineColor = Color.Black;
    [Copied] private float outlineWidth;
    [Copied] private Color shadowColor = Color.Clear;
    [Copied] private Vector2 shadowOffset = new(0, -2);

    /// <summary>A link was tapped; the argument is its address. Without a listener the browser opens it.</summary>
    public event Action<string>? LinkClicked;

    [AllowNull]
    public string Text { get => text; set => Set(ref text, value ?? ""); }

    /// <summary>The font's name; empty for the default font.</summary>
    public string Font { get => font; set => Set(ref font, value); }

    /// <summary>Where lines wrap, in virtual pixels; 0 never wraps.</summary>
    public int LineWidth { get => lineWidth; set => Set(ref lineWidth, value); }

    /// <summary>0 for any number.</summary>
    public int MaxLines { get => maxLines; set => Set(ref maxLines, value); }

    /// <summary>Whether colour marks and links are read. Off for what players wrote.</summary>
    public bool Markup { get => markup; set => Set(ref markup, value); }

    /// <summary>Prints smaller what is too wide, in place of wrapping or cutting it.</summary>
    public bool ShrinkToFit { get => shrinkToFit; set => Set(ref shrinkToFit, value); }

    /// <summary>The distance of lines as a factor of the font's own.</summary>
    public float LineSpacing { get => lineSpacing; set => Set(ref lineSpacing, value); }

    public TextAlign Align { get => align; set => Set(ref align, value); }

    public Color OutlineColor { get => outlineColor; set => Set(ref outlineColor, value); }

    /// <summary>In virtual pixels; 0 for none.</summary>
    public float OutlineWidth { get => outlineWidth; set => Set(ref outlineWidth, value); }

    /// <summary>A soft shadow; none while its colour is clear.</summary>
    public Color ShadowColor { get => shadowColor; set => Set(ref shadowColor, value); }

    /// <summary>In virtual pixels.</summary>
    public Vector2 ShadowOffset { get => shadowOffset; set => Set(ref shadowOffset, value); }

    /// <summary>The text as it stands on the screen, without marks and with the line breaks that wrapping made.</summary>
    public string LaidOutText => text;

    public override Vector2 RelativeSize => Vector2.One;

    /// <summary>The address of the link at a point of the world.</summary>
    public string? LinkAt(Vector3 world) => null;

    protected internal override void Draw(Painter painter) { }

    private void Raise(string address) => LinkClicked?.Invoke(address);
}
