namespace Game.Upgrades.Workshops;

/// <summary>Each workshop opens with the answer that brings its cards.</summary>
[Destinations]
internal static class WorkshopDestinations
{
    private static DeckProxy? Deck => CommonProxyProvider.DeckProxy;

    [GoTo(ApplicationFacade.MODULE_EVOLVE_HOME)]
    private static void Hall() => (ApplicationFacade.Instance.RetrieveMediator(EvolveHomeMediator.NAME) as ModuleMediator)?.Push();

    [GoTo(ApplicationFacade.MODULE_CARD_ENHANCE)]
    private static void Enhance() => ProxyManager.GetProxy<MergeProxy>()?.GetEnhanceCards();

    [GoTo(ApplicationFacade.MODULE_MERGE)]
    private static void Merge() => Enhance();

    [GoTo(ApplicationFacade.MODULE_EVOLVE_EVOLVE)]
    private static void Evolve() => Deck?.GetDeck(ApplicationFacade.EVOLVE_EVOLVE_GET_DECK_OK);

    [GoTo(ApplicationFacade.MODULE_EVOLVE_SELL_CARD)]
    private static void Sell() => Deck?.GetDeck(ApplicationFacade.EVOLVE_SELL_GET_DECK_OK);

    [GoTo(ApplicationFacade.MODULE_EVOLVE_SELL)]
    private static void SellByOlderName() => Sell();

    [GoTo(ApplicationFacade.MODULE_CARD_FOIL)]
    private static void Foil() => Deck?.GetDeck(ApplicationFacade.EVOLVE_FOIL_GET_DECK_OK, "foil", "true");

    [GoTo(ApplicationFacade.MODULE_CARD_EMBED)]
    private static void Embed() => Deck?.GetDeck(ApplicationFacade.EVOLVE_EMBED_GET_DECK_OK);

    [GoTo(ApplicationFacade.MODULE_CARD_DECOMPOSE)]
    private static void Decompose() => ProxyManager.GetProxy<EvolveProxy>()?.RequestDecomposeCards();
}
