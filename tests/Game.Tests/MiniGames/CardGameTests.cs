using LocalServer.MiniGames.Bingo;
using LocalServer.MiniGames.GuessCards;
using LocalServer.MiniGames.Harvest;
using LocalServer.Players;

namespace Game.Tests.MiniGames;

public sealed class CardGameTests : ClientTest
{
    private const int Refused = LocalServer.Requests.ErrorCode.NotThere;

    private static int Tickets => CommonProxyProvider.ItemProxy!.GetItemCount(HarvestBasket.Ticket);

    [Fact]
    public void ARefusedPickFreesTheScreenAndADiscardedRewardBecomesATicket()
    {
        OpenHarvest();
        int tickets = Tickets;
        Server.Trouble.Fail("MiniGameService.playMiniGame", Refused, times: 1);
        Tap("Option1", "OK", "Option3");
        Game.WaitFor("Discard");
        Game.Step(1);
        Assert.Equal(tickets - 2, Tickets);

        Tap("Discard", "OK");
        Assert.Equal(tickets - 1, Tickets);
        Assert.Equal(Utils.IntToString(Tickets), Find<MiniGameView>().ticketCount.Text);
    }

    [Fact]
    public void TheBackKeyKeepsWhatWasDrawn()
    {
        OpenHarvest();
        Tap("Option2");
        Game.WaitFor("Discard");
        Game.Step(1);
        Game.Key(Key.Escape);
        Game.Step(1);
        Assert.Single(Sent("MiniGameService.keepReward"));
        Assert.Equal(ApplicationFacade.MODULE_MINIGAME, Model<ModuleStackProxy>()!.PeekModule());
    }

    [Fact]
    public void ARefusedBatchCanBeConfirmedAgainWithItsMarks()
    {
        OpenHarvest();
        int tickets = Tickets;
        Tap("Mode", "Open all");
        var field = Find<MiniGameTenDraw>();
        Game.Tap(field.arr_items[1]);
        Game.Tap(field.arr_items[9]);
        Server.Trouble.Fail("MiniGameService.batchrewards", Refused, times: 1);
        Tap("Bring it in", "OK", "OK", "Bring it in", "OK");

        Assert.Equal(["[0,2,3,4,5,6,7,8]", "[0,2,3,4,5,6,7,8]"], Sent("MiniGameService.batchrewards").Select(form => form["saveList"]));
        Assert.Equal((tickets + 2, false), (Tickets, field.inRewardsShow));
    }

    [Fact]
    public void AChoiceThatTheServerHasAlreadyLeadsBackToTheField()
    {
        OpenHarvest();
        Tap("Option2");
        Game.Step(1);
        ChangePlayer(player => player.Section<HarvestBasket>().Empty(player, _ => true));
        Tap("Keep", "OK");
        Assert.DoesNotContain("Keep", Game.Texts);
    }

    [Fact]
    public void ADrawThatWasLeftUndecidedIsKeptAtTheNextVisit()
    {
        OpenHarvest();
        int tickets = Tickets;
        ChangePlayer(player => player.Section<HarvestBasket>().Draws = ["1_12:5"]);
        Send(ApplicationFacade.OPEN_MINIGAME);
        Game.Step(1);
        Send(ApplicationFacade.OPEN_MINIGAME);
        Game.Step(1);
        Assert.Equal(tickets + 5, Tickets);
    }

    /// <summary>In the middle of an edition.</summary>
    [Theory]
    [InlineData("Keep", "OK")]
    [InlineData("Discard", "OK")]
    public void WhoChoosesOverMidnightGetsTheNewDaysTicketsAfterwards(params string[] choice)
    {
        Game.Time.PassTo(new DateTimeOffset(2030, 5, 2, 23, 59, 0, TimeSpan.Zero));
        OpenHarvest();
        Tap("Option2");
        Game.WaitFor("Discard");
        int tickets = Tickets;
        Game.Step(70);
        Assert.Equal(tickets, Tickets);

        Tap(choice);
        Game.WaitFor(() => Tickets >= tickets + 2);
        Game.Step(1);
        Assert.Equal(Utils.IntToString(Tickets), Find<MiniGameView>().ticketCount.Text);
    }

    /// <summary>Its notice opens it with a text.</summary>
    [Fact]
    public void TheGuessingGameIsEnteredOnceMoreByItsNotice()
    {
        Enter("guess", GuessCardsMediator.ENTER);
        Game.Step(6);
        Send(GuessCardsMediator.ENTER, "14");
        Game.Step(1);
        Assert.Equal(2, Sent("GuessCardsService.enter").Count());
    }

    [Theory]
    [InlineData(0.4f, 1)]
    [InlineData(0.8f, 2)]
    public void WhoTurnsTheNextCardHasReadWhatItCosts(float pause, int guesses)
    {
        Enter("guess", GuessCardsMediator.ENTER);
        Game.Step(6);
        using var window = new PlayersWindow(Game);
        Game.Step(1);
        var cards = Find<GuessCardsModule>().allItems;
        Game.Tap(cards[0]);
        Game.Step(pause);
        Game.Tap(cards[1]);
        Game.Step(1);
        Assert.Equal(guesses, Sent("GuessCardsService.claim").Count());
    }

