using LocalServer.Guild;
using LocalServer.GuildWar.Buildings;
using Tour.Battle;
using Tour.Guild;

namespace Tour.GuildWar;

public sealed class LeagueWarStops
{
    private const string Enrolling = "leaguewar.enrol";
    private const string Preparing = "leaguewar.prepare";
    private const string Battle = "leaguewar.battle";
    private const string Late = "leaguewar.late";

    [Stop("leaguewar.hall", Moment = Preparing)]
    private static void Hall(Visit visit) => GuildStops.Hall(visit).Tap("LeagueTab").See<GuildMainPageView>();

    [Stop("leaguewar.help")]
    private static void Help(Visit visit) =>
        GuildStops.Hall(visit).Tap("LeagueTab").Tap("LeagueHelp").Tap("Forward").WaitFor("@gvg2.title.desc.2").Wait(1);

    [Stop("leaguewar.enrol", Moment = Enrolling)]
    private static void Enrol(Visit visit) =>
        Enter(visit).See<GuildBattleEntryView>().Wait(0.5f).Tap("Time2").LeaveBy(() => visit.Tap("CloseEnrolment"));

    [Stop("leaguewar.own", Moment = Preparing)]
    private static void Own(Visit visit) => Enter(visit).See<BuildingOwnView>().Wait(1);

    [Stop("leaguewar.post", Moment = Preparing)]
    private static void Post(Visit visit) => Enter(visit).Tap("Castle").See<DeckManagerPanelView>().Wait(1);

    [Stop("leaguewar.defenders", Moment = Preparing)]
    private static void Defenders(Visit visit) => Enter(visit).See<BuildingOwnView>().Menu("manage").See<BuildingEditItem>().Wait(1);

    [Stop("leaguewar.rival", Moment = Late)]
    private static void Rival(Visit visit) => Enter(visit).See<BuildingOppView>().Wait(1);

    [Stop("leaguewar.defence", Moment = Late)]
    private static void Defence(Visit visit) => Enter(visit).See<BuildingOppView>().Menu("defense").See<BuildingSelfView>().Wait(1);

    [Stop("leaguewar.walk", Moment = Battle)]
    private static void Walk(Visit visit) => Inside(visit, "Castle").Menu("normal").Film(2.4f).Wait(1);

    [Stop("leaguewar.defender", Moment = Battle)]
    private static void Defender(Visit visit) => LastStep(visit).See<BossAppearance>().Film(2).See<VersusAnimView>().Wait(3);

    [Stop("leaguewar.conquest", Moment = Battle)]
    private static void Conquest(Visit visit)
    {
        LastStep(visit).See<VersusAnimView>().Wait(3).Menu("battle").See<PlayerFightingPanelView>();
        BossFightStops.Skip(visit).Tap("@battle.continue").See<GVGBattleResultViewNew>().Wait(1);
    }

    [Stop("leaguewar.ranking")]
    private static void Ranking(Visit visit) => GuildStops.Hall(visit).Tap("RankingTab").See<GuildGvGScrollViewItem>().Wait(1);

    [Stop("leaguewar.rewards", Moment = Preparing)]
    private static void Rewards(Visit visit) =>
        GuildStops.Hall(visit).Tap("LeagueTab").Tap("LeagueRewards").See<GuildWarLeaderboardRewardItem>().Wait(1);

    [Stop("leaguewar.page.season")]
    private static void Season(Visit visit) => ShowLeague(visit, GvGCurrentSeasonStatus.POST_SEASON, league: 3);

    [Stop("leaguewar.page.preseason")]
    private static void PreSeason(Visit visit) => ShowLeague(visit, GvGCurrentSeasonStatus.PRE_SEASON, league: 0);

    [Stop("leaguewar.page.entrances")]
    private static void Entrances(Visit visit)
    {
        var page = OverHome<GuildWarPageView>(visit, "Views/LeaguePages/WarPage");
        page.SetContent(new GuildWarEntrancePageVO());
        List<LeaderboardUserInfo> top =
        [
            .. visit.Ask(turn => LocalServer.People.Faces.All(turn).OrderByDescending(face => face.Level).Take(12).ToList())
                .Select((face, place) =>
                    new LeaderboardUserInfo { uid = face.Uid, name = face.Name, rank = place + 1, score = Utils.IntToString(face.Level) }),
        ];
        page.InfoSlider!.SetPageContent(0, new LeaderboardUserVO { TopList = top, SortNameKey = LocalizationKey.LEVEL, SortIconName = "icon_star" });
        visit.See<GeneralLeaderboardItem>().Wait(1);
    }

    [Stop("leaguewar.page.time")]
    private static void Time(Visit visit)
    {
        Entrances(visit);
        List<GvGTimeVO> hours = [.. Enumerable.Range(0, 24).Select(hour => new GvGTimeVO { timeId = hour + 1, time = hour })];
        visit.Find<GuildWarPageView>().ShowGvGTimeView(new GvGGetTimeVO { selectedTimeId = 20, optionalTimes = hours });
        visit.Wait(1.2f);
    }

    private static Visit Enter(Visit visit) => GuildStops.Hall(visit).Tap("LeagueTab").Tap("EnterLeague");

    private static Visit Inside(Visit visit, string building) => Enter(visit).Tap(building).See<GVGQuestingView>().Wait(1.5f);

    /// <summary>Takes the last step in a village, whose last defender is a newcomer.</summary>
    private static Visit LastStep(Visit visit) => Inside(visit, "WestVillage").Given(player =>
    {
        var (own, rival) = LeagueWar.Require(player, WarPhase.Battle);
        var walk = own.WarriorOf(player.Uid).Walk!;
        var village = rival.Building(walk.BuildingId);
        var weakest = LocalServer.People.Faces.All(player.Turn).Where(face => face.IsInhabitant).MinBy(face => face.Strength)!;
        village.Defenders = [new LeagueBuilding.Defender(weakest.Uid, weakest.Strength)];
        walk.Steps = village.Kind.Steps - 1;
    }).Menu("normal");

    private static void ShowLeague(Visit visit, int season, int league)
    {
        var guilds = visit.Server.Do(turn => Guilds.All(turn).Select((guild, place) => new GuildWarLeaderboardItem
        {
            rank = place + 1,
            name = guild.Name,
            flagId = guild.Flag,
            crestStyleId = guild.Crest.Style,
            crestBaseColor = guild.Crest.BaseColor,
            crestPrimaryColor = guild.Crest.PrimaryColor,
            crestEmblem = guild.Crest.Emblem,
            mights = guild.Might,
            members = guild.Members.Count,
            maxMember = guild.MostMembers,
            victory = 24 - place,
            defeat = place + 2,
        }).ToList());
        OverHome<GuildLeaderboardWarPageView>(visit, "Views/LeaguePages/LeaguePage").SetContent(new GuildWarLeaderboardVO
        {
            gvgSeasonStatus = new GvGStatus { gvgSeasonType = season, accessGVG = true },
            guildInfo = guilds[4],
            guilds = guilds,
            remainTime = 200_000,
            league = league,
            match = 2,
            matchMax = 5,
        });
        visit.See<GuildLeaderboardWarPageViewItem>().Wait(1);
    }

    /// <summary>Nothing in the game opens these pages.</summary>
    private static T OverHome<T>(Visit visit, string viewFile) where T : Component
    {
        var root = visit.See<HomePanelView>().Find<HomePanelView>().Object.Parent!;
        var page = Resources.Template(viewFile)!.Copy(root, new Vector3(0, 0, -200));
        visit.LeaveBy(page.Destroy);
        return page.Get<T>()!;
    }
}
