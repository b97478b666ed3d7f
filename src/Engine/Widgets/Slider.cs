using System.Numerics;

namespace Engine.Widgets;

/// <summary>A value from 0 to 1 that the player can drag; without a touch box a progress bar.</summary>
public sealed class Slider : Component
{
    /// <summary>Stretched as far as the value goes, or filled when it is a filled sprite. Its size in the view file shows the value 1.</summary>
    public Widget? Foreground;

    /// <summary>Stands at the value's end.</summary>
    public ViewObject? Thumb;

    /// <summary>To the right, or upwards.</summary>
    public Axis Direction;

    /// <summary>How many values there are, both ends included; 0 for any.</summary>
    public int Steps;

    /// <summary>Whose method of the name <see cref="Method"/> hears of changes, with the new value.</summary>
    public Component? Receiver;

    [Calls(nameof(Receiver))] public string Method = "OnSliderChange";

    /// <summary>One handler of changes; setting it replaces the one before.</summary>
    public Action<float>? OnValueChange;

    [Copied] private float value;
    [Copied] private Box2 full = Box2.Empty;

    /// <summary>Raised when the value really changed, by the player or by code.</summary>
    public event Action<float>? Changed;

    /// <summary>Kept within 0 and 1.</summary>
    public float Value
    {
        get => value;
        set
        {
            float wanted = Fit(value);
            if (this.value == wanted)
                return;
            this.value = wanted;
            if (!wasCreated)
                return;
            ForceUpdate();
            OnValueChange?.Invoke(wanted);
            Changed?.Invoke(wanted);
            Receiver.OrNone()?.Object.Send(Method, wanted);
        }
    }

    /// <summary>The foreground's box in its parent when the value is 1.</summary>
    [NotCopied]
    public Box2 FullBox
    {
        get
        {
            if (full.IsEmpty && Foreground.IsAlive())
                full = Foreground.BoxInParent();
            return full;
        }
        set
        {
            full = value;
            ForceUpdate();
        }
    }

    /// <summary>Shows the value again, as after the foreground was changed.</summary>
    public void ForceUpdate()
    {
        var box = FullBox;
        if (Foreground is Sprite { Kind: SpriteKind.Filled } filled)
            filled.FillAmount = value;
        else if (Foreground.IsAlive())
            Foreground.Fill(Direction == Axis.Horizontal ? box.Part(Axis.Horizontal, 0, value) : box.Part(Axis.Vertical, 1 - value, 1));
        if (!Thumb.IsAlive() || box.IsEmpty)
            return;
        var place = Thumb.LocalPosition;
        Thumb.LocalPosition = Direction == Axis.Horizontal
            ? place with { X = box.Left + box.Width * value }
            : place with { Y = box.Bottom + box.Height * value };
    }

    protected internal override void Created() => ForceUpdate();

    private void OnPress(bool pressed)
    {
        if (pressed)
            FollowPointer();
    }

    private void OnDrag(Vector2 step) => FollowPointer();

    private void FollowPointer()
    {
        if (!Foreground.IsAlive())
            return;
        float share = FullBox.ShareAt(Direction, Pointer.OnPlaneOf(Foreground.Object.Parent ?? Foreground.Object));
        Value = Direction == Axis.Horizontal ? share : 1 - share;
    }

    private float Fit(float wanted)
    {
        if (float.IsNaN(wanted))
            return 0;
        wanted = Math.Clamp(wanted, 0, 1);
        return Steps > 1 ? MathF.Round(wanted * (Steps - 1)) / (Steps - 1) : wanted;
    }
}
