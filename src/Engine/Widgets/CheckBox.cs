using System.Collections;

namespace Engine.Widgets;

/// <summary>
/// A box that is on or off. It tells of every real change, whether the player or code made it. Boxes with the same
/// <see cref="Group"/> exclude each other.
/// </summary>
public class CheckBox : Component
{
    private const float FadeSeconds = 0.12f;

    /// <summary>Seen while the box is checked.</summary>
    public Widget? CheckMark;

    /// <summary>The object under which all boxes of a radio group stand.</summary>
    public ViewObject? Group;

    /// <summary>Whether a click unchecks the checked box of a group.</summary>
    public bool GroupAllowsNone;

    /// <summary>Whose method of the name <see cref="Method"/> hears of changes, with the new state; by default the box's own object.</summary>
    public Component? Receiver;

    [Calls(nameof(Receiver))] public string Method = "OnActivate";

    /// <summary>One handler of changes; setting it replaces the one before.</summary>
    public Action<bool>? OnStateChange;

    [Copied] private bool isChecked;
    private Routine? fading;

    /// <summary>Raised when the state really changed, by a click or by code.</summary>
    public event Action<bool>? Changed;

    public bool IsChecked
    {
        get => isChecked;
        set
        {
            if (isChecked == value)
                return;
            isChecked = value;
            if (!wasCreated)
                return;
            ShowMark(IsRunning);
            if (value)
                UncheckOthers();
            Tell(value);
        }
    }

    /// <summary>Shows a state at once, without fading, and takes it with all that follows from it.</summary>
    [NotCopied]
    public bool SetCheckSprite
    {
        set
        {
            IsChecked = value;
            ShowMark(false);
        }
    }

    /// <summary>Takes a state without telling anybody, the group included.</summary>
    public void SetSilently(bool state)
    {
        isChecked = state;
        ShowMark(false);
    }

    protected internal override void Created() => ShowMark(false);

    protected internal override void Disabled() => ShowMark(false);

    protected virtual void OnClick()
    {
        if (!isChecked || !Group.IsAlive() || GroupAllowsNone)
            IsChecked = !isChecked;
    }

    private void Tell(bool state)
    {
        OnStateChange?.Invoke(state);
        Changed?.Invoke(state);
        (Receiver.OrNone()?.Object ?? Object).Send(Method, state);
    }

    private void UncheckOthers()
    {
        if (!Group.IsAlive())
            return;
        foreach (var other in Group.GetAll<CheckBox>(hiddenToo: true))
        {
            if (other != this && other.Group == Group)
                other.IsChecked = false;
        }
    }

    private void ShowMark(bool fades)
    {
        fading?.Stop();
        fading = null;
        if (!CheckMark.IsAlive())
            return;
        if (fades)
            fading = StartRoutine(Fade(CheckMark, isChecked ? 1 : 0));
        else
            CheckMark.Alpha = isChecked ? 1 : 0;
    }

    private static IEnumerator Fade(Widget mark, float end)
    {
        float start = mark.Alpha;
        for (float time = Clock.FrameTime; time < FadeSeconds; time += Clock.FrameTime)
        {
            mark.Alpha = start + (end - start) * time / FadeSeconds;
            yield return null;
        }

        mark.Alpha = end;
    }
}
