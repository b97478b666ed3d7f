namespace Game.Cards.Grids;

/// <summary>What a screen wants done after an event of a tile; by default nothing.</summary>
/// <param name="arguments">The value that goes with it, such as the card to add.</param>
public readonly record struct PageEventHandlerResult(PageEventHandlerResultId errorId, SimpleEventArgs? arguments = null);
