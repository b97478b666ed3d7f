using LocalServer.World;

namespace LocalServer.Guild.Members;

/// <summary>The ways into a guild: founding one, walking in, asking, and being invited.</summary>
public static class Joining
{
    public const int FoundingLevel = 12;
    public const int ShortestName = 3, LongestName = 16;

    private const int MostWaiting = 20;
    private const string Accepting = "GuildService.acceptRequest";
    private const string Entering = "GuildService.acceptInvite";
    private const string RequestAnswer = "guild.request.answer";
    private const string InvitationAnswer = "guild.invitation.answer";

    public static Goods Price { get; } = Goods.Gold(20_000);

    [AddsTexts]
    public static void AddTexts(TextBook texts)
    {
        foreach (string text in new[] { "guild.create.name", "guild.create.nametip", $"error.{GuildError.BadName}" })
            texts.Fill(text, ShortestName, LongestName);
    }

    [Action("GuildService.createGuild")]
    public static void Create(Request request, JsonObject reply)
    {
        var player = request.Player;
        string name = request.Text("name");
        Refusal.Unless(name.Length is >= ShortestName and <= LongestName && name.All(c => char.IsLetterOrDigit(c) || c == '_')
            && Alphabet.IsOne(name), GuildError.BadName);
        Refusal.Unless(player.Section<Progress>().Level >= FoundingLevel, GuildError.TooYoungToFound, FoundingLevel);

        var guild = Guilds.Found(player, name);
        player.Pay(Price);
        guild.Description = request.Text("description", GuildActions.LongestDescription);
        guild.JoinRule = GuildActions.ReadJoinRule(request, "type");
        GuildLife.DrawFirstApplicants(player);
        GuildReply.Whole(request, reply);
    }

    [Action("GuildService.join")]
    public static void Join(Request request, JsonObject reply)
    {
        var guild = Named(request, "guildId");
        Refusal.Unless(guild.JoinRule == JoinRule.Anyone, GuildError.OtherJoinRule);
        Guilds.Join(request.Player, guild);
        GuildReply.Whole(request, reply);
    }

    [Action("GuildService.request")]
    public static void AskToJoin(Request request, JsonObject reply)
    {
        var guild = Named(request, "guildId");
        Apply(request.Player, guild);
        request.Hint("guild.hint.requested");
        GuildReply.Whole(request, reply);
    }

    /// <summary>Asks the guild's leader and officers for a seat. Where none of them is a real player, the leader soon says yes.</summary>
    public static void Apply(Player player, GuildRecord guild)
    {
        Refusal.Unless(guild.JoinRule == JoinRule.Confirm, GuildError.OtherJoinRule);
        Guilds.RequireSeat(player, guild);
        Refusal.Unless(!guild.Applicants.Contains(player.Uid) || !MayBeAnswered(guild, player), GuildError.AskedAlready);
        guild.Applicants.Remove(player.Uid);
        if (guild.Applicants.Count >= MostWaiting)
            Close(guild, player.Turn.Other(guild.Applicants[0]));
        guild.Applicants.Add(player.Uid);
        PutForward(guild, player);
    }

    /// <summary>
    /// Somebody no longer decides for the guild, so their letters about applicants go. Where nobody else has one, the others get it now. An
    /// application that all have deleted stays so.
    /// </summary>
    internal static void PassOn(Player decider, GuildRecord guild)
    {
        List<Player> waiting = [.. guild.Applicants.Select(decider.Turn.Other).Where(applicant => IsAsked(decider, applicant))];
        NoticeActions.Withdraw(decider, Accepting);
        if (guild is { IsDisbanding: true } or { Members.Count: 0 })
            return;
        foreach (var applicant in waiting.Where(applicant => !MayBeAnswered(guild, applicant)))
            PutForward(guild, applicant);
    }

    [Action(Accepting)]
    public static void AcceptRequest(Request request, JsonObject reply)
    {
        var guild = Guilds.Require(request.Player, GuildRank.Officer);
        var applicant = request.Neighbour(request.Int("param"));
        Refusal.Unless(Close(guild, applicant), GuildError.NoLongerOpen);
        Refusal.Unless(Guilds.Of(applicant) == null, GuildError.TheyHaveAGuild);
        Admit(applicant, guild);
        request.Hint("guild.hint.admitted");
    }

    [Action("GuildService.declineRequest")]
    public static void DeclineRequest(Request request, JsonObject reply)
    {
        var guild = Guilds.Require(request.Player, GuildRank.Officer);
        if (request.FindOther(request.Int("param")) is not { } applicant || !Close(guild, applicant))
            return;
        guild.Dismiss(applicant);
        GuildMail.Notify(applicant, "guild_declined", guild.Name);
    }

    /// <summary>Whoever has found a guild, or has left the realm, no longer waits for the answer of others.</summary>
    [OnLeaving]
    public static void TakeBack(Player applicant)
    {
        foreach (var guild in applicant.Turn.Records<GuildRecord>())
            Close(guild, applicant);
    }

    [OnAgenda(RequestAnswer)]
    public static void AnswerRequest(Turn turn, AgendaEntry entry)
    {
        var (guild, applicant) = Read(turn, entry);
        if (guild?.Applicants.Remove(applicant.Uid) != true || Guilds.Of(applicant) != null || applicant.Turn.Realm != turn.Realm)
            return;
        if (guild is { HasRoom: true, IsDisbanding: false })
            Admit(applicant, guild);
        else
            GuildMail.Notify(applicant, "guild_declined", guild.Name);
    }

