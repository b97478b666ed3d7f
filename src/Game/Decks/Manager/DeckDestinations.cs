namespace Game.Decks.Manager;

[Destinations]
internal static class DeckDestinations
{
    /// <summary>
    /// The party screen opens with the player's cards and party. A feature that has borrowed it for another party may not have heard how the
    /// player left.
    /// </summary>
    [GoTo(ApplicationFacade.MODULE_DECK_MANAGER)]
    private static void Enter()
    {
        CommonProxyProvider.DeckProxy?.SaveDeckEvent = null;
        CommonProxyProvider.DeckProxy?.GetDeck();
    }
}
