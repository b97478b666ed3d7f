using System.Text.Json.Serialization;
using LocalServer.Guild;

namespace LocalServer.GuildWar.Bases;

/// <summary>A guild's buildings and who is posted in them, under the guild's id.</summary>
public sealed class GuildBase
{
    public const int Rows = 3, Columns = 3;

    private const int GuildLevelsPerUpgrade = 3;

    /// <summary>Where inhabitants stand guard by themselves, one in each: the front, then what is worth most.</summary>
    private static readonly int[] UsualGuard = [22, 12, 32, 21, 30, 20, 10];

    public List<Building> Buildings { get; set; } = [];

    /// <summary>By uid. Members without one march out of the hall, and inhabitants among them may go on guard.</summary>
    public Dictionary<int, WarPost> Posts { get; set; } = [];

    /// <summary>Buildings whose last defender the leader has sent away. Inhabitants don't take these posts by themselves.</summary>
    public HashSet<int> Bared { get; set; } = [];

    /// <summary>Where everybody is who holds no other post.</summary>
    [JsonIgnore]
    public WarPost Reserve => new(Buildings.First(building => building.Type == BuildingKind.Hall).Index, IsDefender: false);

    public static GuildBase Of(Turn turn, GuildRecord guild)
    {
        var home = turn.Record(guild.Id, () => Begin(turn, guild));
        foreach (int gone in home.Posts.Keys.Where(uid => guild.Member(uid) == null).ToList())
            home.Posts.Remove(gone);
        home.StandGuard(guild);
        return home;
    }

    /// <summary>
    /// The last levels have become dearer. What a guild had gathered for one is the same share of its price now, or members who had all the gold
    /// together would have to begin anew.
    /// </summary>
    [MendsRealm("Construction.Donated")]
    public static void KeepShares(Turn turn)
    {
        foreach (var (kind, work) in turn.Records<GuildBase>().SelectMany(home => home.Buildings).SelectMany(building => building.Works))
            work.KeepShareOfGold(BaseUpgrade.All[kind]);
    }

    /// <summary>The building that a client names, or a refusal.</summary>
    public Building At(int index) => Buildings.Find(building => building.Index == index) ?? throw new Refusal(ErrorCode.NotThere);

    public WarPost PostOf(int uid) => Posts.GetValueOrDefault(uid) ?? Reserve;

    public int CountAt(GuildRecord guild, WarPost post) => guild.Members.Count(member => PostOf(member.Uid) == post);

    public JsonObject Describe(Turn turn, GuildRecord guild, Building building) => building.ToDetail(
        turn,
        building.LifeAt(turn.Now),
        [.. guild.Members
            .Where(member => PostOf(member.Uid).Building == building.Index)
            .Select(member => Soldier.Of<Soldier>(turn.Other(member.Uid), PostOf(member.Uid)))]);

    /// <summary>The inhabitants' guilds build as much as those whom they fight.</summary>
    public void KeepPace(GuildBase other, long now)
    {
        foreach (var (building, theirs) in Buildings.Join(other.Buildings, building => building.Index, theirs => theirs.Index, ValueTuple.Create))
        {
            foreach (var (upgrade, work) in building.Works)
                work.Paid = Math.Max(work.Paid, theirs.Works.GetValueOrDefault(upgrade)?.LevelAt(now) ?? 0);
        }
    }

    /// <summary>Inhabitants whom nobody has posted shield what has no defender.</summary>
    private void StandGuard(GuildRecord guild)
    {
        var idle = guild.Members.Where(member => !Player.IsReal(member.Uid) && !Posts.ContainsKey(member.Uid));
        var free = UsualGuard.Select(place => new WarPost(place, IsDefender: true))
            .Where(post => !Bared.Contains(post.Building) && !Posts.ContainsValue(post));
        foreach (var (member, post) in idle.Zip(free).ToList())
            Posts[member.Uid] = post;
    }

    /// <summary>Bare for a new guild; the inhabitants' guilds have built and posted guards for a while.</summary>
    private static GuildBase Begin(Turn turn, GuildRecord guild)
    {
        int[] founders = [.. Roster.Of(turn).People.Where(person => person.GuildId == guild.Id).Select(person => person.Uid)];
        int standing = founders.Length == 0 ? 0 : OldGuilds.Make(turn, guild.Id).Level / GuildLevelsPerUpgrade;
        var luck = turn.Server.Luck("guild.base", guild.Id);
        luck.Shuffle(founders);
        return new GuildBase
        {
            Buildings =
                [.. BuildingKind.All.Values.SelectMany(kind => kind.Places.Select(place => Raise(kind, place))).OrderBy(building => building.Index)],
            Posts = founders.Zip(UsualGuard).ToDictionary(guard => guard.First, guard => new WarPost(guard.Second, IsDefender: true)),
        };

        Building Raise(BuildingKind kind, int place) => new()
        {
            Index = place, Type = kind.Type, Column = place % 10, Row = place / 10 - 1,
            Works = kind.Upgrades.ToDictionary(upgrade => upgrade, upgrade => new Construction { Paid = FirstLevel(BaseUpgrade.All[upgrade]) }),
        };

        int FirstLevel(BaseUpgrade upgrade) => upgrade is { After: null, GuildLevel: 0 } ? Math.Min(luck.Next(standing + 1), upgrade.Levels) : 0;
    }
}