    [Action("GuildService.invite")]
    public static void Invite(Request request, JsonObject reply)
    {
        if (GuildReply.OwnGuild(request, reply, GuildRank.Officer) is not { } guild)
            return;

        // The id is typed by hand, so a wrong one is no more malformed than a wrong name.
        var face = int.TryParse(request.Text("inviteUid"), out int uid) ? Faces.Find(request, uid) : Faces.Find(request, request.Text("name"));
        Refusal.Unless(face != null, ErrorCode.NoSuchPlayer);
        Refusal.Unless(face.GuildId == 0, GuildError.TheyHaveAGuild);
        Refusal.Unless(face.HasUnlocked(Feature.Guild), GuildError.TheyAreTooYoung, Unlocks.LevelOf(Feature.Guild));

        var guest = request.Other(face.Uid);
        Refusal.Unless(!guild.Invited.Contains(guest.Uid) || !HasInvitation(guest, guild), GuildError.AskedAlready);
        Guilds.RequireSeat(guest, guild);
        guild.Invited.Remove(guest.Uid);
        if (guild.Invited.Count >= MostWaiting)
            CloseInvitation(guild, request.Other(guild.Invited[0]));
        guild.Invited.Add(guest.Uid);
        GuildMail.Notify(guest, "guild_invitation", request.Player.Section<Profile>().Name, guild.Name)
            ?.WithButton("guild.accept", Entering, guild.Id)
            .WithButton("guild.decline", "GuildService.declineInvite", guild.Id);
        if (guest.IsInhabitant)
            request.Agenda.Plan(Inhabitants.Soon(request), InvitationAnswer, KeyOf(guild, guest));
        request.Hint("guild.hint.invited");
    }

    [Action(Entering)]
    public static void AcceptInvitation(Request request, JsonObject reply)
    {
        var guild = Named(request, "param");
        Refusal.Unless(guild.Invited.Contains(request.Player.Uid), GuildError.NoLongerOpen);
        Guilds.Join(request.Player, guild);
        GuildReply.AddChannel(request, reply);
        request.Hint("guild.hint.joined");
    }

    [Action("GuildService.declineInvite")]
    public static void DeclineInvitation(Request request, JsonObject reply) =>
        Guilds.Find(request, request.Int("param"))?.Invited.Remove(request.Player.Uid);

    [OnAgenda(InvitationAnswer)]
    public static void AnswerInvitation(Turn turn, AgendaEntry entry)
    {
        var (guild, guest) = Read(turn, entry);
        if (guild?.Invited.Remove(guest.Uid) == true && guild is { HasRoom: true, IsDisbanding: false } && Guilds.Of(guest) == null)
            Guilds.Join(guest, guild);
    }

    private static void PutForward(GuildRecord guild, Player applicant)
    {
        var turn = applicant.Turn;
        var deciders = Deciders(turn, guild);
        foreach (var decider in deciders)
        {
            Mail.Notify(decider, "guild_request", applicant.Section<Profile>().Name, applicant.Section<Progress>().Level)
                .WithButton("guild.accept", Accepting, applicant.Uid)
                .WithButton("guild.decline", "GuildService.declineRequest", applicant.Uid);
        }

        if (deciders.Count == 0)
            turn.Agenda.Plan(Inhabitants.Soon(turn), RequestAnswer, KeyOf(guild, applicant));
    }

    /// <summary>The real players who can let somebody in.</summary>
    private static List<Player> Deciders(Turn turn, GuildRecord guild) =>
        [.. guild.Members.Where(member => member.Rank <= GuildRank.Officer && Player.IsReal(member.Uid)).Select(member =>
            turn.Other(member.Uid))];

    /// <summary>Whether an answer can still come: notices are deleted, and make way for newer ones.</summary>
    private static bool MayBeAnswered(GuildRecord guild, Player applicant) =>
        Deciders(applicant.Turn, guild).Exists(decider => IsAsked(decider, applicant))
        || applicant.Turn.Agenda.When(RequestAnswer, KeyOf(guild, applicant)) != null;

    private static bool IsAsked(Player decider, Player applicant) => NoticeActions.IsAsked(decider, Accepting, Turn.Key(applicant.Uid));

    private static bool HasInvitation(Player guest, GuildRecord guild) =>
        NoticeActions.IsAsked(guest, Entering, Turn.Key(guild.Id)) || guest.Turn.Agenda.When(InvitationAnswer, KeyOf(guild, guest)) != null;

    /// <summary>Ends an application, and clears its letter from the mailboxes of all who could have answered.</summary>
    /// <returns>Whether there was one.</returns>
    private static bool Close(GuildRecord guild, Player applicant)
    {
        if (!guild.Applicants.Remove(applicant.Uid))
            return false;
        foreach (var member in guild.Members.Where(member => Player.IsReal(member.Uid)))
            NoticeActions.CloseAnswered(applicant.Turn.Other(member.Uid), Accepting, Turn.Key(applicant.Uid));
        return true;
    }

    private static void Admit(Player applicant, GuildRecord guild)
    {
        Guilds.Join(applicant, guild);
        GuildMail.Notify(applicant, "guild_admitted", guild.Name)?.WithButton("guild.visit", "module_guild");
    }

    private static GuildRecord Named(Request request, string parameter) =>
        Guilds.Find(request, request.Int(parameter)) ?? throw new Refusal(GuildError.Gone);

    private static void CloseInvitation(GuildRecord guild, Player guest)
    {
        guild.Invited.Remove(guest.Uid);
        NoticeActions.CloseAnswered(guest, Entering, Turn.Key(guild.Id));
    }

    private static long KeyOf(GuildRecord guild, Player player) => (long)guild.Id << 32 | (uint)player.Uid;

    private static (GuildRecord? Guild, Player Player) Read(Turn turn, AgendaEntry entry)
    {
        long key = long.Parse(entry.Key, System.Globalization.CultureInfo.InvariantCulture);
        return (Guilds.Find(turn, (int)(key >> 32)), turn.Other((int)key));
    }
}
