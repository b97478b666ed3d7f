using Game.Tests.WildPlay;
using LocalServer.Guild;
using LocalServer.Guild.Members;
using LocalServer.GuildWar.Bases;
using LocalServer.GuildWar.Buildings;
using LocalServer.Inventory;
using LocalServer.Pvp.Duels;
using LocalServer.Pvp.Teams;
using LocalServer.Requests;
using LocalServer.Towers.WorldBosses;
using LocalServer.Upgrades;
using Tour;
using Tour.GuildWar;
using ServerPlayer = LocalServer.Players.Player;

namespace Game.Tests.OpenScreens;

/// <summary>
/// While a screen is open somebody else on the same server does something that it doesn't know of. What it still offers is then refused, and
/// once that is read the screen shows how things are.
/// </summary>
public sealed class AnotherPlayerTests
{
    private const int Kitchen = 10, Treasury = 30;

    private static readonly Dictionary<string, Meeting> Meetings = new()
    {
        ["an officer is demoted"] = new("guild.members", GuildError.RankTooLow)
        {
            Before = (player, other) =>
            {
                HandOver(player, other);
                Guilds.Require(player).Member(player.Uid)!.Rank = GuildRank.Officer;
            },
            Deed = (player, other) => MemberActions.Demote(other, player),
            Press = visit => visit.Tap<GuildMemberScrollViewItem>(row => row.vo.memberType == GuildMemberType.MEMBER).Tap("Remove").Tap("@common.ok"),
            IsTrue = visit => !visit.Game.Texts.Contains("Remove"),
        },
        ["the leader hands the guild over"] = new("guild.options", GuildError.LeaderStays)
        {
            Before = HandOver,
            Deed = (player, other) => HandOver(other, player),
            Press = visit => visit.Tap("Leave").Tap("@common.ok"),
            IsTrue = visit => visit.Game.Texts.Contains("Disband the guild"),
        },
        ["the player is sent away"] = new("shop.guild", ItemError.NotForSale)
        {
            Deed = (player, _) => Guilds.Leave(player),
            Press = visit => visit.Tap("@common.ok"),
            IsTrue = visit => !visit.Game.Texts.Contains("Mana Flask"),
        },
        ["an applicant is let in"] = new("mail.notices", GuildError.NoLongerOpen)
        {
            Before = (player, other) =>
            {
                Guilds.Leave(player);
                var guild = Guilds.Found(player, "Teapots");
                guild.JoinRule = JoinRule.Confirm;
                Joining.Apply(other, guild);
            },
            Deed = (player, other) =>
            {
                Joining.TakeBack(other);
                Guilds.Join(other, Guilds.Require(player));
            },
            Press = visit => visit.Tap(() => World.Root.GetAll<InboxMsgItem>()[1]).Tap("Accept"),
            IsTrue = visit => Plays.Top == ApplicationFacade.MODULE_INBOX && World.Root.GetAll<InboxMsgItem>().Count == 1,
        },
        ["a duel is called off before the bet"] = new("duel.bet", DuelError.TooLate)
        {
            Deed = CallOffDuels,
            Press = visit => visit.Tap("Confirm"),
            IsTrue = visit => World.Root.GetAll<SingleMatchInfo>().TrueForAll(row => visit.Ask(turn => turn.Find<Duel>(row.mVO!.matchId) != null)),
        },
        ["a challenger takes the gauntlet back"] = new("duel.mine", DuelError.NoSuchChallenge)
        {
            Deed = CallOffDuels,
            Press = visit => visit.Tap("Accept").See<DeckManagerPanelView>().Wait(1).Menu("back.duel.fight"),
            IsTrue = visit => visit.Game.Texts.Contains("No duels here just now."),
        },
        ["a team is full"] = new("league.teams.name", LocalServer.Pvp.Leagues.LeagueError.NoInvitation)
        {
            Before = (player, other) =>
            {
                Meet(player, other);
                TeamLeague.Of(player.Turn).Found(player.Turn, other.Uid, "Kettles").Invited.Add(player.Uid);
            },
            Deed = (player, other) =>
            {
                var league = TeamLeague.Of(player.Turn);
                foreach (var member in Guilds.Require(player).Members.FindAll(
                    member => member.Uid != player.Uid && league.TeamOf(member.Uid) == null).Take(2))
                    league.Join(player.Turn, league.TeamOf(other.Uid)!, member.Uid);
            },
            Press = visit => visit.Back().Tap("Accept"),
            IsTrue = visit => !visit.Game.Texts.Contains("Accept"),
        },
        ["the player's other window founds the team"] = new("league.teams.name", LocalServer.Pvp.Leagues.LeagueError.AlreadyEnrolled)
        {
            Deed = (player, _) => TeamLeague.Of(player.Turn).Found(player.Turn, player.Uid, "Kettles"),
            Press = visit => visit.Tap("Found"),
            IsTrue = visit => visit.Game.Texts.Contains("Kettles"),
        },
        ["a world boss is slain"] = new("worldboss", ServerErrorCode.GVG_ENEMY_WAS_DEAD)
        {
            Deed = (player, _) => player.Turn.Records<Hunt>().ToList().ForEach(hunt => hunt.BossIn(player.Turn).Health = 0),
            Press = visit => visit.Tap("Fight").Tap("StartBattles"),
            IsTrue = visit => visit.Game.Texts.Contains("No boss of yours is waiting. Walk the ruins to wake one."),
        },
        ["an enemy building falls"] = new("battleground.enemy", ServerErrorCode.GVG_ENEMY_WAS_DEAD)
        {
            Deed = (player, _) => BattlegroundStops.SetGate(player, life: 0, crewLife: 0),
            Press = visit => visit.Tap(() => visit.Find<GvGPlayerSlot>().texIcon),
            IsTrue = visit => visit.Game.Texts.Contains("In ruins"),
        },
        ["the last post is taken"] = new("base.posts", BaseError.PostsTaken)
        {
            Before = (player, _) => GuildBase.Of(player.Turn, Guilds.Require(player)).Posts.Clear(),
            Deed = (player, _) =>
            {
                var guild = Guilds.Require(player);
                var home = GuildBase.Of(player.Turn, guild);
                home.Posts.Remove(player.Uid);
                guild.Members.FindAll(member => member.Uid != player.Uid)
                    .ForEach(member => home.Posts[member.Uid] = new(Treasury, IsDefender: false));
            },
            Press = visit => visit.Tap("Attackers").Tap("TakePost"),
            IsTrue = visit => !visit.Game.Texts.Contains("Take this post"),
        },
        ["an upgrade is paid"] = new("base.donation", BaseError.DonationsClosed)
        {
            Before = Meet,
            Deed = (player, other) =>
            {
                var guild = Guilds.Require(player);
                var kitchen = GuildBase.Of(player.Turn, guild).At(Kitchen);
                foreach (var project in kitchen.Kind.Upgrades.Select(upgrade => new Project(player.Turn, guild, kitchen, upgrade))
                    .Where(project => project.IsOpen))
                {
                    LocalServer.Players.Goods[] gifts = [.. project.Missing.Where(missing => missing.Count > 0)];
                    other.Give(gifts);
                    project.Accept(other, gifts);
                }
            },
            Press = visit => visit.Tap("Give"),
            IsTrue = visit => visit.Game.Texts.Contains("100.00%"),
        },
        ["the last defenders go home"] = new("leaguewar.defenders", ErrorCode.NotThere)
        {
            Before = (player, _) =>
            {
                var guild = Guilds.Require(player);
                guild.Leader.Rank = GuildRank.Officer;
                guild.Member(player.Uid)!.Rank = GuildRank.Leader;
            },
            Deed = (player, _) => LeagueWar.Of(player.Turn, Guilds.Require(player).Id)!.Camps.ForEach(
                camp => camp.Buildings.ForEach(building => building.Defenders.Clear())),
            Press = visit => visit.Tap("Relieve"),
            IsTrue = _ => World.Root.GetAll<BuildingEditItem>().Count == 0,
        },
        ["the last candle is lit"] = new("prayer.members", UpgradeError.CannotInvite)
        {
            Deed = (player, _) => player.Section<CardPrayer>().Lit = 5,
            Press = visit => visit.Tap("Ask").Tap("@common.ok"),
            IsTrue = visit => visit.Game.Texts.Contains("5 / 5"),
        },
    };

