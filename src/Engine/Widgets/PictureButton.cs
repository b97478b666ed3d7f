namespace Engine.Widgets;

/// <summary>A button that shows another picture while hovered, pressed or disabled.</summary>
public class PictureButton : Component
{
    /// <summary>The sprite that changes; by default the first one at or below the button.</summary>
    public Widget? target;

    public string NormalSprite = "";
    public string HoverSprite = "";
    public string PressedSprite = "";
    public string DisabledSprite = "";

    /// <summary>Its colour follows the button's state.</summary>
    public Widget? Caption;

    public Color CaptionColor = Color.White;
    public Color DisabledCaptionColor = new(0.72f, 0.69f, 0.78f);

    /// <summary>Whether the sprite takes its natural size whenever it changes.</summary>
    public bool makePixelPerfect;

    /// <summary>Raised when <see cref="isEnabled"/> really changed.</summary>
    public event Action<bool>? OnEnableChanged;

    /// <summary>Disabled, the button looks so and can't be touched.</summary>
    public bool isEnabled { get; set; } = true;

    [NotCopied] public bool isPressed { get; set; }

    public bool IsHovered { get; private set; }

    /// <summary>Shows what fits the state; to call after sprite names were changed.</summary>
    public virtual void UpdateImage() => OnEnableChanged?.Invoke(isEnabled);

    protected virtual void OnPress(bool pressed) { }

    protected virtual void OnHover(bool over) { }
}
