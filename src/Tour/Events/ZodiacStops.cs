using LocalServer.Events.Zodiacs;
using LocalServer.Players;
using Tour.Battle;

namespace Tour.Events;

public sealed class ZodiacStops
{
    /// <summary>The first star is open, the second waits for its fight.</summary>
    private static Visit Open(Visit visit) => visit
        .Given(player =>
        {
            player.Give([.. ZodiacStar.All[1].Cards.Select(card => Goods.Card(card))]);
            player.Section<Zodiac>().Opened.Add(ZodiacStar.All[0].Key);
        })
        .Send(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_ZODIAC).See<ZodiacNode>().Wait(1);

    private static Visit Star(Visit visit, int number) =>
        Open(visit).Tap(() => World.Root.GetAll<ZodiacNode>().First(node => node.mData.id == number).transTrigger).See<ZodiacSealView>().Wait(1);

    [Stop("zodiac", Player = StartingState.Settled)]
    private static void Map(Visit visit) => Open(visit);

    [Stop("zodiac.switched")]
    private static void Switched(Visit visit) => Open(visit).Menu("zodiac_3").WaitFor("@constellation.name.1").Wait(1);

    [Stop("zodiac.sealed", Player = StartingState.Settled)]
    private static void Sealed(Visit visit) => Star(visit, 5);

    [Stop("zodiac.ready")]
    private static void Ready(Visit visit) => Star(visit, 2).WaitFor("@constellation.challenge");

    [Stop("zodiac.forms")]
    private static void Forms(Visit visit) => Star(visit, 2).Tap(() => visit.Find<ZodiacSealView>().deseals[2].card).See<ZodiacSealDetail>().Wait(1);

    [Stop("zodiac.broken")]
    private static void Broken(Visit visit)
    {
        // New cards have stops of their own.
        visit.Server.Trouble.Change("PVEService.battle", reply => reply["rewards"]!["drop"]!.AsObject().Remove("cardList"));
        Star(visit, 2).Tap("Challenge").See<VersusAnimView>().Wait(2.5f).Menu("battle").See<BossFightingPanelView>();
        BossFightStops.Skip(visit).Tap("@battle.continue").See<PvEResult>().Wait(1.5f).Menu("ok").WaitFor("@constellation.hint.2").Wait(1);
    }
}
