using System.Globalization;

namespace Game.Cards;

/// <summary>Asks the server about single cards.</summary>
[StartupModel(25)]
public class CardProxy() : Proxy(NAME)
{
    public const string NAME = "CardProxy";

    private const string Path = "gateway.php";

    /// <summary>Asks for a card by its id in the static data.</summary>
    public void GetCardDetail(int cardId) => DServerConnection.instance.Post<CardDetailVO>(
        Path, Request("CardService.getCardDetail", "id", cardId),
        reply => SendNotification(ApplicationFacade.GET_CARD_DETAIL_OK, reply));

    /// <summary>Locks one of the player's cards, unlocks it, or keeps it from being unlocked.</summary>
    public void ToggleCardLock(int gid) => DServerConnection.instance.Post<CardLockVO>(
        Path, Request("CardService.toogleCardLockState", "gid", gid),
        reply => SendNotification(ApplicationFacade.TOOGLE_CARD_LOCK_OK, reply));

    private static Dictionary<string, string?> Request(string action, string key, int id) =>
        new() { ["action"] = action, [key] = id.ToString(CultureInfo.InvariantCulture) };
}
