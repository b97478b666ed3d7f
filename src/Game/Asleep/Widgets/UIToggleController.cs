namespace Game.Asleep.Widgets;

/// <summary>Numbers the toggle buttons below it and tells which one was switched on.</summary>
public sealed class UIToggleController : Component
{
    /// <summary>In their order; by default all that stand below.</summary>
    public ToggleButton[] toggles = [];

    /// <summary>A button was switched on: its place plus <see cref="StartIndex"/>.</summary>
    public Action<int>? OnToggleSelected;

    public int StartIndex { get; set; }

    /// <summary>Shows only the first buttons.</summary>
    public void ShowChildToggle(int count)
    {
        for (int i = 0; i < toggles.Length; i++)
            toggles[i].SetActive(i < count);
    }

    /// <summary>Goes back to the first button, whatever the argument says.</summary>
    public void ChooseToggle(int idx)
    {
        if (toggles.Length > 0)
            toggles[0].IsChecked = true;
    }

    protected override void Created()
    {
        if (toggles.Length == 0)
            toggles = [.. Object.GetAll<ToggleButton>(hiddenToo: true)];
        for (int i = 0; i < toggles.Length; i++)
        {
            int place = i;
            toggles[i].OnStateChange = isOn =>
            {
                if (isOn)
                    OnToggleSelected?.Invoke(place + StartIndex);
            };
        }
    }
}
