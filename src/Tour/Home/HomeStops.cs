using LocalServer.Home;
using LocalServer.Players;

namespace Tour.Home;

public sealed class HomeStops
{
    [Stop("home")]
    private static void Rich(Visit visit) => visit.See<HomePanelView>();

    [Stop("home.hero")]
    private static void Hero(Visit visit) => visit.Given(player => player.Section<CardCollection>().AvatarId = 85).See<HomePanelView>();

    [Stop("home.zidar")]
    private static void Zidar(Visit visit) => visit.Given(player => player.Section<Profile>().Clan = 2).See<HomePanelView>();

    [Stop("home.settled", Player = StartingState.Settled)]
    private static void Settled(Visit visit) => AtLevel(visit, 1);

    [Stop("home.growing", Player = StartingState.Settled)]
    private static void Growing(Visit visit) => AtLevel(visit, 8);

    [Stop("home.menu")]
    private static void MenuBelow(Visit visit) => visit.Tap(() => visit.Find<ToolBarPanelView>().moreBelow).Wait(1);

    [Stop("home.new.level")]
    private static void NewLevel(Visit visit) => visit.Given(player => player.Section<LevelNews>().Level = 29).WaitFor("@home.level.30");

    [Stop("home.new.vipgift", Moment = "vip.member")]
    private static void NewVipGift(Visit visit) => visit.WaitFor("@home.vipgift.1");

    [Stop("home.events")]
    private static void Events(Visit visit) => visit
        .Send(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_EVENT_CENTER).See<EventCenterPanel>();

    [Stop("home.events.later", Moment = "alchemy")]
    private static void EventsDaysLater(Visit visit) => Events(visit);

    [Stop("home.flags")]
    private static void Flags(Visit visit) => visit.Tap("Flag").See<FlagView>();

    [Stop("settings")]
    private static void Settings(Visit visit) => visit.Tap("Settings").See<SettingView>();

    [Stop("settings.account")]
    private static void Account(Visit visit)
    {
        visit.See<HomePanelView>();
        var settings = ProxyManager.GetProxy<PlayerSettingsProxy>()!;
        (settings.isBindZenfoldId, settings.Email) = (true, "aranel@valmoor.example");
        visit.Tap("Settings").See<SettingView>();
    }

    [Stop("settings.language")]
    private static void Language(Visit visit) => visit.Tap("Settings").Tap("@setting.game.language").See<SettingLangView>();

    [Stop("help")]
    private static void Help(Visit visit) => visit.Tap("Settings").Menu("help").See<HelpView>();

    [Stop("help.siege")]
    private static void Siege(Visit visit) => Topic(visit, "siege");

    [Stop("help.credits")]
    private static void Credits(Visit visit) => Topic(visit, "credits");

    [Stop("home.events.spending")]
    private static void Spending(Visit visit)
    {
        Events(visit);
        visit.Tap<EventItem>(entry => entry.data?.consumptionInfo != null).See<EventConsumptionView>();
    }

    [Stop("home.chest")]
    private static void Chest(Visit visit) => visit.Tap("ChestEntry").WaitFor("@home.chest.claim");

    [Stop("home.pages")]
    private static void Pages(Visit visit)
    {
        visit.See<HomePanelView>();
        ProxyManager.GetProxy<PlayerSettingsProxy>()!.UseNewHomePage = true;
        visit.Tap("Settings").Back().See<HomePageScroller>();
    }

    [Stop("home.pages.nightmare")]
    private static void NightmarePages(Visit visit)
    {
        PlayerSettingsProxy.crtQuestMode = QuestMode.EQM_Nightmare;
        Pages(visit);
    }

    [Stop("home.nightmare")]
    private static void Nightmare(Visit visit)
    {
        visit.See<HomePanelView>();
        PlayerSettingsProxy.crtQuestMode = QuestMode.EQM_Nightmare;
        visit.Tap("Settings").Back().WaitFor("@sidebar.menu.nightmare");
    }

    [Stop("home.demon")]
    private static void Demon(Visit visit)
    {
        visit.Server.Trouble.Change("UserService.loadInfo", reply => reply["mainMenuBg"] = "aniBG_0");
        visit.See<HomePanelView>();
    }

    [Stop("lesson.money")]
    private static void Money(Visit visit) => visit
        .Given(player => player.Section<Profile>().LaterTutorial = "").Menu("gacha").See<FTECurrency>()
        .LeaveBy(() => visit.Tap<FTECurrency>());

    /// <summary>The home screen as it is at a level.</summary>
    private static void AtLevel(Visit visit, int level) => visit
        .Given(player => player.Give(Goods.Of(PlayerValue.Level, level - 1)))
        .See<HomePanelView>();

    /// <summary>One of the last topics of the list.</summary>
    private static void Topic(Visit visit, string name) =>
        visit.Tap("Settings").Menu("help").Drag("@help.events.title", new(0, 1800)).Tap($"@help.{name}.title");
}