    public static IEnumerable<TheoryDataRow<string>> Deeds => Meetings.Keys.Select(deed => new TheoryDataRow<string>(deed));

    [Theory, MemberData(nameof(Deeds))]
    public void AfterTheRefusalTheScreenShowsWhatAnotherHasDone(string deed)
    {
        var meeting = Meetings[deed];
        var stop = Stop.Find(meeting.Stop)!;
        Plays.Hold(stop, visit =>
        {
            visit.See<HomePanelView>();
            var other = new OtherPlayer(visit.Server);
            Do((_, other) => Guilds.Leave(other));
            Do(meeting.Before);
            visit.GoTo(stop);
            Do(meeting.Deed);
            meeting.Press(visit);
            visit.WaitFor($"@error.{meeting.Refusal}").Tap("@common.ok").WaitFor(() => meeting.IsTrue(visit));

            void Do(Action<ServerPlayer, ServerPlayer> act) => visit.Server.Do(turn => act(turn.Other(visit.Uid), turn.Other(other.Uid)));
        });
    }

    /// <summary>The other joins the player's guild.</summary>
    private static void Meet(ServerPlayer player, ServerPlayer other) => Guilds.Join(other, Guilds.Require(player));

    /// <summary>The other leads the guild in which the player is a plain member.</summary>
    private static void HandOver(ServerPlayer player, ServerPlayer other)
    {
        if (Guilds.Of(other) == null)
            Meet(player, other);
        var guild = Guilds.Require(player);
        guild.Leader.Rank = GuildRank.Member;
        guild.Member(other.Uid)!.Rank = GuildRank.Leader;
    }

    private static void CallOffDuels(ServerPlayer player, ServerPlayer other) =>
        DuelHall.Open(player.Turn).ForEach(duel => DuelHall.CallOff(player.Turn, duel, "duel_declined"));

    private sealed record Meeting(string Stop, int Refusal)
    {
        public Action<ServerPlayer, ServerPlayer> Before { get; init; } = (_, _) => { };

        public required Action<ServerPlayer, ServerPlayer> Deed { get; init; }

        /// <summary>The player uses what the screen still offers.</summary>
        public required Action<Visit> Press { get; init; }

        /// <summary>Whether the screen shows what the other has done.</summary>
        public required Func<Visit, bool> IsTrue { get; init; }
    }
}
