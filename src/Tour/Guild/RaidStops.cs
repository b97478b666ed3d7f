using LocalServer.Guild;
using LocalServer.Guild.Raids;
using LocalServer.Players;
using Tour.Quests;

namespace Tour.Guild;

public sealed class RaidStops
{
    private const string Leader = "guild.leader";
    private const string Running = "raid.running";
    private const float LongestFight = 600;

    /// <summary>Taps the first level on offer and waits until the banner of its fight has gone.</summary>
    public static Visit FightToTheEnd(Visit visit) =>
        visit.Tap("Level1").See<ShowBattleResult>(LongestFight).WaitFor(() => World.Root.GetAll<ShowBattleResult>().Count == 0);

    [Stop("raid.list", Moment = Leader)]
    private static void List(Visit visit) => OpenList(visit);

    [Stop("raid.unleashed", Moment = Leader)]
    private static void Unleashed(Visit visit) => Enter(visit);

    [Stop("raid.briefing", Moment = Running)]
    private static void Briefing(Visit visit) => Enter(visit).WaitFor("@guild.boss.charge").Wait(4);

    [Stop("raid.standings", Moment = Running)]
    private static void Standings(Visit visit) => Enter(visit).Tap("Charge").Tap("Status").See<GuildBossResultMemberView>();

    [Stop("raid.fight", Moment = Leader)]
    private static void Fight(Visit visit) =>
        Enter(visit).Tap("Level1").Wait(4).LeaveBy(() => WalkOn(visit.See<ShowBattleResult>(LongestFight)));

    [Stop("raid.box", Moment = Leader)]
    private static void Box(Visit visit) => FightToTheEnd(Enter(visit)).Film(4).LeaveBy(() => WalkOn(visit));

    [Stop("raid.standing", Moment = Leader)]
    private static void Standing(Visit visit) =>
        FightToTheEnd(Enter(visit)).WaitFor("@guild.boss.onward", 30).Wait(0.5f).LeaveBy(() => WalkOn(visit));

    [Stop("raid.defeat", Moment = Leader, Player = StartingState.Settled)]
    private static void Defeat(Visit visit)
    {
        visit.Given(player => GuildRaids.Unleash(player, RaidBoss.All[^2]));
        FightToTheEnd(Enter(visit)).WaitFor("@guild.boss.giveUp").Wait(0.5f);
    }

    [Stop("raid.roll", Moment = Running)]
    private static void Roll(Visit visit) => Slay(visit);

    [Stop("raid.loot", Moment = Running)]
    private static void Loot(Visit visit) => Slay(visit).Tap("Roll").WaitFor("@guild.boss.list_viewAll").Film(1.2f).See<CommonReward>(30);

    private static Visit OpenList(Visit visit) => QuestStops.TapPlace(visit, MapKinds.Guild).See<GuildBossListItem>().Wait(0.5f);

    private static Visit Enter(Visit visit) => OpenList(visit).Tap("Act").See<GuildBossView>().Wait(1.5f);

    private static Visit Slay(Visit visit) => Enter(visit).Tap("Charge")
        .Given(player => GuildRaids.Of(player.Turn, Guilds.Require(player)).Latest!.Boss.Health = 1)
        .Wait(1).Tap("Level1").WaitFor("@guild.boss.list_roll").Wait(0.5f);

    private static void WalkOn(Visit visit) => visit.WaitFor("@guild.boss.onward", 30).Tap("Onward").See<BossOption>();
}
