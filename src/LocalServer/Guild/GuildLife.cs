using LocalServer.Guild.Gifts;
using LocalServer.Guild.Members;

namespace LocalServer.Guild;

/// <summary>What inhabitants do in and for the guild of a real player.</summary>
public static class GuildLife
{
    private const string FirstApplicant = "guild.applicant";
    private const int FirstApplicants = 3;

    /// <summary>This many are near enough in strength to think of joining.</summary>
    private const int LikeMinds = 6;

    /// <summary>Somebody without a guild comes first, unless they are this far apart; as a ratio's logarithm, twice as strong or half.</summary>
    private const double Reach = 0.7;

    /// <summary>Inhabitants' guilds lose nobody when they have no more than these.</summary>
    private const int LeastLeft = 10;

    /// <summary>Inhabitants leave these for those whom the leader wants to invite.</summary>
    private const int SpareSeats = 2;

    private const int LeastMight = 20, MostMight = 80;
    private const int LeastGiftPoints = 20, MostGiftPoints = 60;

    /// <summary>
    /// Somebody without a guild walks in or asks to, as the guild's rule allows. When there is nobody left, a member of another guild leaves it
    /// for this one.
    /// </summary>
    [Habit("guild.apply", timesADay: 4)]
    public static void Apply(Player player)
    {
        if (Guilds.Of(player) is not { IsDisbanding: false, JoinRule: not JoinRule.Invite } guild
            || guild.Leader.Uid != player.Uid || guild.Members.Count >= guild.MostMembers - SpareSeats)
        {
            return;
        }

        // They seek company of their own strength, or the guild's wars and raids would be beyond its leader.
        int strength = Face.Of(player).Strength;
        var likeMinds = LikeMindsOf(face => face.GuildId == 0 && Rivals.Distance(face.Strength, strength) < Reach);
        if (likeMinds.Count == 0)
        {
            var others = Guilds.All(player.Turn).Where(other => !other.HasRealMember && other.Members.Count > LeastLeft)
                .ToDictionary(other => other.Id);
            likeMinds = LikeMindsOf(face => others.GetValueOrDefault(face.GuildId)?.Member(face.Uid)!.Rank == GuildRank.Member);
        }

        if (likeMinds.Count == 0)
            return;
        var applicant = player.Turn.Other(likeMinds[player.Turn.Random.Next(likeMinds.Count)].Uid);
        Guilds.Leave(applicant);
        if (guild.JoinRule == JoinRule.Anyone)
            Guilds.Join(applicant, guild);
        else
            Joining.Apply(applicant, guild);

        IReadOnlyList<Face> LikeMindsOf(Func<Face, bool> filter) => Rivals.Near(player.Turn, strength, LikeMinds, face =>
            face.IsInhabitant && face.HasUnlocked(Feature.Guild) && !guild.Applicants.Contains(face.Uid) && !guild.Dismissed.Contains(face.Uid)
                && filter(face));
    }

    /// <summary>A comrade brings in the might and the gift points of an hour's play.</summary>
    [Habit("guild.donate", timesADay: 14)]
    public static void Donate(Player player)
    {
        if (Comrade(player) is not { } comrade)
            return;
        comrade.Did(Deed.MightEarned, comrade.Random.Next(LeastMight, MostMight));
        GuildGifts.AddPoints(comrade, comrade.Random.Next(LeastGiftPoints, MostGiftPoints));
    }

    [Habit("guild.present", timesADay: 1)]
    public static void SendPresent(Player player)
    {
        if (Comrade(player) is { } comrade)
            Mail.Send(player, "guild_present", Loot.Roll("supplies", comrade.Random));
    }

    /// <summary>Word of a new guild goes round within minutes.</summary>
    public static void DrawFirstApplicants(Player founder)
    {
        for (int i = 0; i < FirstApplicants; i++)
        {
            long at = Inhabitants.Soon(founder.Turn) + i * 5 * Calendar.Minute;
            founder.Turn.Agenda.Plan(at, FirstApplicant, (long)founder.Uid * FirstApplicants + i);
        }
    }

    [OnAgenda(FirstApplicant, MayLapse = true)]
    public static void ApplyFirst(Turn turn, AgendaEntry entry) => Apply(turn.Other(entry.Id / FirstApplicants));

    private static Player? Comrade(Player player) =>
        Guilds.Of(player) is { } guild ? Inhabitants.Pick(player.Turn, face => face.GuildId == guild.Id) : null;
}
