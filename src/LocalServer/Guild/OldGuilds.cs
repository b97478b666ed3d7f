using LocalServer.World;

namespace LocalServer.Guild;

/// <summary>The guilds of the inhabitants, as they are before play has changed them.</summary>
public static class OldGuilds
{
    private const int Officers = 2;
    private const int MightPerLevel = 60;
    private const string Greeting = "guild.announcement.old";

    /// <summary>Realms of earlier versions have stored this one.</summary>
    private const string EarlierGreeting = "guild.announcement.older";

    /// <summary>From the weakest guild upwards, so that there is one of each rule near every strength.</summary>
    private static readonly JoinRule[] Rules = [JoinRule.Anyone, JoinRule.Confirm, JoinRule.Anyone, JoinRule.Invite];

    private static readonly DataRow[] Looks = [.. DataRow.Read(DataFiles.PathOf("Guild", "guilds.table"))];

    [AddsToInhabitant]
    public static void Seat(Player player, Inhabitant inhabitant) => Guilds.Seat(player, inhabitant.GuildId);

    /// <summary>A guild's description or announcement for this reader: in their language, unless a player has written it.</summary>
    internal static string TextFor(Player reader, string text)
    {
        string[] greetings = [Greeting, EarlierGreeting];
        if (Array.Find(greetings, greeting => TextBook.Languages.Any(language => reader.World.TextOf(greeting, language) == text)) is { } known)
            return reader.World.TextOf(known, reader.Language);
        return Array.Find(Looks, look => TextBook.Languages.Any(language => look[language] == text))?[reader.Language] ?? text;
    }

    internal static string NameOf(Turn turn, int id) => LookOf(turn, id - Roster.Of(turn).GuildIds[0])["name"];

    internal static GuildRecord Make(Turn turn, int id)
    {
        var roster = Roster.Of(turn);
        int index = id - roster.GuildIds[0];
        var people = roster.People.Where(inhabitant => inhabitant.GuildId == id).OrderByDescending(inhabitant => inhabitant.Standing).ToList();
        var look = LookOf(turn, index);
        var members = people.Select((inhabitant, place) => new GuildMember
        {
            Uid = inhabitant.Uid,
            Rank = place switch { 0 => GuildRank.Leader, <= Officers => GuildRank.Officer, _ => GuildRank.Member },
            Joined = turn.Server.Founded - (long)(people.Count - place) * Calendar.Day / 3,
            Might = new WeeklyCount { Total = inhabitant.Level * MightPerLevel },
        }).ToList();

        return new GuildRecord
        {
            Id = id,
            Name = look["name"],
            Description = look[turn.Server.Realms[turn.Realm].Language],
            Announcement = turn.World.TextOf(Greeting, turn.Server.Realms[turn.Realm].Language),
            JoinRule = Rules[index % Rules.Length],
            Crest = new Crest(look.Number("style"), look.Number("base"), look.Number("primary"), look.Number("emblem")),
            Flag = people[0].Flag,
            Might = Purse.Sum(members.Sum(member => member.Might.Total), turn.Record<UnseenMight>().Earned.GetValueOrDefault(id)),
            Members = members,
        };
    }

    /// <summary>Names are dealt by luck, but a guild that the townsfolk speak of has the name that they give it.</summary>
    private static DataRow LookOf(Turn turn, int index)
    {
        var roster = Roster.Of(turn);
        DataRow[] looks = [.. Looks];
        turn.Server.Luck("guilds", turn.Realm).Shuffle(looks);
        foreach (var (person, inhabitant) in Townsperson.All.Zip(roster.People).Where(pair => pair.First.GuildName != null))
        {
            int theirs = inhabitant.GuildId - roster.GuildIds[0];
            int named = Array.FindIndex(looks, look => look["name"] == person.GuildName);
            (looks[theirs], looks[named]) = (looks[named], looks[theirs]);
        }

        return looks[index];
    }
}
