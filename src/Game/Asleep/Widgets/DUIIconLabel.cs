namespace Game.Asleep.Widgets;

/// <summary>A text with an icon.</summary>
public sealed class DUIIconLabel : Component
{
    public Label lblText = null!;
    public Sprite spIcon = null!;

    [NotCopied]
    public string Text
    {
        get => lblText.Text;
        set
        {
            lblText.Text = value;
            RePosition();
        }
    }

    [NotCopied]
    public string IconName
    {
        get => spIcon.SpriteName;
        set
        {
            spIcon.SpriteName = value;
            RePosition();
        }
    }

    protected override void FirstShown() => RePosition();

    private void RePosition() => spIcon.LocalPosition = Vector3.Zero;
}
