using LocalServer.Players;
using LocalServer.Pvp.Duels;
using Tour.Battle;

namespace Tour.Pvp;

public sealed class DuelStops
{
    private const string Mine = "module_player_battle";

    [Stop("duel.matches")]
    private static void ShowMatches(Visit visit) => Matches(visit);

    [Stop("duel.locked", Player = StartingState.Settled)]
    private static void Locked(Visit visit) => visit.ExpectRefusal("DuelService.notStartGame").Menu(Mine).WaitFor("@common.ok");

    [Stop("duel.fought")]
    private static void ShowFought(Visit visit) => Fought(visit);

    [Stop("duel.replay")]
    private static void Replay(Visit visit) =>
        Fought(visit).Tap("Replay").WaitFor("@battle.skip").Wait(3).LeaveBy(() => BossFightStops.Skip(visit).Tap("@battle.continue"));

    [Stop("duel.bet")]
    private static void ShowBet(Visit visit) => Bet(visit);

    [Stop("duel.bet.placed")]
    private static void Placed(Visit visit) => Bet(visit).Tap("Confirm").Tap("MyBet").See<PlayerBattleBetView>();

    [Stop("duel.bet.coins")]
    private static void Coins(Visit visit) =>
        Bet(visit.Given(player => player.Pay(Goods.Item(Stake.Coin, player.Section<Backpack>()[Stake.Coin])))).Tap("MostCoins")
            .Tap("Confirm").Wait(1);

    [Stop("duel.knights")]
    private static void ShowKnights(Visit visit) => Knights(visit);

    [Stop("duel.challenge")]
    private static void ShowChallenge(Visit visit) => Challenge(visit);

    [Stop("duel.party")]
    private static void ShowParty(Visit visit) => Party(visit);

    [Stop("duel.mine")]
    private static void Own(Visit visit) =>
        Party(visit.Given(DuelHabits.ChallengePlayer)).Menu("back.duel.challenge").WaitFor("@duel.busy").Menu(Mine).WaitFor("@duel.notaccepted.20");

    [Stop("duel.mine.accepted")]
    private static void Accepted(Visit visit) =>
        Matches(visit.Given(DuelHabits.ChallengePlayer)).Menu(Mine).Tap("Accept").Menu("back.duel.fight").WaitFor("@duel.accepted.19");

    [Stop("duel.mine.bet")]
    private static void OwnBet(Visit visit) => Bet(visit).Tap("Confirm").Menu(Mine).Tap("@duel.mybet.15").See<SingleMatchInfo>();

    [Stop("duel.mine.empty")]
    private static void Empty(Visit visit) => Matches(visit).Menu(Mine).Tap("@duel.report.16").WaitFor("@duel.empty");

    [Stop("duel.history")]
    private static void History(Visit visit) => Fought(visit).Tap("left/knightHead").See<PlayerBattleHistoryView>();

    [Stop("duel.ranking")]
    private static void Ranking(Visit visit) => Matches(visit).Menu("rewards").Tap("@duel.reward.wealth").WaitFor("@duel.betting.07");

    [Stop("duel.shop")]
    private static void Shop(Visit visit) => Matches(visit).Menu("shop").See<ShopView>().Wait(1);

    [Stop("duel.help")]
    private static void Help(Visit visit) => Matches(visit).Menu("help").WaitFor("@duel.help.title");

    private static Visit Matches(Visit visit) => visit.Menu(Mine).See<SingleMatchInfo>();

    private static Visit Fought(Visit visit) => Matches(visit).Tap("@duel.before.06").WaitFor("@duel.replay");

    private static Visit Bet(Visit visit) => Matches(visit).Tap("Bet").Tap("Right/knight").Tap("MostGold");

    private static Visit Knights(Visit visit) => Matches(visit).Menu("knights").Tap("@duel.bronze.12").WaitFor("@duel.challenge");

    private static Visit Challenge(Visit visit) => Knights(visit).Tap("Challenge").Tap("MostGold");

    private static Visit Party(Visit visit) => Challenge(visit).Tap("Confirm").See<DeckManagerPanelView>();
}
