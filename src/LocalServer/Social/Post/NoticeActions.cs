namespace LocalServer.Social.Post;

/// <summary>Reading and deleting notices. Their buttons name the actions of whoever sent them.</summary>
public static class NoticeActions
{
    [Action("MailService.getNotification")]
    public static void List(Request request, JsonObject reply)
    {
        var notices = request.Player.Section<Mailbox>().Notices;
        int[] opened = request.Has("updateIds") ? request.Ints("updateIds") : [];
        foreach (var notice in notices.Where(notice => opened.Contains(notice.Id)))
            notice.IsRead = true;
        reply["notifiactions"] = Wire.List(Enumerable.Reverse(notices).Select(Describe));
    }

    [Action("MailService.delNotice")]
    public static void Delete(Request request, JsonObject reply)
    {
        int[] ids = request.Ints("noticeIds");
        request.Player.Section<Mailbox>().Notices.RemoveAll(notice => ids.Contains(notice.Id));
    }

    /// <summary>After any action: if it was what a notice's button does, that notice is answered and goes.</summary>
    internal static void CloseAnswered(Player player, string action, string parameter) =>
        player.Section<Mailbox>().Notices.RemoveAll(notice => notice.Has(action, parameter));

    /// <summary>The player can no longer do what these notices ask for.</summary>
    internal static void Withdraw(Player player, string action) =>
        player.Section<Mailbox>().Notices.RemoveAll(notice => notice.Buttons.Exists(button => button.Action == action));

    /// <summary>Whether the player has a notice with this button.</summary>
    internal static bool IsAsked(Player player, string action, string parameter) =>
        player.Section<Mailbox>().Notices.Exists(notice => notice.Has(action, parameter));

    private static JsonObject Describe(Notice notice) => new()
    {
        ["nid"] = notice.Id,
        ["type"] = notice.Type,
        ["sender"] = notice.SenderKey,
        ["subject"] = notice.SubjectKey,
        ["body"] = notice.BodyKey,
        // Numbers in older saves have a mark.
        ["actors"] = Wire.List(notice.Actors.Select(actor => actor.StartsWith("#_", StringComparison.Ordinal) ? actor[2..] : actor)),
        ["timestamp"] = notice.Sent,
        ["status"] = notice.IsRead ? 1 : 0,
        ["leader"] = notice.Leader,
        ["actions"] = Wire.List(notice.Buttons.Select(button =>
            new JsonObject { ["action"] = button.Action, ["param"] = button.Parameter, ["stringId"] = button.LabelKey })),
    };
}
