using System.Text.Json.Serialization;
using LocalServer.Battle;
using LocalServer.Guild;
using LocalServer.Siege.Maps;

namespace LocalServer.Siege.Castles;

/// <summary>A castle in the present season. <see cref="CastleLife"/> moves it on through time.</summary>
public sealed class Castle
{
    public const int VotesToClaim = 3;
    public const int MostGarrisoned = 10;

    /// <summary>The inhabitants who guard every castle.</summary>
    public const int Levies = 2;

    private const double LordLives = 2;

    public int Id { get; set; }

    /// <summary>0 for none; the guild likewise.</summary>
    public int Clan { get; set; }

    public int GuildId { get; set; }

    public CastleStatus Status { get; set; }

    /// <summary>The second at which the status ends. A peace ends with a war of the inhabitants, which clients aren't told of.</summary>
    public long Until { get; set; }

    /// <summary>Wall, gate and troops.</summary>
    public List<Defence> Defences { get; set; } = [new(), new(), new()];

    /// <summary>The real players whose parties guard it.</summary>
    public List<int> Garrison { get; set; } = [];

    public Assault? War { get; set; }

    /// <summary>The uids of those who have voted, by their guild.</summary>
    public Dictionary<int, List<int>> Votes { get; set; } = [];

    /// <summary>When the voters' comrades follow them; 0 for never.</summary>
    public long ComradesVoteAt { get; set; }

    /// <summary>Counts the times that luck was asked about it.</summary>
    public int Draws { get; set; }

    /// <summary>1 before the walls, 2 among the guards, 3 before the lord; 0 unless it is under attack.</summary>
    [JsonIgnore]
    public int Wave => Status != CastleStatus.Combat ? 0
        : this[Defence.Wall].Health() > 0 && this[Defence.Gate].Health() > 0 ? 1
        : War!.Guards.Count > 0 ? 2 : 3;

    /// <summary>Real players can earn or lose something here, so whatever happens to it happens at its time.</summary>
    [JsonIgnore]
    public bool HasStakes => Garrison.Count > 0 || War?.Attackers.Count > 0 || HasPlayersVote;

    [JsonIgnore]
    public bool HasPlayersVote => Votes.Values.Any(voters => voters.Exists(Player.IsReal));

    public Defence this[int type] => Defences[type - 1];

    public static int SecondsOf(CastleStatus status) => Calendar.Minute * (status is CastleStatus.Combat or CastleStatus.Protection ? 30 : 10);

    public void Become(CastleStatus status, long now) => (Status, Until) = (status, now + SecondsOf(status));

    public void Declare(int clan, int strength, double zeal, long now)
    {
        Become(CastleStatus.Prepare, now);
        War = new Assault { Clan = clan, Strength = strength, Zeal = zeal, Lord = LordFor(strength) };
    }

    /// <summary>The unhurt lord, as a match for a party of this strength.</summary>
    public Boss LordFor(int strength) =>
        Boss.Of(SiegeMap.Site(Id).Lord, level: 10 * Defences.Max(defence => defence.Level), strength, LordLives);

    public bool IsOfClanOf(Player player) => Clan == player.Section<Profile>().Clan;

    /// <summary>While it is being claimed, even the victors stand outside.</summary>
    public bool IsHomeOf(Player player) => IsOfClanOf(player) && Status != CastleStatus.Claiming;

    /// <summary>Whether a party of the player's could join the garrison. Once the walls are breached nobody gets in.</summary>
    public bool HasPostFor(Player player) => IsHomeOf(player) && Wave <= 1 && Garrison.Count < MostGarrisoned;

    /// <summary>Whether the player has voted for the guild that they are in now.</summary>
    public bool HasVoteOf(Player player) => Votes.GetValueOrDefault(Guilds.Of(player)?.Id ?? 0)?.Contains(player.Uid) == true;

    public bool CanBeClaimedBy(Player player) =>
        GuildId == 0 && Status != CastleStatus.Combat && IsOfClanOf(player) && Guilds.Of(player) != null && !HasVoteOf(player);

    /// <summary>Fills in what the map shows of it.</summary>
    public JsonObject Summarise(Turn turn, JsonObject record)
    {
        var guild = GuildId == 0 ? null : Guilds.Find(turn, GuildId);
        (record["castleId"], record["status"], record["ownClan"], record["ownGuild"]) = (Id, (int)Status, Clan, guild?.Id ?? 0);
        record["nextStatusLeftSecs"] = Status == CastleStatus.Peace ? 0 : Until - turn.Now;
        if (guild != null)
            record["guildData"] = guild.Crest.AddTo(new JsonObject { ["guildName"] = guild.Name });
        return record;
    }
}
