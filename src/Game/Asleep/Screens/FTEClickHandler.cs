namespace Game.Asleep.Screens;

/// <summary>Tells who listens that its object was clicked, and hands over the text that the view file gave it.</summary>
public sealed class FTEClickHandler : Component
{
    public string data = "";

    public event EventHandler? clickHandler;

    private void OnClick() => clickHandler?.Invoke(this, EventArgs.Empty);
}
