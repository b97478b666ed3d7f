using LocalServer.Decks;
using LocalServer.Guild;
using LocalServer.Guild.Members;
using LocalServer.Guild.Raids;
using LocalServer.GuildWar.Battlegrounds;
using LocalServer.GuildWar.Buildings;
using LocalServer.People;
using LocalServer.Players;
using LocalServer.Pvp.Duels;
using LocalServer.Requests;
using LocalServer.Siege;
using LocalServer.Siege.Castles;
using LocalServer.Siege.Marches;
using LocalServer.Social.Post;
using Tour;
using ServerPlayer = LocalServer.Players.Player;

namespace Game.Tests.WildPlay;

/// <summary>What other players do to one whose screens know nothing of it yet.</summary>
internal sealed class Meddler
{
    private readonly Visit visit;
    private readonly Random luck;
    private readonly OtherPlayer neighbour;
    private readonly (string Name, Action<ServerPlayer, ServerPlayer> Do)[] deeds;

    public Meddler(Visit visit, Random luck)
    {
        (this.visit, this.luck, neighbour) = (visit, luck, new OtherPlayer(visit.Server));
        deeds =
        [
            ("expels", (player, _) => Guilds.Leave(player)),
            ("lets in", (player, other) => Meet(player, other)),
            ("takes over the guild", TakeOver),
            ("disbands the guild", (player, _) =>
            {
                foreach (var member in Guilds.Of(player)?.Members.ToList() ?? [])
                    Guilds.Leave(player.Turn.Other(member.Uid));
            }),
            ("writes", (player, other) => Mail.Write(other, player, "Tea?", "At [FF0000]five.")),
            ("challenges", (player, other) => DuelHall.Challenge(other, player, new Stake(1, 0), Parties.Current(other))),
            ("calls off", (player, _) => DuelHall.Open(player.Turn).FindAll(duel => duel.Involves(player.Uid)).ForEach(duel => DuelHall.CallOff(player.Turn, duel, "duel_declined"))),
            ("moves the castle on", (player, _) => SiegeMoments.Here(player).Until = player.Now),
            ("takes the castle", (player, other) =>
            {
                var castle = SiegeMoments.Here(player);
                castle.Declare(1 + luck.Next(3), 1000, 1, player.Now);
                new CastleLife(player.Turn, March.Of(player).Season).Take(castle, 1 + luck.Next(3), player.Now);
            }),
            ("ends the raid", (player, _) =>
            {
                var guild = Guilds.Require(player);
                if (GuildRaids.Of(player.Turn, guild).Latest is { IsOver: false } raid)
                    GuildRaids.End(player.Turn, guild, raid);
            }),
            ("razes the base", (player, _) =>
            {
                var battle = Attendance.Of(player).Battle;
                battle.Parties[luck.Next(2)].Strongholds.ForEach(stronghold => stronghold.Life = 0);
            }),
            ("relieves the defenders", (player, _) =>
            {
                foreach (var building in LeagueWar.Of(player.Turn, Guilds.Require(player).Id)!.Camps.SelectMany(camp => camp.Buildings))
                    building.Defenders.Clear();
            }),
        ];
    }

    /// <summary>Does something that the rules allow at this moment, and says what.</summary>
    public string Meddle()
    {
        var (name, act) = deeds[luck.Next(deeds.Length)];
        try
        {
            visit.Server.Do(turn => act(turn.Other(visit.Uid), turn.Other(neighbour.Uid)));
            return $"somebody {name}";
        }
        catch (Exception e) when (e is Refusal or InvalidOperationException or NullReferenceException)
        {
            return $"somebody can't: {name}";
        }
    }

    private static void Meet(ServerPlayer player, ServerPlayer other)
    {
        if (Guilds.Of(player) is { } guild)
        {
            Guilds.Leave(other);
            Guilds.Join(other, guild);
        }
        else
        {
            Guilds.Join(player, Guilds.Of(other) ?? Guilds.Found(other, "Kettles"));
        }
    }

    private static void TakeOver(ServerPlayer player, ServerPlayer other)
    {
        Meet(player, other);
        var guild = Guilds.Require(player);
        while (guild.Leader.Uid != other.Uid)
            MemberActions.Promote(player.Turn.Other(guild.Leader.Uid), other);
    }
}
