using LocalServer.Decks;
using LocalServer.Guild;
using LocalServer.Guild.Members;
using LocalServer.Pvp.Leagues;

namespace LocalServer.Pvp.Teams;

/// <summary>Three against three before its battles: forming a team and setting its squads.</summary>
public static class TeamActions
{
    private const string Answer = "league.teams.answer";
    private const int LongestName = 16;

    // What the enrolment's button, a member's button and a squad say on the wire.
    private const int Barred = 0, MayEnrol = 1, Enrolled = 2;
    private const int OutOfReach = 0, Free = 1, Invited = 2, Inviting = 3, TeamMate = 4;
    private const int OpenSquad = 0, OthersSquad = 1, OwnSquad = 2;

    [Action("PvpFightingService.getEnrollInfo")]
    public static void GetEnrolment(Request request, JsonObject reply)
    {
        var player = request.Player;
        var league = Enrolling(request);
        var (team, guild) = (league.TeamOf(player.Uid), Guilds.Of(player));
        reply["name"] = team?.Name ?? "";
        reply["enroll"] = team != null ? Enrolled : guild != null ? MayEnrol : Barred;
        var rows = (guild?.Members ?? []).Where(member => member.Uid != player.Uid)
            .Select(member => Describe(request, league, member))
            .OrderByDescending(row => ((int)row["invite"]!, (int)row["level"]!))
            .ToList();
        foreach (var (place, row) in rows.Index())
            row["rank"] = place + 1;
        reply["members"] = Wire.List(rows);
    }

    [Action("PvpFightingService.enroll")]
    public static void Enrol(Request request, JsonObject reply)
    {
        var league = Enrolling(request);
        string name = request.TextOr("name", "").Trim();
        TeamLeague.GuildOf(request.Player);
        Refusal.Unless(league.TeamOf(request.Player.Uid) == null, LeagueError.AlreadyEnrolled);
        Refusal.Unless(name.Length is > 0 and <= LongestName && !name.Any(char.IsControl), LeagueError.BadTeamName, LongestName);
        league.Found(request, request.Player.Uid, name);
        GetEnrolment(request, reply);
    }

    [Action("PvpFightingService.invite")]
    public static void Invite(Request request, JsonObject reply)
    {
        var (league, member) = (Enrolling(request), Named(request));
        int state = StateOf(request, league, member.Uid);
        Refusal.Unless(state is Free or Inviting, LeagueError.CannotInvite);
        if (state == Free)
            Invite(request, league.RequireTeam(request.Player), member.Uid);
        else
            request.Hint("teamleague.hint.inviting", Faces.Find(request, member.Uid)!.Name);
        reply["member"] = Describe(request, league, member);
    }

    [Action("PvpFightingService.cancelInvite")]
    public static void Cancel(Request request, JsonObject reply)
    {
        // An invitation that was accepted meanwhile stays so, and the row says it.
        var (league, member) = (Enrolling(request), Named(request));
        league.RequireTeam(request.Player).Invited.Remove(member.Uid);
        reply["member"] = Describe(request, league, member);
    }

    /// <summary>A player who is alone in a team of their own gives it up.</summary>
    [Action("PvpFightingService.acceptInvite")]
    public static void Accept(Request request, JsonObject reply)
    {
        var (league, host) = (Enrolling(request), Named(request));
        Refusal.Unless(StateOf(request, league, host.Uid) == Inviting, LeagueError.NoInvitation);
        league.Teams.RemoveAll(team => team.Captain == request.Player.Uid);
        league.Join(request, league.TeamOf(host.Uid)!, request.Player.Uid);
        GetEnrolment(request, reply);
    }

    /// <summary>An inhabitant joins the first team that has asked.</summary>
    [OnAgenda(Answer)]
    public static void AnswerInvitation(Turn turn, AgendaEntry entry)
    {
        int uid = (int)entry.Id;
        if (turn.Find<TeamLeague>(Calendar.At(TeamLeague.Key, turn.Now).Edition) is { } league
            && league.Teams.Find(team => team.Invited.Contains(uid)) is { } team)
            league.Join(turn, team, uid);
    }

    /// <summary>Two of the player's guild form a team and ask the player to be the third.</summary>
    [Habit("league.teams.invite", timesADay: 6)]
    public static void AskPlayer(Player player)
    {
        var turn = player.Turn;
        if (Calendar.At(TeamLeague.Key, turn.Now).Phase != TeamLeague.Enrol || !player.HasUnlocked(Feature.Leagues)
            || Guilds.Of(player) is not { } guild)
            return;

        var league = TeamLeague.Of(turn);
        var pair = guild.Members.Select(member => Faces.Find(turn, member.Uid)!)
            .Where(face => face.IsInhabitant && IsFree(league, face))
            .OrderBy(_ => turn.Random.Next())
            .Take(2)
            .ToList();
        if (pair.Count < 2 || league.TeamOf(player.Uid) != null || league.Teams.Exists(team => team.Invited.Contains(player.Uid)))
            return;

        var team = league.Found(turn, pair[0].Uid, TeamLeague.NameAfter(pair[0]));
        league.Join(turn, team, pair[1].Uid);
        Invite(turn, team, player.Uid);
    }

