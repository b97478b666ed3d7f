namespace Game.Battle.Versus;

// What modes know of the screen. It outlives a restart of the game.
public partial class VersusAnimMediator
{
    /// <summary>The party in the middle of the carousel; each battle request sends it.</summary>
    public static int currentDeckId = VersusSideVO.CurrentParty;

    /// <summary>The next reply is for a player who has been on another screen, and keeps the party that was chosen before.</summary>
    private static bool isReturn;

    /// <summary>What that party costs. For a saved one <see cref="VersusProxy.PriceChosenParty"/> has to come first.</summary>
    public static int ChosenPartyCost => currentDeckId == VersusSideVO.CurrentParty ? PlayerInfoProxy.GetPlayerInfo()!.totalCost : PartyCost;

    /// <summary>The last request for versus information. The screen runs it again when the player returns to it.</summary>
    public static Action<object?[]>? RequestAction { get; private set; }

    public static object?[] args { get; private set; } = [];

    /// <summary>A party that can't fight any more gives way to the current one, as on the screen.</summary>
    public static void TakeParties(VersusVO now)
    {
        data_.newSelf = now.newSelf;
        if (now.newSelf?.Exists(static party => party.deckId == currentDeckId) != true)
            currentDeckId = VersusSideVO.CurrentParty;
    }

    /// <summary>To call before each request whose reply opens this screen.</summary>
    public static void StoreRequest(Action<object?[]> request, params object?[] arguments)
    {
        RequestAction = request;
        args = arguments;
        isReturn = false;
    }
}
