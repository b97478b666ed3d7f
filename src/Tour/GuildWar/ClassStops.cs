using LocalServer.Players;

namespace Tour.GuildWar;

public sealed class ClassStops
{
    private const int LessonStage = 26;

    [Stop("class")]
    private static void Classes(Visit visit) => visit.Menu("class").See<ClassView>().Wait(2);

    [Stop("class.other")]
    private static void Other(Visit visit)
    {
        Classes(visit);
        visit.Tap("Next").WaitFor("@class.name.mage").Tap("@class.tab.combat").Wait(1);
    }

    [Stop("class.learn")]
    private static void Learn(Visit visit)
    {
        Classes(visit);
        visit.Tap("@class.tab.shared").Tap("@class.talent.learn").WaitFor("@common.cancel");
    }

    [Stop("class.learning")]
    private static void Learning(Visit visit)
    {
        Learn(visit);
        visit.Tap("@common.ok").WaitFor("@class.talent.text.progressBar").Wait(20).Tap("Running").See<ClassTalentUpgradeItem>();
    }

    [Stop("class.switch")]
    private static void Switch(Visit visit) =>
        visit.See<HomePanelView>().Send(ApplicationFacade.MENU_OPTION_SWITCH_CLASS).See<SwitchClassView>().Tap("Class3").Wait(1);

    [Stop("class.lesson")]
    private static void Lesson(Visit visit)
    {
        visit.Given(player => player.Section<Profile>().Tutorial &= ~(1 << LessonStage)).Menu("class").WaitFor("@fte.class.browse");
        visit.Wait(4).Tap<FTEContentView>().WaitFor("@fte.class.coins").Wait(4).LeaveBy(() => visit.Tap("@fte.class.coins").Wait(1));
    }
}
