using Tour;

namespace Game.Tests.Pvp;

/// <summary>The cards of team mates and those that the random arena lends have the ids of other cards in the player's collection.</summary>
public class ForeignCardTests
{
    [Fact]
    public void ATeamMatesCardCantBeLocked() => OffersNoLock("league.teams.party", visit => visit.Tap<DeckColumnItemView>(slot => slot.data != null));

    [Fact]
    public void ABorrowedCardCantBeLocked() => OffersNoLock("league.random.field", visit =>
    {
        ProxyManager.GetProxy<RandomArenaProxy>()!.GetCards();
        visit.See<NewDeckEditPanelView>().Wait(2).Tap<StorageItem_Card>(slot => slot.data != null);
    });

    private static void OffersNoLock(string place, Action<Visit> openProfile)
    {
        Stop stop = Stop.Find(place)!;
        using var visit = Visit.Begin(new TourOptions(), stop);
        stop.Way(visit);
        openProfile(visit);
        visit.See<CardBrowser>().Wait(2);
        Assert.False(World.Root.GetAll<ToolBarTemplate>().Single(tool => tool.data?.tag == "card_lock").button.isEnabled);
    }
}
