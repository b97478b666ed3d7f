using System.Collections;

namespace Game.Ui.Numbers;

/// <summary>
/// Lets the player choose a number with a minus and a plus button. A held button repeats, the faster the longer it is
/// held.
/// </summary>
public sealed class NumberAdjustmentController : Component, ISetByPlayer
{
    public const int MAX = 9999999;
    public const int MIN = 0;

    private const float RepeatSeconds = 0.1f;

    public int max = MAX;
    public int min = MIN;

    /// <summary>Increases go at least here; decreases that fall below it go to <see cref="min"/>.</summary>
    public int MinClamp;

    /// <summary>How much a click changes.</summary>
    public int Step = 1;

    public Label? lab_Content;
    public PictureButton? PlusButton;
    public PictureButton? MinusButton;

    /// <summary>How many beats a button is held before it repeats.</summary>
    public int speedThreshold = 3;

    /// <summary>Numbers above it are written in <see cref="colorChange"/>; -1 for none.</summary>
    public int colorLimit = -1;

    public Color colorChange = Color.Parse("#FF0000");

    /// <summary>May refuse an increase to this number.</summary>
    public Func<int, bool>? OnValueChangedCheck;

    /// <summary>An increase was refused; gets the number that stays.</summary>
    public Action<int>? ValueIsNotLegalCallBack;

    /// <summary>After <see cref="SetCurrent"/> only.</summary>
    public Action<int>? OnValueSet;

    private int addSpeed;

    /// <summary>The button that is held has changed the number, so the click at the end of the hold doesn't.</summary>
    private bool hasRepeated;

    /// <summary>What the player had chosen before the screen was filled anew, and for which thing.</summary>
    private (object? Thing, int Value) held;

    /// <summary>After every change.</summary>
    public event Action<int>? OnValueChanged;

    public int Max
    {
        get => max;
        set
        {
            max = Math.Max(min, value);
            UpdateButtons();
        }
    }

    /// <summary>Never below 1 when code sets it.</summary>
    public int Min
    {
        get => min;
        set
        {
            min = Math.Max(1, value);
            UpdateButtons();
        }
    }

    public int CurrentValue { get; private set; }

    /// <summary>
    /// The id of what the number is for, where that can change. Set it before the number: while the open screen is filled anew, what the player
    /// has chosen stays for the same thing only.
    /// </summary>
    [SetByCode, NotCopied] public object? Thing { get; set; }

    [SetByCode, NotCopied]
    public bool IsHeld
    {
        get;
        set
        {
            field = value;
            held = (Thing, CurrentValue);
        }
    }

    /// <summary>Shows a number, also one outside the limits.</summary>
    public void SetCurrent(int value)
    {
        CurrentValue = IsHeld && Equals(Thing, held.Thing) ? Math.Clamp(held.Value, min, Math.Max(min, max)) : value;
        UpdateLabel();
        UpdateButtons();
        OnValueChanged?.Invoke(CurrentValue);
        OnValueSet?.Invoke(CurrentValue);
    }

    public void ResetValue() => SetCurrent(min);

    public void SetMinusEnable(bool enable) => SetEnabled(MinusButton, enable);

    public void SetPlusEnable(bool enable) => SetEnabled(PlusButton, enable);

    /// <summary>One change, which ends all repeating.</summary>
    public void OnceClick(int step)
    {
        StopRoutines();
        addSpeed = 1;
        ChangeCount(step);
    }

    public void ChangeCount(int step)
    {
        // Near the largest number a sum would turn negative.
        int wanted = (int)Math.Clamp((long)CurrentValue + step, int.MinValue, int.MaxValue);
        if (wanted < MinClamp)
            wanted = step > 0 ? MinClamp : min;
        if (step > 0 && OnValueChangedCheck?.Invoke(wanted) == false)
        {
            wanted = CurrentValue;
            ValueIsNotLegalCallBack?.Invoke(CurrentValue);
        }

        CurrentValue = Math.Max(min, Math.Min(wanted, max));
        UpdateButtons();
        UpdateLabel();
        OnValueChanged?.Invoke(CurrentValue);
    }

    protected override void Enabled()
    {
        UpdateLabel();
        UpdateButtons();
    }

    protected override void FirstShown()
    {
        Wire(PlusButton, 1);
        Wire(MinusButton, -1);
        Step = Math.Max(1, Math.Min(Step, max));
    }

    private void Wire(PictureButton? button, int direction)
    {
        if (!button.IsAlive())
            return;
        TouchEvents.Of(button).Click = _ =>
        {
            if (!hasRepeated)
                OnceClick(direction * Step);
        };
        if (button.Get<UILongPresser>() is not { } presser)
            return;
        presser.updateHandler += (_, _) => Hold(button, direction);
        presser.OnReleaseHandler += (_, _) =>
        {
            StopRoutines();
            // Otherwise the next tap, on the other button perhaps, would begin as fast as this hold ended.
            addSpeed = Math.Min(addSpeed, 1);
        };
    }

    private void Hold(PictureButton button, int direction)
    {
        if (!button.isEnabled)
            return;
        addSpeed++;
        hasRepeated = addSpeed > speedThreshold;
        if (hasRepeated)
            StartRoutine(Repeat(direction, addSpeed));
    }

    // Each beat adds a longer run beside those that go on: that is what makes it faster.
    private IEnumerator Repeat(int direction, int times)
    {
        for (int i = 0; i < times; i++)
        {
            ChangeCount(direction * Step);
            yield return Wait.Seconds(RepeatSeconds);
        }
    }

    private void UpdateButtons()
    {
        SetMinusEnable(min < CurrentValue);
        SetPlusEnable(CurrentValue < max);
    }

    private void UpdateLabel()
    {
        if (!lab_Content.IsAlive())
            return;
        Utils.SetLabel(lab_Content, CurrentValue);
        lab_Content.Color = colorLimit >= 0 && CurrentValue > colorLimit ? colorChange : Color.White;
    }

    private static void SetEnabled(PictureButton? button, bool enabled)
    {
        if (button.IsAlive())
            button.isEnabled = enabled;
    }
}
