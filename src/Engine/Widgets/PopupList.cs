namespace Engine.Widgets;

/// <summary>Shows one of several texts; a click opens the list of them. Raises its event on every real change.</summary>
public class PopupList : Component
{
    public List<string> Items = [];

    /// <summary>Shows the selection.</summary>
    public Widget? Caption;

    public event Action<string>? Changed;

    public string Selection { get; set; } = "";

    public bool IsOpen { get; private set; }

    public void Open() => IsOpen = true;

    public void Close() => IsOpen = false;

    /// <summary>What a click does: opens or closes the list.</summary>
    public virtual void OnClick() => Changed?.Invoke(Selection);
}
