using LocalServer.Guild;

namespace LocalServer.GuildWar.Buildings;

/// <summary>How a guild comes into a war, and what its hall and the home screen say of it.</summary>
public static class LeagueEnrolment
{
    private const string Matching = "leaguewar.match";
    internal const int TimesOffered = 4;
    private const int FirstOwnBuilding = 1, FirstRivalBuilding = 11;

    /// <summary>A time's id is its edition. The guild's first war is the one chosen, and it stays enrolled for those after it.</summary>
    [Action("GVGService.attendGVG")]
    public static void Attend(Request request, JsonObject reply)
    {
        request.Player.Require(Feature.Wars);
        var guild = Guilds.Require(request.Player, GuildRank.Leader);
        long edition = request.Int("timeID"), first = FirstOpenEdition(request.Now);
        Refusal.Unless(edition >= first && LeagueWar.Of(request, guild.Id) == null, LeagueWarError.TooLateToEnrol);
        Refusal.Unless(edition < first + TimesOffered, ErrorCode.NotThere);
        LeagueStanding.Of(request, guild).EnrolledFrom = edition;
        request.Agenda.Plan(LeagueWar.PeriodOf(edition, WarPhase.Match).Start, Matching, guild.Id);
    }

    /// <summary>Wars are only fought while somebody is there to see them, so a guild may enter the running one late.</summary>
    [Hears(Deed.SignedIn)]
    public static void Wake(Player player, Done done)
    {
        if (!player.IsInhabitant && player.Section<Membership>().GuildId is not 0 and int guildId)
            player.Turn.Agenda.Plan(player.Now, Matching, guildId);
    }

    [Hears(Deed.GuildJoined)]
    public static void Welcome(Player player, Done done) => Wake(player, done);

    [OnAgenda(Matching)]
    public static void Match(Turn turn, AgendaEntry entry)
    {
        if (Guilds.Find(turn, entry.Id) is not { HasRealMember: true } guild)
            return;

        long edition = Calendar.At(LeagueWar.Line, turn.Now).Edition;
        var standing = LeagueStanding.Of(turn, guild);
        if (!Player.IsReal(guild.Leader.Uid))
            standing.EnrolledFrom ??= edition;
        if (LeagueWar.PhaseAt(turn.Now) is >= WarPhase.Match and <= WarPhase.Battle && IsReady(turn, guild, edition)
            && Guilds.Opponent(turn, guild, turn.Server.Luck(Matching, guild.Id, edition), other => IsReady(turn, other, edition)) is { } rival)
        {
            Declare(turn, guild, rival, edition);
        }

        if (standing.EnrolledFrom > edition || (standing.EnrolledFrom != null && guild.Members.Exists(member => WasHereLately(turn, member))))
            turn.Agenda.Plan(Calendar.Next(LeagueWar.Line, turn.Now, "match").Start, Matching, guild.Id);
    }

    [AddsTo(SharedRecord.Guild)]
    public static void AddToHall(Player player, JsonObject reply)
    {
        var guild = Guilds.Require(player);
        var standing = LeagueStanding.Of(player.Turn, guild);
        var info = new JsonObject
        {
            ["stage"] = standing.Stage,
            ["currentRise"] = standing.Rise,
            ["fullRise"] = standing.Stage < LeagueStanding.HighestStage ? LeagueStanding.WinsToRise : 0,
            ["currentSink"] = standing.Sink,
            ["fullSink"] = standing.Stage > 1 ? LeagueStanding.LossesToSink : 0,
        };
        reply["gvgInfo"] = info;

        if (LeagueWar.Of(player.Turn, guild.Id) is { } war)
        {
            info["period"] = (int)LeagueWar.PhaseAt(player.Now);
            info["surpluseTime"] = Calendar.At(LeagueWar.Line, player.Now).Left(player.Now);
            info["rivalGuild"] = war.RivalOf(guild.Id).Name;
            info["battleTime"] = LeagueWar.PeriodOf(war.Edition, WarPhase.Battle).Start;
            return;
        }

        // While other guilds fight, one that stands aside can enrol for the next war.
        long first = FirstOpenEdition(player.Now);
        info["period"] = (int)(guild.IsDisbanding ? WarPhase.None : WarPhase.Enrol);
        info["surpluseTime"] = LeagueWar.PeriodOf(first, WarPhase.Enrol).Left(player.Now);
        info["timeID"] = Math.Max(first, standing.EnrolledFrom ?? first);
        info["battleTimeZone"] = Wire.List(Enumerable.Range(0, TimesOffered).Select(later => Offer(first + later)));
    }

    /// <summary>The seconds until the guild's next war reaches these phases, for the client's reminders.</summary>
    [AddsTo(SharedRecord.Home)]
    public static void AddToHome(Player player, JsonObject home)
    {
        if (!player.HasUnlocked(Feature.Wars) || player.Turn.Find<LeagueStanding>(player.Section<Membership>().GuildId)?.EnrolledFrom is not { } from)
            return;

        (home["sec2GvgDeploy"], home["sec2GvgBattle"], home["sec2GvgReward"]) =
            (Until(WarPhase.Prepare), Until(WarPhase.Battle), Until(WarPhase.Reward));

        int Until(WarPhase phase)
        {
            long edition = Math.Max(from, Calendar.At(LeagueWar.Line, player.Now).Edition);
            int left = LeagueWar.PeriodOf(edition, phase).Until(player.Now);
            return left > 0 ? left : LeagueWar.PeriodOf(edition + 1, phase).Until(player.Now);
        }
    }

    private static long FirstOpenEdition(long now) => Calendar.Next(LeagueWar.Line, now, "match").Edition;

    private static bool WasHereLately(Turn turn, GuildMember member) =>
        Player.IsReal(member.Uid) && turn.Now - Math.Max(member.Joined, turn.Other(member.Uid).Section<Profile>().LastSeen) < Calendar.Day;

    /// <summary>A guild of inhabitants takes up any challenge.</summary>
    private static bool IsReady(Turn turn, GuildRecord guild, long edition) =>
        !guild.IsDisbanding && LeagueWar.Of(turn, guild.Id) == null
            && (!guild.HasRealMember || LeagueStanding.Of(turn, guild).EnrolledFrom <= edition);

    private static void Declare(Turn turn, GuildRecord guild, GuildRecord rival, long edition)
    {
        // A small guild isn't beaten by numbers alone, but nobody leaves a building empty for it.
        int most = Math.Min(WarCamp.InhabitantsOf(turn, guild).Count(), WarCamp.InhabitantsOf(turn, rival).Count());
        most = Math.Max(most, LeagueBuildingKind.All.Count);
        var war = turn.Keep(guild.Id, new LeagueWar
        {
            Edition = edition,
            Camps = [WarCamp.Of(turn, guild, FirstOwnBuilding, most), WarCamp.Of(turn, rival, FirstRivalBuilding, most)],
        });
        foreach (var standing in new[] { guild, rival }.Select(party => LeagueStanding.Of(turn, party)))
            (standing.WarId, standing.WarEdition) = (guild.Id, edition);

        WarSorties.Plan(turn, war, guild, rival);
        LeagueRewards.Plan(turn, war, guild.Id);
    }

    private static JsonObject Offer(long edition)
    {
        var start = DateTimeOffset.FromUnixTimeSeconds(LeagueWar.PeriodOf(edition, WarPhase.Battle).Start);
        return new JsonObject
        {
            ["timeID"] = edition,
            ["battleStartTime"] = FormattableString.Invariant($"{(int)start.DayOfWeek}_{start.Hour}_{start.Minute}"),
        };
    }
}
