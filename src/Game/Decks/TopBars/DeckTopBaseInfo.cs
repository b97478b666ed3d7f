namespace Game.Decks.TopBars;

/// <summary>The bar at the head of a deck screen.</summary>
public abstract class DeckTopBaseInfo : Component
{
    /// <summary>Shows how things are now.</summary>
    public abstract void SetContent();

    public virtual bool IsCostExceed() => false;

    public virtual void HandleBackHome() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MENU_OPTION_GO_HOME);
}
