using System.Numerics;
using Game.Shop.Auctions;
using Game.Tests.Ui;

namespace Game.Tests.Shop;

public sealed class AuctionHistoryTests : UiTest
{
    [Fact]
    public void ADragOnACardTurnsThePageAndATapOpensTheCard()
    {
        var view = Host.Show("Views/Auction/History").Get<AuctionHistoryView>()!;
        view.SetContent(new AuctionHistoryVO { items = [.. Enumerable.Range(30, 12).Select(id => new AuctionHistoryItemVO { cardId = id })] });
        Host.Step(1);
        var card = view.Object.GetAll<AuctionHistoryItem>()[3].card;
        int opened = 0;
        card.clickHandler += (_, _) => opened++;

        Host.Drag(card, new Vector2(-60, 0));
        Host.Step(1);
        Assert.Equal((1, 0), (view.pages.CurrentPage, opened));

        view.pages.SetCurrentPage(0);
        Host.Step(1);
        Host.Tap(card);
        Assert.Equal(1, opened);
    }
}
