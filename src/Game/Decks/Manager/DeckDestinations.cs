namespace Game.Decks.Manager;

[Destinations]
internal static class DeckDestinations
{
    /// <summary>The party screen opens with the player's cards and party.</summary>
    [GoTo(ApplicationFacade.MODULE_DECK_MANAGER)]
    private static void Enter() => CommonProxyProvider.DeckProxy?.GetDeck();
}
