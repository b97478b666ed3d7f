using LocalServer.Players;
using LocalServer.Requests;
using LocalServer.Social.Post;
using Tour;

namespace Game.Tests.OpenScreens;

/// <summary>What comes while a screen is open, and isn't the player's answer to it.</summary>
internal sealed record Interruption(string Name, Action<Visit> Come)
{
    private const float AnswerSeconds = 0.5f;
    private const float RestSeconds = 1.5f;

    public static readonly Interruption[] All =
    [
        new("a letter", Write),
        new("a purchase over midnight", Buy),
        new("midnight", TurnDay),
        new("a refusal", Refuse),
    ];

    private static void Write(Visit visit)
    {
        visit.Server.Players.Change(visit.Uid, player => Mail.Send(player, "siege", Goods.Gold(1)));
        ProxyManager.GetProxy<ApplicationProxy>()!.updateSeed();
        visit.Wait(RestSeconds);
    }

    /// <summary>Pays in the gem shop, which lies over the screen, and goes back.</summary>
    private static void Buy(Visit visit)
    {
        // The siege's story leaves no way to the shop, and gives way to whatever opens over it.
        if (World.Root.GetAll<BillBoardView>().Count > 0 || World.Root.GetAll<CastleStory>().Count > 0)
            return;
        visit.Send(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_BUY_GEMS);
        if (World.Root.GetAll<BillBoardView>().Count == 0)
            return;
        visit.Server.Players.Change(visit.Uid, player =>
            player.Give([Goods.Gems(100), Goods.Gold(1000), .. player.Section<Backpack>().All.Take(1).Select(item => item with { Count = 1 })]));
        Proxy.Ask<LoadInfoVO>("UserService.loadInfo", new() { ["checkList"] = "0", ["firstLoad"] = "0" });
        visit.Wait(AnswerSeconds);
        visit.Send(ApplicationFacade.NEW_DAY);
        visit.Send(ApplicationFacade.POP_MODULE_STACK);
        visit.Wait(RestSeconds);
    }

    private static void TurnDay(Visit visit)
    {
        visit.Send(ApplicationFacade.NEW_DAY);
        visit.Wait(RestSeconds);
    }

    /// <summary>Another window has sold what this one offers.</summary>
    private static void Refuse(Visit visit)
    {
        if (visit.Game.Find("ConfirmDialogView/layer") is { Shown: true })
            return;
        visit.Server.Trouble.Fail("MailService.getMail", ErrorCode.NotThere);
        visit.ExpectRefusal("MailService.getMail");
        Proxy.Ask<BaseVO>("MailService.getMail", new() { ["mailId"] = "1" });
        visit.Wait(AnswerSeconds);
        // Where news comes all the time it may be gone by now, and a dialog of the screen may cover it.
        if (visit.Game.Find("ConfirmDialogView/layer/Ok") is not { Shown: true } read)
            return;
        read.GetInParents<ConfirmDialogView>()!.OnClickOK();
        visit.Wait(RestSeconds);
    }
}
