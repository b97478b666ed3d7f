namespace Game.Decks.TopBars;

/// <summary>The bar at the head of a deck screen.</summary>
public abstract class DeckTopBaseInfo : Component
{
    protected static readonly Color tooCostly = Color.Parse("#FF5A4A");

    /// <summary>The player's mana, which points and VIP time raise.</summary>
    protected static int Limit => CommonProxyProvider.DeckProxy?.playerInfo?.maxBP ?? 1;

    /// <summary>Shows how things are now.</summary>
    public abstract void SetContent();

    public virtual bool IsCostExceed() => false;

    public virtual void HandleBackHome() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MENU_OPTION_GO_HOME);
}
