using LocalServer.Guild;
using LocalServer.GuildWar.Bases;
using LocalServer.Players;
using Tour.Guild;

namespace Tour.GuildWar;

public sealed class BaseStops
{
    public const string Leader = "guild.leader";

    private const int Kitchen = 10, Hall = 20, Treasury = 30;
    private const int LessonStage = 22;

    public static Visit Enter(Visit visit) => GuildStops.Hall(visit).Tap("BaseTab").Tap("EnterBase").See<GvGBuilding>().Wait(1);

    public static Visit Choose(Visit visit, int index) => visit.Tap<GvGBuilding>(building => building.buildingVO?.index == index).Wait(0.6f);

    [Stop("base")]
    private static void Map(Visit visit) => Enter(visit);

    [Stop("base.menu", Moment = Leader)]
    private static void Menu(Visit visit)
    {
        visit.See<HomePanelView>().Server.Skip(2 * 3600);
        Choose(Enter(visit), Kitchen);
    }

    [Stop("base.posts")]
    private static void Posts(Visit visit) => Choose(Enter(visit), Treasury).Tap("Info").Tap("TakePost").Wait(1);

    [Stop("base.posts.hall", Moment = Leader)]
    private static void HallPosts(Visit visit) => Choose(Enter(visit), Hall).Tap("Info").Tap("Attackers").Wait(1);

    [Stop("base.appoint", Moment = Leader)]
    private static void Appoint(Visit visit) => Choose(Enter(visit), Treasury).Tap("Appoint").Tap("@gvg.editMembers.btn.moveIn").Wait(1);

    [Stop("base.move", Moment = Leader)]
    private static void Move(Visit visit) => Choose(Enter(visit).Menu("move"), Kitchen);

    [Stop("base.move.leave", Moment = Leader)]
    private static void LeaveMoved(Visit visit) => Choose(Choose(Enter(visit).Menu("move"), Kitchen), Hall)
        .Menu("back").WaitFor("@gvg2.move.leave").Wait(1).LeaveBy(() => visit.Tap("@common.ok"));

    [Stop("base.upgrades")]
    private static void Upgrades(Visit visit)
    {
        visit.Given(player =>
        {
            var works = GuildBase.Of(player.Turn, Guilds.Require(player)).At(Hall).Works;
            works[UpgradeKind.Health] = new() { Paid = BaseUpgrade.All[UpgradeKind.Health].Levels };
            works[UpgradeKind.Attack] = new() { Paid = 2, ReadyAt = player.Now + 1000 };
        });
        Choose(Enter(visit), Hall).Tap("Upgrade").See<GvGUpgradeItem>().Wait(1.2f);
    }

    [Stop("base.donation")]
    private static void Donation(Visit visit)
    {
        Choose(Enter(visit), Kitchen).Tap("Upgrade").Tap("Donate").See<GvGDonateItem>().Wait(1.2f);
        visit.Tap("More").Tap("More").Tap("Give").Wait(1).Tap("More").Wait(0.5f);
    }

    [Stop("base.time", Moment = Leader)]
    private static void Time(Visit visit)
    {
        var map = Enter(visit).Find<GvGBaseView>();
        List<GvGTimeVO> hours = [.. Enumerable.Range(0, 24).Select(hour => new GvGTimeVO { timeId = hour + 1, time = hour })];
        var dialog = Resources.Template("Views/GuildWar/SelectTime")!.Get<GvGSelectTimeView>()!;
        map.ShowDropDownView(dialog, new GvGGetTimeVO { selectedTimeId = 20, optionalTimes = hours });
        visit.Wait(1.2f);
    }

    [Stop("base.help")]
    private static void Help(Visit visit) => Enter(visit).Menu("help").WaitFor("@gvg2.help.desc.1").Wait(1);

    [Stop("base.lesson")]
    private static void Lesson(Visit visit)
    {
        Enter(visit.Given(player => player.Section<Profile>().Tutorial &= ~(1 << LessonStage))).Tap<FTEContentView>();
        visit.WaitFor("@fte.base.upgrade").Wait(2).Tap<FTEContentView>().WaitFor("@fte.base.donate").Wait(4)
            .LeaveBy(() => visit.Tap("@fte.base.donate").Wait(1));
    }
}
