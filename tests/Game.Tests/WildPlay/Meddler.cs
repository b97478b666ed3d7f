using LocalServer.Decks;
using LocalServer.Guild;
using LocalServer.Guild.Members;
using LocalServer.Guild.Raids;
using LocalServer.GuildWar.Battlegrounds;
using LocalServer.GuildWar.Buildings;
using LocalServer.Pvp.Duels;
using LocalServer.Requests;
using LocalServer.Siege;
using LocalServer.Siege.Castles;
using LocalServer.Siege.Marches;
using LocalServer.Social.Post;
using Tour;
using ServerPlayer = LocalServer.Players.Player;

namespace Game.Tests.WildPlay;

/// <summary>Does what others do to a player, whose screens know nothing of it yet.</summary>
internal sealed class Meddler(Visit visit, Random luck)
{
    private static readonly (string Name, Action<ServerPlayer, ServerPlayer, Random> Run)[] Deeds =
    [
        ("expels the player", (player, _, _) => Guilds.Leave(player)),
        ("joins the player", (player, other, _) => Meet(player, other)),
        ("takes the guild over", (player, other, _) => TakeOver(player, other)),
        ("disbands the guild", (player, _, _) => Guilds.Of(player)?.Members.ConvertAll(member => player.Turn.Other(member.Uid))
            .ForEach(Guilds.Leave)),
        ("writes", (player, other, _) => Mail.Write(other, player, "Tea?", "At [FF0000]five.")),
        ("throws down the gauntlet", (player, other, _) => DuelHall.Challenge(other, player, new Stake(1, 0), Parties.Current(other))),
        ("calls the duels off", (player, _, _) =>
            DuelHall.Open(player.Turn).FindAll(duel => duel.Involves(player.Uid))
                .ForEach(duel => DuelHall.CallOff(player.Turn, duel, "duel_declined"))),
        ("takes the castle", TakeCastle),
        ("slays the raid's boss", (player, _, _) => EndRaid(player)),
        ("razes a base", (player, _, luck) => Attendance.Of(player).Battle.Parties[luck.Next(2)].Strongholds.ForEach(stronghold =>
            stronghold.Life = 0)),
        ("relieves all defenders", (player, _, _) =>
            LeagueWar.Of(player.Turn, Guilds.Require(player).Id)?.Camps.ForEach(
                camp => camp.Buildings.ForEach(building => building.Defenders.Clear()))),
    ];

    private readonly OtherPlayer neighbour = new(visit.Server);

    /// <summary>Does something, if the rules and the moment allow it, and says what.</summary>
    public string Meddle()
    {
        if (string.IsNullOrEmpty(ApplicationVO.uid))
            return "nobody knows the player yet";
        var (name, run) = Deeds[luck.Next(Deeds.Length)];
        try
        {
            visit.Server.Do(turn => run(turn.Other(visit.Uid), turn.Other(neighbour.Uid), luck));
            return $"somebody {name}";
        }
        catch (Exception e) when (e is Refusal or InvalidOperationException)
        {
            return $"nobody {name}";
        }
    }

    private static void Meet(ServerPlayer player, ServerPlayer other)
    {
        Guilds.Leave(other);
        if (Guilds.Of(player) is { } guild)
            Guilds.Join(other, guild);
        else
            Guilds.Join(player, Guilds.Found(other, "Kettles"));
    }

    private static void TakeOver(ServerPlayer player, ServerPlayer other)
    {
        Meet(player, other);
        var guild = Guilds.Require(player);
        while (guild.Leader.Uid != other.Uid)
            MemberActions.Promote(player.Turn.Other(guild.Leader.Uid), other);
    }

    private static void TakeCastle(ServerPlayer player, ServerPlayer other, Random luck)
    {
        var castle = SiegeMoments.Here(player);
        int clan = luck.Next(1, 4);
        castle.Declare(clan, strength: 1000, zeal: 1, player.Now);
        new CastleLife(player.Turn, March.Of(player).Season).Take(castle, clan, player.Now);
    }

    private static void EndRaid(ServerPlayer player)
    {
        var guild = Guilds.Require(player);
        if (GuildRaids.Of(player.Turn, guild).Latest is { IsOver: false } raid)
            GuildRaids.End(player.Turn, guild, raid);
    }
}
