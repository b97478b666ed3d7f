namespace Game.MiniGames.Harvest;

[Destinations]
internal static class HarvestDestinations
{
    /// <param name="edition">"MiniGame_" and its id.</param>
    [OpenWith(ApplicationFacade.OPEN_MINIGAME)]
    private static void Open(string? edition)
    {
        if (Utils.NumberOf(edition?.Replace("MiniGame_", "")) is not { } id)
            return;
        MiniGameProxy.miniGameID = id;
        ProxyManager.GetProxy<MiniGameProxy>()?.GetMiniGame();
    }
}
