namespace Game.Events.Boat;

[Destinations]
internal static class BoatDestinations
{
    [OpenWith(MapEntries.MagicBoat)]
    private static void Board(string? _) => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_MAGICBOAT);
}