    [Fact]
    public void GuessesTurnWhatLiesThereAndGetDearer()
    {
        Enter("guess", GuessCardsMediator.ENTER);
        Assert.False(Touch);
        Game.Step(6);
        long gems = Gems();
        foreach (var card in Find<GuessCardsModule>().allItems)
        {
            Game.Tap(card);
            Game.Step(1);
        }

        Assert.Equal(gems - (20 + 30 + 40 + 50 + 60), Gems());
        Assert.Contains(DataStr.getString("logingame.hint.noGames"), Game.Texts);
        ChangePlayer(player => Assert.Equal(
            player.Section<GuessTable>().Hidden.Select(goods => Goods.Parse(goods).Count),
            Find<GuessCardsModule>().allItems.Select(card => card.data!.count)));

        long Gems()
        {
            long count = 0;
            ChangePlayer(player => count = player.Section<Purse>().Count(player, (int)PlayerValue.Gems));
            return count;
        }
    }

    [Fact]
    public void WhoHasBegunToGuessAtMidnightFinishesBeforeTheNewCardsAreDealt()
    {
        Enter("guess", GuessCardsMediator.ENTER);
        Game.Step(6);
        var cards = Find<GuessCardsModule>().allItems;
        Guess(cards[0]);
        Game.Time.PassTo(Game.Time.UtcNow.AddDays(1) - Server.Now.TimeOfDay);
        Game.Step(5);
        Assert.Single(Sent("GuessCardsService.enter"));

        cards[1..].ForEach(Guess);
        Tap("OK");
        Game.Step(6);
        Assert.Equal(2, Sent("GuessCardsService.enter").Count);
        Assert.All(cards, card => Assert.Null(card.data));

        void Guess(GuessCardsItem card)
        {
            Game.Tap(card);
            Game.Step(1);
        }
    }

    [Fact]
    public void TheLastCardOfARowWinsItsPrizeAndOnlyAnAcceptedOneClosesItsCells()
    {
        Enter("bingo", CardsBingoMediator.ENTRANCE_MODULE);
        const int Wanted = 102;
        ChangePlayer(player =>
        {
            var board = player.Section<BingoBoard>();
            (board.Cells[0], board.Cells[7], board.Captured) = (Wanted, Wanted, [1, 2, 3, 4]);
            player.Section<CardCollection>().Cards.ForEach(card => card.Locked = true);
            player.Section<CardCollection>().Limit += 10;
            player.Give(Goods.Card(Wanted));
        });
        Send(CardsBingoMediator.ENTRANCE_MODULE);
        Game.Step(2);
        var shown = Model<CardsBingoProxy>()!.EntranceVO!;
        Game.Tap(Find<CardsBingoCellItem>());
        Game.Step(1);

        Server.Trouble.Fail("CardsBingoService.capture", Refused, times: 1);
        HandIn();
        Tap("OK");
        Assert.True(shown.map[7].IsEnable);
        Assert.Equal(2, Sent("CardsBingoService.getCaptureInfo").Count());
        HandIn();
        Assert.Equal((true, true, true, 3600), (shown.map[0].IsDone, shown.map[7].IsDisable, shown.HasReward, shown.hideCountDown));

        Send(CardsBingoMediator.CLAIM_REWARD);
        Game.Step(1);
        Assert.False(shown.HasReward);
        ChangePlayer(player => Assert.Contains(
            player.Section<CardCollection>().Cards, card => card.Id == player.Section<BingoBoard>().LinePrize && !card.Locked));

        void HandIn()
        {
            Game.Carry(Find<UICardPageItem>(), new(130, 400));
            Game.Step(1);
            Tap("OK");
        }
    }

    [Fact]
    public void AnUnclaimedPrizeComesByMailWhenTheBoardCloses()
    {
        Enter("bingo", CardsBingoMediator.ENTRANCE_MODULE);
        (int gid, long left) = (0, 0);
        ChangePlayer(player =>
        {
            var board = player.Section<BingoBoard>();
            var cards = player.Section<CardCollection>();
            (board.Captured, left) = ([1, 2, 3, 4], board.Until - 3600 - player.Now);
            cards.Limit += 10;
            player.Give(Goods.Card(board.Cells[0]));
            gid = cards.Gained[0].Gid;
        });
        Model<CardsBingoProxy>()!.SendCapture(0, gid, isLastOfItsKind: false);
        Game.Step(1);
        ChangePlayer(player => Assert.Single(player.Section<BingoBoard>().Due));

        Server.Skip(left + 3600);
        Send(ApplicationFacade.MENU_OPTION_GO_HOME);
        Game.Step(2);
        ChangePlayer(player => Assert.Empty(player.Section<BingoBoard>().Due));
    }

    [Theory]
    [InlineData(new[] { 0, 1, 2, 3, 5 }, 0, 0)]
    [InlineData(new[] { 2, 7, 12, 17, 22 }, 1, 0)]
    [InlineData(new[] { 0, 6, 18, 24, 4, 8, 16, 20, 10, 11, 13, 14, 12 }, 1, 2)]
    public void EachFullLineIsDueOnce(int[] cells, int lines, int slashes)
    {
        var board = new BingoBoard { LinePrize = 1, SlashPrize = 2 };
        foreach (int cell in cells)
            board.Capture(cell);
        Assert.Equal((lines, slashes), (board.Due.Count(id => id == 1), board.Due.Count(id => id == 2)));
    }

    private static T Find<T>() where T : Component => World.Root.GetAll<T>()[0];

    private void OpenHarvest()
    {
        GoHome(StartingState.Rich);
        Tap("miniGameActivity/button");
    }

    private void Enter(string moment, string notification)
    {
        GoHome(StartingState.Rich);
        Server.Reach(moment, int.Parse(ApplicationVO.uid!, System.Globalization.CultureInfo.InvariantCulture));
        Send(notification);
        Game.Step(1);
    }

    private void Tap(params string[] targets)
    {
        foreach (string target in targets)
        {
            Game.Tap(target);
            Game.Step(1.5f);
        }
    }
}
