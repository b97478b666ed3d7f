namespace Game.App.Modules;

/// <summary>
/// A component that shows some of what the player has: gold, mana, items, the room for cards. While its module is on screen it hears of
/// every change, and after its return of what was bought, won or used over it.
/// </summary>
public interface IShowsMeans
{
    /// <summary>Reads them again from the models. Nothing else on the screen may change with it.</summary>
    void ShowMeans();
}
