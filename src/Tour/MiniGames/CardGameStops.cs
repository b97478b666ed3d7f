using LocalServer.MiniGames.Bingo;
using LocalServer.Players;
using Tour.Events;

namespace Tour.MiniGames;

/// <summary>The harvest draw, guess-the-card and cards bingo.</summary>
public sealed class CardGameStops
{
    [Stop("harvest")]
    private static void Field(Visit visit) => visit.Tap("miniGameActivity/button").See<MiniGameView>().Wait(2);

    [Stop("harvest.pick")]
    private static void Pick(Visit visit)
    {
        Field(visit);
        visit.Tap("Option3").Film(1.5f).WaitFor("@mg.harvestReceive.keep").Wait(1);
    }

    [Stop("harvest.ticket")]
    private static void Ticket(Visit visit)
    {
        Pick(visit);
        visit.Tap("@mg.harvestReceive.discard").WaitFor("@common.ok").Wait(1);
    }

    [Stop("harvest.ten")]
    private static void Ten(Visit visit)
    {
        Field(visit);
        visit.Tap("Mode").Tap("@mg.harvestMain.draw").WaitFor("@mg.harvestMain.confirm").Wait(2).Tap<MiniGameItems>().Wait(1);
        visit.LeaveBy(() => visit.Tap("Close").Tap("@common.ok"));
    }

    [Stop("harvest.pumpkins")]
    private static void Pumpkins(Visit visit)
    {
        Field(visit);
        MiniGameProxy.miniGameID = 1;
        visit.Send(ApplicationFacade.OPEN_MINIGAME).Wait(3);
    }

    [Stop("harvest.prizes")]
    private static void Preview(Visit visit)
    {
        Field(visit);
        visit.Tap("@mg.harvestMain.prizes").WaitFor("@RewardPreview.Title.1").Wait(2);
    }

    [Stop("guess", Moment = "guess")]
    private static void Guess(Visit visit) =>
        FestivalStops.TapIcon(visit, 8).See<GuessCardsModule>().Film(6.5f).Tap<GuessCardsItem>().Wait(1)
            .Tap<GuessCardsItem>(card => card.data == null).Wait(2);

    [Stop("bingo", Moment = "bingo")]
    private static void Board(Visit visit)
    {
        FestivalStops.TapIcon(visit, 7).See<CardsBingoModule>().Given(player =>
        {
            var board = player.Section<BingoBoard>();
            board.Captured = [1, 2, 3, 4, 12];
            player.Give([.. board.Cells.Take(9).Select(id => Goods.Card(id))]);
        });
        visit.Send(CardsBingoMediator.ENTRANCE_MODULE).Wait(3);
    }

    [Stop("bingo.capture", Moment = "bingo")]
    private static void Capture(Visit visit)
    {
        Board(visit);
        visit.Tap<CardsBingoCellItem>(cell => cell.Index == 0).See<CardsBingoCaptureView>().Wait(2);
    }

    [Stop("bingo.prizes", Moment = "bingo")]
    private static void Prizes(Visit visit) =>
        FestivalStops.TapIcon(visit, 7).See<CardsBingoModule>().Menu(CardsBingoMediator.GET_REWARD_INFO).See<CardsBingoRewardInfo>().Wait(2);
}
