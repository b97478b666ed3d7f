namespace Game.Asleep.Widgets;

/// <summary>Shortens what an input's label shows while nobody types there: "A long na...".</summary>
public sealed class AutoShrinkLabel : Component
{
    private const string Dots = "...";

    public TextField target = null!;

    /// <summary>In virtual pixels.</summary>
    public float width = 280;

    private string shortened = "";
    private string original = "";

    protected override void Frame()
    {
        if (target.IsSelected || Get<Label>() is not { } label)
            return;
        if (original != target.Text)
        {
            original = target.Text;
            shortened = Shorten(original, Fonts.Get(label.Font), label.LocalScale.X);
        }

        label.Text = shortened;
    }

    private string Shorten(string text, Font font, float size)
    {
        if (font.WidthOf(text) * size <= width)
            return text;
        int length = text.Length;
        while (length > 0 && font.WidthOf(text[..length] + Dots) * size > width)
            length--;
        return text[..length] + Dots;
    }
}
