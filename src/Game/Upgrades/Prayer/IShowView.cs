namespace Game.Upgrades.Prayer;

/// <summary>A window of the prayer screen.</summary>
public interface IShowView
{
    /// <summary>Told each time the window is shown or hidden.</summary>
    Action<bool>? OnShow { get; set; }

    void ShowView(bool show);
}
