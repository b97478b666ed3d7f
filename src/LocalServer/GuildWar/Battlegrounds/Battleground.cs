using LocalServer.Guild;

namespace LocalServer.GuildWar.Battlegrounds;

/// <summary>One battle between two guilds. It is kept for as long as it is the last one of a guild's diary.</summary>
public sealed class Battleground
{
    public const int Seconds = Calendar.Hour;

    public int Id { get; set; }

    /// <summary>Unix seconds.</summary>
    public long Start { get; set; }

    /// <summary>An hour after the start, or when a base was razed.</summary>
    public long End { get; set; }

    /// <summary>The minutes in which the inhabitants have made their moves.</summary>
    public int MinutesPlayed { get; set; }

    /// <summary>The result is written down and the spoils are sent.</summary>
    public bool IsOver { get; set; }

    /// <summary>The challenger first.</summary>
    public List<WarParty> Parties { get; set; } = [];

    /// <summary>Takes the player out of the battles that still run. Their score stays with the guild.</summary>
    [OnLeaving]
    public static void Forget(Player player)
    {
        foreach (var party in player.Turn.Records<Battleground>().Where(battle => !battle.IsOver).SelectMany(battle => battle.Parties))
        {
            party.FormerScore += party.Member(player.Uid)?.Score ?? 0;
            party.Members.RemoveAll(member => member.Face.Uid == player.Uid);
        }
    }

    public WarParty PartyOf(int guildId) => Parties.First(party => party.GuildId == guildId);

    public WarParty EnemyOf(WarParty party) => Parties.First(other => other != party);

    /// <summary>Whether the battle still runs with this member of the guild.</summary>
    public bool IsJoinedBy(Player player, GuildRecord guild) => !IsOver && PartyOf(guild.Id).Member(player.Uid) is { HasJoined: true };

    /// <summary>Whoever razes the other base wins; else the higher score, and in a tie the guild that was challenged.</summary>
    public bool IsWonBy(WarParty party)
    {
        var enemy = EnemyOf(party);
        if (party.IsRazed || enemy.IsRazed)
            return enemy.IsRazed;
        return party.Score == enemy.Score ? party == Parties[1] : party.Score > enemy.Score;
    }
}
