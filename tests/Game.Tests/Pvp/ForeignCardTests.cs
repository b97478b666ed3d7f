using LocalServer.Players;
using LocalServer.Pvp.Teams;
using Tour;

namespace Game.Tests.Pvp;

/// <summary>The cards of team mates and those that the random arena lends have the ids of other cards in the player's collection.</summary>
public sealed class ForeignCardTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void OfATeamsCardsOnlyTheOwnCanBeLocked(bool isOwn) => OpenProfile("league.teams.party", canLock: isOwn, visit =>
        visit.Tap<DeckColumnItemView>(slot => slot.data != null && slot.index == 0 == isOwn));

    [Fact]
    public void ABorrowedCardCantBeLocked() => OpenProfile("league.random.field", canLock: false, visit =>
    {
        ProxyManager.GetProxy<RandomArenaProxy>()!.GetCards();
        visit.See<NewDeckEditPanelView>().Wait(2).Tap<StorageItem_Card>(slot => slot.data != null);
    });

    private static void OpenProfile(string place, bool canLock, Action<Visit> tapCard)
    {
        var stop = Stop.Find(place)!;
        using var visit = Visit.Begin(new TourOptions(), stop);
        visit.Given(SetFirstSquad);
        stop.Way(visit);
        tapCard(visit);
        visit.See<CardBrowser>().Wait(2);
        Assert.Equal(canLock, World.Root.GetAll<ToolBarTemplate>().Single(tool => tool.data?.tag == "card_lock").button.isEnabled);
    }

    private static void SetFirstSquad(LocalServer.Players.Player player)
    {
        if (TeamLeague.Of(player.Turn).TeamOf(player.Uid)?.Find(player.Uid) is { } member)
            (member.Squad, member.Cards) = (0, [player.Section<CardCollection>().Cards[0].Copy(), null, null, null]);
    }
}
