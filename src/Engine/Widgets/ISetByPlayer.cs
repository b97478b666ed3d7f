namespace Engine.Widgets;

/// <summary>What the player has set on a screen: the place in a list, the page, an amount, a text.</summary>
public interface ISetByPlayer
{
    /// <summary>True while the open screen is filled anew. Whatever would send this back to its start changes nothing then.</summary>
    bool IsHeld { set; }
}
