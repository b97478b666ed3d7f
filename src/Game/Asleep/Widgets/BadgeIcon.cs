namespace Game.Asleep.Widgets;

/// <summary>A short text on a ground that is as wide as it needs.</summary>
public sealed class BadgeIcon : Component
{
    private const float Margin = 10;

    public Sprite bg = null!;
    public Label label = null!;

    [NotCopied]
    public string text
    {
        get => label.Text;
        set
        {
            label.Text = value;
            bg.LocalScale = bg.LocalScale with { X = label.PixelSize.X + Margin };
        }
    }
}
