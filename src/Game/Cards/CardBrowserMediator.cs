namespace Game.Cards;

public partial class CardBrowserMediator
{
    /// <summary>Whether cards can be locked; lists then show which ones are.</summary>
    public static bool canToogleLockCard = true;
}
