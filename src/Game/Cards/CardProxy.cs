namespace Game.Cards;

/// <summary>Asks the server about single cards.</summary>
[StartupModel(25)]
public sealed class CardProxy() : Proxy(NAME)
{
    public const string NAME = "CardProxy";

    /// <summary>Asks for a card by its id in the static data.</summary>
    public void GetCardDetail(int cardId) => Ask<CardDetailVO>(
        "CardService.getCardDetail",
        new() { ["id"] = Utils.IntToString(cardId) },
        reply => SendNotification(ApplicationFacade.GET_CARD_DETAIL_OK, reply));

    /// <summary>Locks one of the player's cards, unlocks it, or keeps it from being unlocked.</summary>
    public void ToggleCardLock(int gid) => Ask<CardLockVO>(
        "CardService.toogleCardLockState",
        new() { ["gid"] = Utils.IntToString(gid) },
        reply => SendNotification(ApplicationFacade.TOOGLE_CARD_LOCK_OK, reply));
}
