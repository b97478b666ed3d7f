namespace Engine.Widgets;

/// <summary>A button that shows another sprite while the pointer is over it, while pressed and while disabled.</summary>
public class PictureButton : Component
{
    /// <summary>The sprite that changes; by default the first one at or below the button.</summary>
    public Sprite? target;

    /// <summary>Names of sprites; for a missing one the normal sprite serves, disabled without its colours.</summary>
    public string NormalSprite = "";
    public string HoverSprite = "";
    public string PressedSprite = "";
    public string DisabledSprite = "";

    /// <summary>A text that pales while the button is disabled.</summary>
    public Label? Caption;

    public Color DisabledCaptionColor = new(0.55f, 0.52f, 0.62f);

    /// <summary>Whether the disabled button still takes taps, as it then tells why it does nothing.</summary>
    public bool TellsWhy;

    /// <summary>Whether the sprite takes its natural size whenever it changes.</summary>
    public bool makePixelPerfect;

    [Copied] private bool isOff;
    [Copied] private Color captionColor;
    [Copied] private bool isCaptionPale;

    /// <summary>Raised when <see cref="isEnabled"/> really changed.</summary>
    public event Action<bool>? OnEnableChanged;

    /// <summary>Disabled, the button looks so and can't be touched, unless it <see cref="TellsWhy"/>.</summary>
    public bool isEnabled
    {
        get => !isOff;
        set
        {
            if (isOff != value)
                return;
            isOff = !value;
            if (!wasCreated)
                return;
            ShowEnabled();
            OnEnableChanged?.Invoke(value);
        }
    }

    [NotCopied] public bool isPressed { get; set; }

    public bool IsHovered { get; private set; }

    /// <summary>Shows what fits the state; to call after sprite names were changed.</summary>
    public virtual void UpdateImage()
    {
        if (!target.IsAlive())
            return;
        string name = isOff ? DisabledSprite : isPressed ? PressedSprite : IsHovered ? HoverSprite : NormalSprite;
        if (DisabledSprite.Length == 0)
            target.IsGray = isOff;
        if (name.Length == 0)
            name = NormalSprite;
        if (name.Length == 0)
            return;
        target.SpriteName = name;
        if (makePixelPerfect)
            target.MakePixelPerfect();
    }

    protected internal override void Created()
    {
        target ??= GetInChildren<Sprite>(hiddenToo: true);
        if (NormalSprite.Length == 0 && target != null)
            NormalSprite = target.SpriteName;
        if (isOff)
            ShowEnabled();
        else
            UpdateImage();
    }

    protected internal override void Disabled()
    {
        isPressed = IsHovered = false;
        UpdateImage();
    }

    protected virtual void OnPress(bool pressed)
    {
        isPressed = pressed;
        UpdateImage();
    }

    protected virtual void OnHover(bool over)
    {
        IsHovered = over;
        // Let go outside, it isn't clicked; so it looks released there.
        if (Pointer.Pressed == Object)
            isPressed = over;
        UpdateImage();
    }

    private void ShowEnabled()
    {
        if (Get<TouchBox>() is { } box)
            box.On = !isOff || TellsWhy;
        if (Caption.IsAlive() && isCaptionPale != isOff)
        {
            if (isOff)
                captionColor = Caption.Color;
            Caption.Color = isOff ? DisabledCaptionColor : captionColor;
            isCaptionPale = isOff;
        }

        UpdateImage();
    }
}
