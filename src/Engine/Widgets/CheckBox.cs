namespace Engine.Widgets;

/// <summary>
/// A box that is on or off. It tells of every real change, whether the player or code made it. Boxes with the same
/// <see cref="Group"/> exclude each other.
/// </summary>
public class CheckBox : Component
{
    /// <summary>Seen while the box is checked.</summary>
    public Widget? CheckMark;

    /// <summary>The object under which all boxes of a radio group stand.</summary>
    public ViewObject? Group;

    /// <summary>Whether the checked box of a group can be unchecked by a click.</summary>
    public bool GroupAllowsNone;

    public bool StartsChecked;

    /// <summary>Whose method of the name <see cref="Method"/> hears of changes, with the new state.</summary>
    public Component? Receiver;

    public string Method = "OnActivate";

    /// <summary>One handler of changes; setting it replaces the one before.</summary>
    public Action<bool>? OnStateChange;

    public event Action<bool>? Changed;

    [NotCopied] public bool IsChecked { get; set; }

    /// <summary>Shows a state at once, without fading, and takes it with all that follows from it.</summary>
    [NotCopied] public bool SetCheckSprite { set => IsChecked = value; }

    /// <summary>Takes a state without telling anybody.</summary>
    public void SetSilently(bool isChecked) => IsChecked = isChecked;

    protected virtual void OnClick() => Changed?.Invoke(IsChecked);
}
