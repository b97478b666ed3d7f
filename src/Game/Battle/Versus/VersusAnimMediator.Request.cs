namespace Game.Battle.Versus;

// What modes know of the screen. It outlives a restart of the game.
public partial class VersusAnimMediator
{
    /// <summary>The party in the middle of the carousel; each battle request sends it.</summary>
    public static int currentDeckId = VersusSideVO.CurrentParty;

    /// <summary>What that party costs. The current one may have changed since the screen was open.</summary>
    public static int ChosenPartyCost => currentDeckId == VersusSideVO.CurrentParty ? PlayerInfoProxy.GetPlayerInfo()!.totalCost : PartyCost;

    /// <summary>The last request for versus information. The screen runs it again when the player returns to it.</summary>
    public static Action<object?[]>? RequestAction { get; private set; }

    public static object?[] args { get; private set; } = [];

    /// <summary>To call before each request whose reply opens this screen.</summary>
    public static void StoreRequest(Action<object?[]> request, params object?[] arguments)
    {
        RequestAction = request;
        args = arguments;
    }
}
