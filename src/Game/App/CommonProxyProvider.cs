namespace Game.App;

/// <summary>The models that many screens ask; none while the game has no such model.</summary>
public static class CommonProxyProvider
{
    public static DeckProxy? DeckProxy => ProxyManager.GetProxy<DeckProxy>();

    public static ItemProxy? ItemProxy => ProxyManager.GetProxy<ItemProxy>();
}