    [Action("PvpFightingService.getParty")]
    public static void GetParty(Request request, JsonObject reply)
    {
        var team = TeamLeague.Of(request).RequireTeam(request.Player);
        reply["party"] = LeagueRecords.DescribeSlots(request, team.Slots(request));
        for (int slot = 0; slot < Party.Squads * Party.SquadSize; slot++)
        {
            if (reply["party"]![slot] is JsonObject card && team.OwnerOf(slot / Party.SquadSize)?.Uid == request.Player.Uid)
                ShowLock(request.Player, card);
        }

        reply["states"] = Wire.List(Enumerable.Range(0, Party.Squads)
            .Select(squad => team.OwnerOf(squad) is not { } owner ? OpenSquad : owner.Uid == request.Player.Uid ? OwnSquad : OthersSquad));
        reply["canEdit"] = Calendar.At(TeamLeague.Key, request.Now).Phase == TeamLeague.Deploy;
    }

    [Action("PvpFightingService.editParty")]
    public static void GetSquad(Request request, JsonObject reply)
    {
        var player = request.Player;
        var member = TeamLeague.Of(request, TeamLeague.Deploy).RequireTeam(player).Find(player.Uid)!;
        reply["party"] = LeagueRecords.DescribeSlots(request, member.Cards ?? []);
        reply["cards"] = player.Section<CardCollection>().Describe(player);
    }

    /// <summary>Saving an empty squad gives its place up.</summary>
    [Action("PvpFightingService.saveParty")]
    public static void SaveSquad(Request request, JsonObject reply)
    {
        var player = request.Player;
        var team = TeamLeague.Of(request, TeamLeague.Deploy).RequireTeam(player);
        var member = team.Find(player.Uid)!;
        int squad = request.Int("squad", most: Party.Squads - 1);
        Refusal.Unless((team.OwnerOf(squad) ?? member) == member, LeagueError.SquadTaken);

        var cards = StoredCards.Resolve(player, request.Json<int[]>("party"), Party.SquadSize, member.Cards ?? []);
        Refusal.Unless(!StoredCards.HasDoubles(cards), PartyError.DoubledCard);
        Refusal.Unless(squad > 0 || cards[0] != null, PartyError.NoLeader);
        bool isEmpty = cards.TrueForAll(card => card == null);
        (member.Squad, member.Cards) = isEmpty ? (null, null) : ((int?)squad, cards);
    }

    /// <summary>The squad has a copy of the card. What is locked is the one in the collection, if it is still there.</summary>
    private static void ShowLock(Player player, JsonObject copy)
    {
        if (player.Section<CardCollection>().Cards.Find(card => card.Gid == (int)copy["gid"]!) is not { } owned)
        {
            copy["gid"] = 0;
            return;
        }

        var now = owned.ToJson(player.World, player.Now);
        foreach (string field in new[] { "lock_state", "unlock_countdown" })
            copy[field] = now[field]!.DeepClone();
    }

    private static TeamLeague Enrolling(Request request)
    {
        request.Player.Require(Feature.Leagues);
        return TeamLeague.Of(request, TeamLeague.Enrol);
    }

    private static GuildMember Named(Request request) =>
        TeamLeague.GuildOf(request.Player).Member(request.Int("inviteUid")) ?? throw new Refusal(LeagueError.CannotInvite);

    private static void Invite(Turn turn, Team team, int uid)
    {
        team.Invited.Add(uid);
        if (!Player.IsReal(uid))
            turn.Agenda.Plan(Inhabitants.Soon(turn), Answer, uid);
    }

    /// <summary>A real player who is alone in a team can still be won over.</summary>
    private static bool IsFree(TeamLeague league, Face face) =>
        face.HasUnlocked(Feature.Leagues) && (league.TeamOf(face.Uid) is not { } team || (!face.IsInhabitant && team.Members.Count == 1));

    private static int StateOf(Request request, TeamLeague league, int uid)
    {
        int self = request.Player.Uid;
        var (own, theirs) = (league.TeamOf(self), league.TeamOf(uid));
        if (own != null && own == theirs)
            return TeamMate;
        if (theirs?.Invited.Contains(self) == true && IsFree(league, Faces.Find(request, self)!))
            return Inviting;
        if (own?.Invited.Contains(uid) == true)
            return Invited;
        return own is { HasRoom: true } && IsFree(league, Faces.Find(request, uid)!) ? Free : OutOfReach;
    }

    private static JsonObject Describe(Request request, TeamLeague league, GuildMember member)
    {
        var row = MemberActions.Describe(request, member);
        row["invite"] = StateOf(request, league, member.Uid);
        return row;
    }
}
