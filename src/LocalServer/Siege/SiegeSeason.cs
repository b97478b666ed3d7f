using LocalServer.Guild;
using LocalServer.Siege.Castles;
using LocalServer.Siege.Maps;
using LocalServer.Siege.Marches;

namespace LocalServer.Siege;

/// <summary>The castles of a realm. Each season begins with all of them back in the hands of their first clans.</summary>
public sealed class SiegeSeason
{
    public const string Key = "siege";
    public const string PlayerBoard = "siege.players", GuildBoard = "siege.guilds";

    private const string Wake = "siege.wake";

    public long Edition { get; set; } = -1;

    public List<Castle> Castles { get; set; } = [];

    /// <summary>With all that has happened until now.</summary>
    public static SiegeSeason Of(Turn turn)
    {
        var period = Calendar.At(Key, turn.Now);
        var season = turn.Record<SiegeSeason>();
        var life = new CastleLife(turn, period.Edition);
        if (season.Edition != period.Edition)
            (season.Edition, season.Castles) =
                (period.Edition, [.. SiegeMap.Sites.Where(site => !site.IsGate).Select(site => life.Found(site, period.Start))]);
        season.Castles.ForEach(life.CatchUp);
        return season;
    }

    public static int SecondsLeft(Turn turn) => Calendar.At(Key, turn.Now).Left(turn.Now);

    /// <summary>Siege points count for the player and for their guild.</summary>
    public static void Award(Player player, int points)
    {
        player.Give(Goods.Of(PlayerValue.CastlePoints, points));
        Board.Of(player.Turn, PlayerBoard).Add(player.Uid, points);
        if (Guilds.Of(player) is { } guild)
            Board.Of(player.Turn, GuildBoard).Add(guild.Id, points);
    }

    /// <summary>
    /// Sees to it that all happens at its time to a castle in which a player has a stake. Guards, attackers and voters get what is
    /// theirs without looking, and before the season ends.
    /// </summary>
    public static void Watch(Turn turn, Castle castle)
    {
        if (castle.HasStakes)
            turn.Agenda.Plan(CastleLife.NextEvent(castle), Wake, castle.Id);
    }

    [OnAgenda(Wake)]
    public static void GoOn(Turn turn, AgendaEntry entry) => Watch(turn, Of(turn).Castles.Single(castle => castle.Id == entry.Id));

    /// <summary>Games that earlier versions have saved hold guards for whom nothing is planned.</summary>
    [Hears(Deed.SignedIn)]
    public static void Resume(Player player, Done done)
    {
        foreach (var castle in player.Turn.Find<SiegeSeason>(0)?.Castles ?? [])
        {
            if (player.Turn.Agenda.When(Wake, castle.Id) == null)
                Watch(player.Turn, castle);
        }
    }

    [OnLeaving]
    public static void Forget(Player player)
    {
        foreach (var castle in player.Turn.Find<SiegeSeason>(0)?.Castles ?? [])
        {
            castle.Garrison.Remove(player.Uid);
            castle.War?.Attackers.Remove(player.Uid);
            if (castle.War?.Guards.Remove(player.Uid) == true)
                castle.War.Guard = null;
        }

        // Elsewhere they begin at their clan's gate.
        player.Section<March>().Season = -1;
    }

    public Castle? GarrisonOf(Player player) => Castles.Find(castle => castle.Garrison.Contains(player.Uid));
}
