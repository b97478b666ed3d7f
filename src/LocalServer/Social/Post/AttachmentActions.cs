namespace LocalServer.Social.Post;

/// <summary>Listing and claiming attachments. They never expire.</summary>
public static class AttachmentActions
{
    [Action("MailService.attachmentList")]
    public static void List(Request request, JsonObject reply)
    {
        var mailbox = request.Player.Section<Mailbox>();
        reply["NewMsgNum"] = mailbox.UnreadLetters;
        reply["NewNotifNum"] = mailbox.UnreadNotices;
        reply["NewSpecialNum"] = SpecialRewards.WaitingFor(request.Player).Count();
        reply["Attachments"] = Wire.List(Enumerable.Reverse(mailbox.Attachments).Select(attachment => new JsonObject
        {
            ["ID"] = attachment.Id,
            ["Month"] = Mailbox.MonthOf(attachment.Sent),
            ["Title"] = attachment.Source,
            ["Rank"] = attachment.Rank,
            ["Status"] = attachment.IsSeen ? 1 : 0,
            ["Rewards"] = RewardRecord.Entries(request.World, Goods.List(attachment.Goods)),
        }));
        mailbox.Attachments.ForEach(attachment => attachment.IsSeen = true);
    }

    [Action("MailService.getAttachment")]
    public static void Get(Request request, JsonObject reply)
    {
        int id = request.Int("mailId");
        var attachment = request.Player.Section<Mailbox>().Attachments.Find(a => a.Id == id) ?? throw new Refusal(ErrorCode.NotThere);
        attachment.IsSeen = true;
        reply["rewards"] = Wire.List(Goods.List(attachment.Goods).Select(goods => RewardRecord.Set(request.World, [goods])));
    }

    [Action("MailService.attachmentReceive")]
    public static void Claim(Request request, JsonObject reply) => request.Player.Section<Mailbox>().Claim(request.Player, request.Int("mailId"));

    [Action("MailService.attachmentReceiveAll")]
    public static void ClaimAll(Request request, JsonObject reply)
    {
        var mailbox = request.Player.Section<Mailbox>();
        Refusal.Unless(mailbox.Attachments.Count > 0, ErrorCode.NothingToClaim);
        foreach (int id in mailbox.Attachments.ConvertAll(attachment => attachment.Id))
            mailbox.Claim(request.Player, id);
    }
}
