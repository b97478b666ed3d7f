using System.Text.Json.Serialization;

namespace LocalServer.Guild;

/// <summary>A guild: who is in it and how it shows itself. Its feed, raids and wars are records of their own, by its id.</summary>
public sealed class GuildRecord
{
    public const int HighestLevel = 20;
    public const int HoursToDisband = 72;

    /// <summary>No two guilds have the same, in whichever realm. It is also the guild's chat channel.</summary>
    public int Id { get; set; }

    public string Name { get; set; } = "";

    public string Description { get; set; } = "";

    public string Announcement { get; set; } = "";

    public JoinRule JoinRule { get; set; } = JoinRule.Anyone;

    public Crest Crest { get; set; } = Crest.Plain;

    public int Flag { get; set; } = 1;

    /// <summary>All might that members have ever earned for it, those who left included.</summary>
    public int Might { get; set; }

    /// <summary>In the order in which they joined.</summary>
    public List<GuildMember> Members { get; set; } = [];

    /// <summary>Its own titles; a rank without one has the default.</summary>
    public Dictionary<GuildRank, string> Titles { get; set; } = [];

    /// <summary>The uids of those who have asked to join and wait for an answer.</summary>
    public List<int> Applicants { get; set; } = [];

    /// <summary>The uids of those who have been invited and haven't answered.</summary>
    public List<int> Invited { get; set; } = [];

    /// <summary>Inhabitants whom it has sent or turned away. They don't ask again, but follow an invitation.</summary>
    public HashSet<int> Dismissed { get; set; } = [];

    public WeeklyCount GiftPoints { get; set; } = new();

    /// <summary>Unix seconds; 0 unless the leader is disbanding it.</summary>
    public long DisbandsAt { get; set; }

    [JsonIgnore]
    public bool IsDisbanding => DisbandsAt != 0;

    [JsonIgnore]
    public int Officers => Members.Count(member => member.Rank == GuildRank.Officer);

    [JsonIgnore]
    public GuildMember Leader => Members.First(member => member.Rank == GuildRank.Leader);

    [JsonIgnore]
    public int Level => Enumerable.Range(1, HighestLevel).Last(level => Might >= MightFor(level));

    [JsonIgnore]
    public int MostMembers => 15 + Level;

    [JsonIgnore]
    public int MostOfficers => 2 + Level / 5;

    [JsonIgnore]
    public bool HasRoom => Members.Count < MostMembers;

    /// <summary>A real player is in it, so somebody cares what becomes of it.</summary>
    [JsonIgnore]
    public bool HasRealMember => Members.Exists(member => Player.IsReal(member.Uid));

    /// <summary>All might that it takes to reach this level.</summary>
    public static int MightFor(int level) => 500 * (level - 1) * level;

    public GuildMember? Member(int uid) => Members.Find(member => member.Uid == uid);

    /// <summary>Real players ask as often as they like.</summary>
    public void Dismiss(Player player)
    {
        if (player.IsInhabitant)
            Dismissed.Add(player.Uid);
    }

    /// <summary>The guild as lists show it to this player.</summary>
    public JsonObject ToListItem(Player reader) => Crest.AddTo(new JsonObject
    {
        ["id"] = Id,
        ["worldId"] = reader.Turn.Realm,
        ["name"] = Name,
        ["desc"] = OldGuilds.TextFor(reader, Description),
        ["leader"] = Faces.Find(reader.Turn, Leader.Uid)?.Name,
        ["members"] = Members.Count,
        ["maxMember"] = MostMembers,
        ["mights"] = Might,
        ["joinType"] = (int)JoinRule,
        ["level"] = Level,
        ["flagId"] = Flag,
    });
}
