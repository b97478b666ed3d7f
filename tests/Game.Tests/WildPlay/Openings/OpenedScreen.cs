using LocalServer.Players;
using LocalServer.Shop.Payments;
using Tour;

namespace Game.Tests.WildPlay.Openings;

/// <summary>The screen to which a stop of the tour has led, for whoever leaves it and opens it again.</summary>
internal sealed class OpenedScreen(Stop start, Visit visit, Random luck)
{
    /// <summary>The longest way that the back key leads out of a screen and what lies over it.</summary>
    private const int MostBacks = 12;

    /// <summary>By then numbers have stopped counting up, and monsters have made their moves.</summary>
    private const float RestSeconds = 4;

    private const float AnswerSeconds = 0.5f;

    /// <summary>More than the limits, which a VIP's rise to; else a point could come back between two looks.</summary>
    private const int BoughtPoints = 500;

    private readonly string name = Plays.Top;

    public Visit Visit => visit;

    public Random Luck => luck;

    public WildPlayer Player { get; } = new(visit.Game, luck);

    public bool IsOnTop => Plays.Top == name;

    /// <summary>
    /// Goes home by the back key, and says what the screen said last on the way; null if it didn't come into sight or didn't let go.
    /// </summary>
    public Look? Leave() => GoBack(ApplicationFacade.MODULE_HOME, out var told) ? told : null;

    /// <summary>Null when there is no way any more.</summary>
    public Look? Open() => Plays.ComesBackTo(start, visit) ? Read() : null;

    public Look? OpenAgain() => GoBack(ApplicationFacade.MODULE_HOME, out _) ? Open() : null;

    /// <summary>Closes what has opened over the screen; false if that closed the screen, too.</summary>
    public bool Return() => GoBack(name, out _);

    /// <summary>What can be read on top when all has come to rest.</summary>
    public Look Read()
    {
        visit.Wait(RestSeconds);
        return Look.At(visit);
    }

    /// <summary>Opens the gem shop over the screen, and may pay for gold, VIP time, stamina, mana and one more of each item.</summary>
    public void VisitShop(bool buys)
    {
        visit.Send(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_BUY_GEMS);
        if (!buys)
            return;
        visit.Server.Players.Change(visit.Uid, player =>
        {
            PaymentActions.Deliver(player, GemPackage.Of(PackageKind.Monthly), player.Now);
            player.Give([Goods.Gold(30_000), Goods.Of(PlayerValue.FriendPoints, 100), .. player.Section<Backpack>().All.Select(item =>
                item with { Count = 1 })]);
            player.Give([Goods.Of(PlayerValue.Stamina, BoughtPoints), Goods.Of(PlayerValue.Mana, BoughtPoints)]);
        });
        Proxy.Ask<LoadInfoVO>("UserService.loadInfo", new() { ["checkList"] = "0", ["firstLoad"] = "0" });
        visit.Wait(AnswerSeconds);
        CommonProxyProvider.ItemProxy!.LoadAgain(timeLimit: AnswerSeconds);
        visit.Wait(AnswerSeconds);
    }

    private bool GoBack(string module, out Look? told)
    {
        told = null;
        for (int backs = 0; Plays.Top != module; backs++)
        {
            if (backs == MostBacks || Plays.Top == ApplicationFacade.MODULE_HOME)
                return false;
            visit.Wait(RestSeconds).WaitFor(() => MainContainer.instance!.rootCamera.TakesTouches);
            if (IsOnTop)
                told = Look.At(visit);
            visit.Back();
        }

        return true;
    }
}
