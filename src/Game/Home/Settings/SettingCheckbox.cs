namespace Game.Home.Settings;

/// <summary>A switch with two sides, "on" and "off", of which the chosen one is lit.</summary>
public sealed class SettingCheckbox : Component
{
    private static readonly Color chosenColor = Color.Parse("#3A2208");
    private static readonly Color otherColor = Color.Parse("#B9ABD3");

    public CheckBox checkboxOn = null!;
    public CheckBox checkboxOff = null!;

    /// <summary>The player has switched.</summary>
    [SetByCode, NotCopied] public Action<bool>? OnEvent;

    /// <summary>Setting it only shows a state.</summary>
    [SetByCode, NotCopied]
    public bool check
    {
        get => checkboxOn.IsChecked;
        set
        {
            checkboxOn.SetSilently(value);
            checkboxOff.SetSilently(!value);
            Colour();
        }
    }

    protected override void Created()
    {
        checkboxOn.Changed += state =>
        {
            checkboxOff.IsChecked = !state;
            Colour();
            OnEvent?.Invoke(state);
        };
        check = checkboxOn.IsChecked;
    }

    private void Colour()
    {
        foreach (CheckBox side in new[] { checkboxOn, checkboxOff })
        {
            if (side.GetInChildren<Label>(hiddenToo: true) is { } label)
                label.Color = side.IsChecked ? chosenColor : otherColor;
        }
    }
}
