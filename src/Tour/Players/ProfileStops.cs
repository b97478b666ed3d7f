using LocalServer.Guild;
using LocalServer.People;
using LocalServer.Players;

namespace Tour.Players;

public sealed class ProfileStops
{
    [Stop("profile")]
    private static void Own(Visit visit) => visit.Tap("LeadAvatar").See<PlayerInfoView>();

    [Stop("profile.rename", Player = StartingState.Settled)]
    private static void Rename(Visit visit)
    {
        Own(visit);
        visit.Tap("Rename").Game.Type("Aranel");
    }

    [Stop("profile.realms")]
    private static void Realms(Visit visit)
    {
        Own(visit);
        visit.Tap("ChangeRealm").See<RealmSelectionManager>();
    }

    [Stop("profile.other")]
    private static void Other(Visit visit)
    {
        int uid = visit.See<HomePanelView>()
            .Ask(turn => Faces.All(turn).Last(face => face.IsInhabitant && Guilds.Of(turn.Other(face.Uid)) != null).Uid);
        PlayerInfoProxy.Instance!.GetOtherPlayerInfo(Utils.IntToString(uid));
        visit.See<PlayerInfoView>();
    }

    [Stop("profile.other.fight", Player = StartingState.Settled)]
    private static void Fight(Visit visit)
    {
        Other(visit);
        visit.Menu("other.pk").See<VersusAnimView>().Wait(3);
    }

    [Stop("profile.other.write")]
    private static void Write(Visit visit)
    {
        Other(visit);
        visit.Menu("other.compose").WaitFor(() => ProxyManager.GetProxy<ModuleStackProxy>()!.PeekModule() == ApplicationFacade.MODULE_COMPOSE_MAIL);
    }

    [Stop("profile.points")]
    private static void Points(Visit visit)
    {
        Own(visit);
        visit.Menu("levelup").See<PointDispatchView>().Tap("Plus");
    }

    [Stop("profile.short")]
    private static void InShort(Visit visit) => visit.Show("Views/NameAndLevel");

    [Stop("profile.full")]
    private static void FullCollection(Visit visit) => visit.Tap("Bag").See<InventoryGlobalView>().Tap("Collect").See<ConfirmDialogView>();
}
