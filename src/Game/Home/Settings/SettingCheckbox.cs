namespace Game.Home.Settings;

/// <summary>A switch with two sides, "on" and "off". The chosen one is gold and can't be chosen again, so its words are grey.</summary>
public sealed class SettingCheckbox : Component
{
    private static readonly Color cWhite = new(0.996f, 0.945f, 0.831f);
    private static readonly Color cGray = new(0.686f, 0.686f, 0.686f);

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
        foreach (var side in new[] { checkboxOn, checkboxOff })
        {
            if (side.GetInChildren<Label>(hiddenToo: true) is { } label)
                label.Color = side.IsChecked ? cGray : cWhite;
        }
    }
}
