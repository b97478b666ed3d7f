using LocalServer.Guild;

namespace LocalServer.Social.Post;

/// <summary>Reading, writing and deleting letters. Ids are those of the sender's own mailbox, so nobody reaches another's.</summary>
public static class LetterActions
{
    private const int LongestTitle = 80;
    private const int LongestBody = 1000;

    [Action("MailService.getInbox")]
    public static void GetInbox(Request request, JsonObject reply)
    {
        var mailbox = request.Player.Section<Mailbox>();
        // An id that was never given out is from before the player began anew.
        int known = request.Int("maxId") is var id && id < mailbox.NextId ? id : 0;
        reply["mails"] = Wire.List(mailbox.Letters.Where(letter => letter.Id > known).Select(Describe));
        // A full box doesn't always drop its oldest letter, so the client can't tell by itself which ones are left.
        reply["kept"] = Wire.List(mailbox.Letters.Select(letter => letter.Id));
        reply["newNotice"] = mailbox.UnreadNotices;
        reply["newAttachment"] = mailbox.Attachments.Count(attachment => !attachment.IsSeen);
    }

    [Action("MailService.getMail")]
    public static void GetMail(Request request, JsonObject reply)
    {
        int id = request.Int("mailId");
        var letter = request.Player.Section<Mailbox>().Letters.Find(letter => letter.Id == id) ?? throw new Refusal(ErrorCode.NotThere);
        letter.IsRead = true;
        reply["body"] = letter.Body;
    }

    /// <summary>What is gone already may still be in a client's cache, so it is no reason to refuse.</summary>
    [Action("MailService.delMail")]
    public static void Delete(Request request, JsonObject reply)
    {
        int[] ids = request.Ints("mailIds");
        request.Player.Section<Mailbox>().Letters.RemoveAll(letter => ids.Contains(letter.Id));
    }

    [Action("MailService.sendMail")]
    public static void Send(Request request, JsonObject reply)
    {
        var sender = request.Player;
        var face = FindRecipient(request) ?? throw new Refusal(SocialError.NoSuchRecipient);
        Refusal.Unless(face.Uid != sender.Uid, SocialError.ToOneself);
        var recipient = request.Other(face.Uid);
        Refusal.Unless(!recipient.Section<BlackList>().Has(sender.Uid), SocialError.Blocked);

        var letter = Write(request, recipient);
        if (face.IsInhabitant)
            PenFriends.PlanAnswer(recipient, letter, request.Language);
        reply["sendToUid"] = face.Uid;
        reply["leader"] = face.Leader;
        Confirm(request, reply);
    }

    [Action("MailService.guildGroupMail")]
    public static void SendToGuild(Request request, JsonObject reply)
    {
        var guild = Guilds.Require(request.Player, GuildRank.Officer);
        Refusal.Unless(guild.Id == request.Int("guildId"), GuildError.NoGuild);
        foreach (var member in guild.Members.Where(member => member.Uid != request.Player.Uid && Player.IsReal(member.Uid)))
            Write(request, request.Other(member.Uid)).IsPublic = true;
        reply["leader"] = Faces.Find(request, guild.Leader.Uid)?.Leader ?? 0;
        Confirm(request, reply);
    }

    /// <summary>By name, for clients send nothing else. An answer has the one under which the letter was written.</summary>
    private static Face? FindRecipient(Request request)
    {
        string name = request.Text("name").Trim(), title = request.Text("title").Trim();
        string reply = request.World.TextOf("inbox.reply.subject", request.Language);

        // Inhabitants keep their names. The townsfolk live in every realm, and an old letter may be from another one.
        var letters = request.Player.Section<Mailbox>().Letters.FindAll(letter => letter.SenderName == name && Player.IsReal(letter.SenderUid));

        // Somebody else may have taken the name since. The client cuts long titles.
        if (title.StartsWith(reply, StringComparison.Ordinal)
            && letters.FindLast(letter => $"{reply} {letter.Title}".StartsWith(title, StringComparison.Ordinal)) is { } answered)
            return Faces.Find(request, answered.SenderUid);
        return Faces.Find(request, name) ?? Faces.Find(request, letters.LastOrDefault()?.SenderUid ?? 0);
    }

    private static Letter Write(Request request, Player recipient)
    {
        // The client begins some titles with a blank. Every answer makes one longer, and its writer can't shorten it.
        string title = string.Concat(request.Text("title").ReplaceLineEndings(" ").Trim().EnumerateRunes().Take(LongestTitle));
        return Mail.Write(request.Player, recipient, title, request.TextOr("body", "", LongestBody));
    }

    /// <summary>The client keeps the sent list itself, and needs only an id that it hasn't had yet.</summary>
    private static void Confirm(Request request, JsonObject reply)
    {
        reply["mailId"] = request.Player.Section<Mailbox>().NextId++;
        request.Player.Did(Deed.LetterSent);
        request.Hint("mail.sent");
    }

    private static JsonObject Describe(Letter letter) => new()
    {
        ["mailId"] = letter.Id,
        ["month"] = Mailbox.MonthOf(letter.Sent),
        ["status"] = letter.IsRead ? 1 : 0,
        ["sendTimestamp"] = letter.Sent,
        ["title"] = letter.Title,
        ["senderUid"] = letter.SenderUid,
        ["senderName"] = letter.SenderName,
        ["leader"] = letter.Leader,
        ["type"] = letter.IsPublic ? 1 : 0,
    };
}
