namespace Game.Cards.Catalog;

[Destinations]
internal static class CatalogDestinations
{
    /// <summary>The catalog opens with its data.</summary>
    [GoTo(ApplicationFacade.MODULE_CATALOG)]
    private static void Enter() => ProxyManager.GetProxy<MergeProxy>()?.GetCatalog();
}
