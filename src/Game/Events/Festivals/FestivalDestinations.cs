namespace Game.Events.Festivals;

[Destinations]
internal static class FestivalDestinations
{
    private const int Halloween = 1;
    private const int Christmas = 2;

    [GoTo(ApplicationFacade.OPEN_FESTIVAL_GAME)]
    private static void Open()
    {
        switch (FestivalProxy.Festival?.type)
        {
            case Halloween:
                FestivalProxy.Instance?.RequestHalloween();
                break;
            case Christmas:
                FestivalProxy.Instance?.RequestChristmas();
                break;
        }
    }
}
