using System.Text.Json.Nodes;
using LocalServer.Guild;

namespace Tour.Guild;

public sealed class GuildStops
{
    private const string Leader = "guild.leader";

    public static Visit Hall(Visit visit) => visit.Menu("guild").See<GuildMainView>();

    [Stop("guild.hall")]
    private static void MainPage(Visit visit) => Hall(visit).Wait(1);

    [Stop("guild.gate")]
    private static void Gate(Visit visit) => visit.Given(Guilds.Leave).Menu("guild").See<GuildGateView>();

    [Stop("guild.search")]
    private static void Search(Visit visit)
    {
        Gate(visit);
        visit.Tap("@guild.gate.search").See<GuildJoinView>().Wait(1);
    }

    [Stop("guild.profile")]
    private static void Profile(Visit visit)
    {
        Search(visit.Given(player =>
        {
            foreach (var guild in Guilds.All(player.Turn))
                guild.Description = "Tea at five\nCake at six\nRaids at eight\nNo geese\nBring a cup";
        }));
        visit.Tap<GuildJoinScrollViewItem>(row => row.vo.joinType == GuildJoinType.ANYONE).See<GuildDetailInfo>();
    }

    [Stop("guild.found")]
    private static void Found(Visit visit)
    {
        Gate(visit);
        visit.Tap("@guild.create.button").See<GuildCreateView>().Type("GuildName", "Teapot_Knights");
    }

    [Stop("guild.crest.first")]
    private static void FirstCrest(Visit visit)
    {
        Found(visit);
        visit.Tap(() => visit.Find<GuildCreateView>().createButton).See<GuildEditCrestView>(60).Wait(1);
    }

    [Stop("guild.crest.noble", Moment = Leader)]
    private static void NobleCrest(Visit visit) => Hall(visit).Tap("EditCrest").See<GuildEditCrestView>(60).Tap("Noble").Tap("BaseColor").Wait(1);

    [Stop("guild.crest.cheer")]
    private static void Cheer(Visit visit)
    {
        FirstCrest(visit);
        visit.Tap("SaveCrest").See<GuildCrestCheer>().Wait(1);
    }

    [Stop("guild.hall.announcement", Moment = Leader)]
    private static void Announcement(Visit visit) => Hall(visit).Tap("BaseTab").Tap<PDotItem>(dot => dot.pageIdx == 0).Wait(1);

    [Stop("guild.hall.classes")]
    private static void Classes(Visit visit) => Hall(visit).Tap("ClassTab").Wait(1);

    [Stop("guild.hall.raid")]
    private static void Raid(Visit visit) => Hall(visit).Tap("BossTab");

    [Stop("guild.hall.war")]
    private static void War(Visit visit) => AtWar(visit).Tap<PDotItem>(dot => dot.pageIdx == 2).Wait(1);

    [Stop("guild.hall.schedule", Moment = Leader)]
    private static void Schedule(Visit visit) => AtWar(visit).Tap("ScheduleTab").See<TimeItem>();

    [Stop("guild.hall.league")]
    private static void League(Visit visit) => AtWar(visit).Tap("LeagueTab").See<GuildMainPageView>().Wait(1);

    [Stop("guild.chat")]
    private static void Chat(Visit visit) =>
        Hall(visit).Tap("ChatTab").WaitFor(() => visit.Find<GuildChatView>().mInput.InputEnabled)
            .Type("GuildLine", "Who has seen my teapot?").Tap("SendGuildLine").See<PlayerChatFeedMessageItem>();

    [Stop("guild.members", Moment = Leader)]
    private static void Members(Visit visit) =>
        Hall(visit).Tap("MembersTab").Tap<GuildMemberScrollViewItem>(row => row.vo.memberType == GuildMemberType.OFFICER).Wait(1);

    [Stop("guild.members.invite", Moment = Leader)]
    private static void Invite(Visit visit) => Hall(visit).Tap("MembersTab").See<GuildMemberScrollViewItem>().Tap("Invite").See<GuildInviteView>();

    [Stop("guild.members.fight")]
    private static void Fight(Visit visit) =>
        Hall(visit).Tap("MembersTab").Tap<GuildMemberScrollViewItem>(row => row.vo.memberType == GuildMemberType.LEADER)
            .Tap("Spar").See<VersusAnimView>().Wait(3);

    [Stop("guild.ranking")]
    private static void Ranking(Visit visit) => Hall(visit).Tap("RankingTab").See<GuildGvGScrollViewItem>().Wait(1);

    [Stop("guild.ranking.might")]
    private static void MightRanking(Visit visit) => Hall(visit).Tap("RankingTab").Tap("ByMight").See<GuildScrollViewItem>().Wait(1);

    [Stop("guild.gifts")]
    private static void Gifts(Visit visit) => Hall(visit).Tap("GiftsTab").See<GuildGiftItem>().Wait(1);

    [Stop("guild.gifts.preview")]
    private static void Preview(Visit visit) =>
        Hall(visit).Tap("GiftsTab").See<GuildGiftItem>().Tap(() => World.Root.GetAll<GuildGiftItem>()[4].icon.Object.Parent!)
            .See<GuildGiftCheckContent>();

    [Stop("guild.gifts.collected")]
    private static void Collected(Visit visit) => Hall(visit).Tap("GiftsTab").Tap("Collect").See<GuildChestGiftView>();

    [Stop("guild.options")]
    private static void Options(Visit visit) => Hall(visit).Tap("OptionsTab").WaitFor("@guild.options.leave");

    [Stop("guild.options.disbanding", Moment = Leader)]
    private static void Disbanding(Visit visit) => Hall(visit).Tap("OptionsTab").Tap("Disband").Tap("@common.ok").See<CountDownControl>();

    /// <summary>The hall in the middle of both wars.</summary>
    private static Visit AtWar(Visit visit)
    {
        visit.Server.Trouble.Change("GuildService.getGuild", reply =>
        {
            long end = visit.Server.Now.ToUnixTimeSeconds() + 2500;
            reply["myClass"] = 2;
            reply["warInfo"] = new JsonObject { ["status"] = GuildWarInfo.ST_WAR_NOJOIN, ["warEndTime"] = end, ["mpCost"] = 20 };
            reply["warResult"] = new JsonObject
            {
                ["myGuild"] = new JsonObject { ["name"] = reply["guildInfo"]!["name"]!.DeepClone(), ["win"] = 7, ["lose"] = 3 },
                ["otherGuild"] = new JsonObject { ["name"] = "Barnacles", ["win"] = 5, ["lose"] = 5 },
                ["warEndTime"] = end,
                ["score1"] = 1240,
                ["score2"] = 980,
            };
            reply["timeInfo"] = new JsonObject
            {
                ["selectedTimeId"] = 3,
                ["optionalTimes"] = new JsonArray([.. Enumerable.Range(1, 4).Select(id => new JsonObject { ["timeId"] = id, ["time"] = id * 5 })]),
            };
            reply["gvgInfo"] = new JsonObject
            {
                ["stage"] = 5, ["period"] = GvGPeriod.Prepare, ["surpluseTime"] = 2500, ["battleTime"] = end, ["rivalGuild"] = "Barnacles",
                ["currentSink"] = 2, ["fullSink"] = 3,
            };
        });
        return Hall(visit);
    }
}
