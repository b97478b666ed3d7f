namespace Engine.Widgets;

/// <summary>What the player has set on a screen: the place in a list, the page, an amount, a text.</summary>
public interface ISetByPlayer
{
    /// <summary>The screen is filled anew under its reader. Until that is done, whatever sends this back to its start changes nothing.</summary>
    bool IsHeld { set; }
}
