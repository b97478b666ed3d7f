using System.Text;
using System.Text.RegularExpressions;
using LocalServer.Decks;
using LocalServer.Guild;
using LocalServer.Guild.Raids;
using LocalServer.GuildWar.Battlegrounds;
using LocalServer.GuildWar.Buildings;
using LocalServer.People;
using LocalServer.Pvp.Duels;
using LocalServer.Rankings;
using LocalServer.Shop.Auctions;
using LocalServer.Siege;
using LocalServer.Social.Post;
using LocalServer.Tests.GuildWar;
using LocalServer.Towers.WorldBosses;

namespace LocalServer.Tests.People;

public sealed class LeavingTests : WarTest
{
    /// <summary>How a player comes into the records named.</summary>
    private static readonly Dictionary<string, Action<Player>> Ways = new()
    {
        [nameof(LeagueWar)] = player =>
        {
            var camp = LeagueWar.Of(player.Turn, Guilds.Require(player).Id)!.CampOf(Guilds.Require(player).Id);
            camp.Buildings[0].Defenders.Insert(0, new LeagueBuilding.Defender(player.Uid, 1, WarWalks.SideOf(player)));
            camp.WarriorOf(player.Uid).Feats = 7;
        },
        [nameof(LeagueStanding)] = player => LeagueStanding.Of(player.Turn, Guilds.Require(player)).Veterans.Add(player.Uid),
        [nameof(Battleground)] = player => Attendance.Of(player).Join(),
        [nameof(GuildRaids)] = player =>
        {
            var raid = GuildRaids.Of(player.Turn, Guilds.Require(player)).Latest!;
            raid.Book(Face.Of(player), level: 1, damage: 10, hasWon: false);
            raid.Boss.Wound(player.Uid, 10);
        },
        [nameof(SiegeSeason)] = player =>
        {
            SiegeMoments.Here(player).Garrison.Add(player.Uid);
            SiegeMoments.Here(player).War!.Attackers.Add(player.Uid);
        },
        [nameof(BoardScores)] = player => Board.Of(player.Turn, "duel.honour").Add(player.Uid, 20),
        [nameof(Hunt)] = _ => { },
        [nameof(Auction)] = player =>
        {
            player.Section<Purse>().Take(player, Goods.Gems(50));
            player.Turn.Keep(Calendar.At(Auction.Key, player.Now).Edition, new Auction { Bids = [new Bid(1, player.Uid, "", 50)] });
        },
        [nameof(Duel)] = player =>
        {
            var level = Knight.Look(player.Turn, player.Uid).Level;
            var rival = Faces.All(player.Turn)
                .First(face => face is { IsInhabitant: true, Level: >= 5 } && Knight.Look(player.Turn, face.Uid).Level == level);
            DuelHall.Challenge(player, player.Turn.Other(rival.Uid), new Stake(5, 2000), Parties.Current(player));
        },
    };

    [Theory]
    [InlineData(nameof(LeagueWar), "leaguewar.battle")]
    [InlineData(nameof(LeagueStanding), "leaguewar.battle")]
    [InlineData(nameof(Battleground), "war.battle")]
    [InlineData(nameof(GuildRaids), "raid.running")]
    [InlineData(nameof(SiegeSeason), "castle.guards")]
    [InlineData(nameof(BoardScores), "guild.member")]
    [InlineData(nameof(Hunt), "worldBoss.hunt", "worldboss")]
    [InlineData(nameof(Auction), "auction")]
    [InlineData(nameof(Duel), "rich", "duel_called_off")]
    public async Task WhoLeavesTheRealmLeavesItsRecordsAndTakesAlongWhatIsTheirs(string record, string moment, string? mail = null)
    {
        await Reach(moment);
        int gems = Ask(player => player.Section<Purse>()[PlayerValue.Gems]);
        Change(Ways[record]);
        Assert.True(IsIn(record));

        Change(player => player.LeaveRealm());

        Assert.False(IsIn(record));
        Assert.Equal(gems, Ask(player => player.Section<Purse>()[PlayerValue.Gems]));
        Assert.True(mail == null || Ask(player => player.Section<Mailbox>().Attachments.Exists(attachment => attachment.Source == mail)));
        Change(player => player.Section<Profile>().Realm++);
        Server.Game.Skip(2 * Calendar.Day);
    }

    private bool IsIn(string record)
    {
        var rows = Server.Game.Rows.Of(FormattableString.Invariant($"realm/{Ask(player => player.Turn.Realm)}/{record}"));
        return rows.Values.Any(json => Regex.IsMatch(Encoding.UTF8.GetString(json), $@"\b{Uid}\b"));
    }
}
