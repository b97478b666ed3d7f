using LocalServer.Guild;
using LocalServer.People;
using LocalServer.Players;
using LocalServer.Social.Invites;
using LocalServer.Social.Post;

namespace Tour.Social;

public sealed class MailStops
{
    [Stop("mail")]
    private static void Attachments(Visit visit) => Open(visit).See<AttachmentItemView>();

    [Stop("mail.claimed")]
    private static void Claimed(Visit visit) => Open(visit).Tap("ClaimAll").WaitFor("@inbox.attachment.received");

    [Stop("mail.empty")]
    private static void Empty(Visit visit) => visit.Tap("Mail").Tap("SentTab").WaitFor("@inbox.empty");

    [Stop("mail.letters")]
    private static void Letters(Visit visit) => Open(visit).Tap("LettersTab").See<InboxMsgItem>().Tap<ItemChecker>();

    [Stop("mail.letter")]
    private static void Letter(Visit visit) => Open(visit).Tap("LettersTab").Tap<InboxMsgItem>().See<ReadMailView>();

    [Stop("mail.welcome")]
    private static void Welcome(Visit visit) => Open(visit).Tap("LettersTab").Tap("@mail.welcome.subject").See<ReadMailView>();

    [Stop("mail.reply")]
    private static void Reply(Visit visit)
    {
        Letter(visit);
        visit.Tap("@inbox.main.reply").See<ComposeMailView>().Type("Body", "Gladly. I will bring the ladder.");
    }

    [Stop("mail.compose")]
    private static void Compose(Visit visit) => visit.Given(LeadGuild).Tap("Mail").Tap("Compose").See<ComposeMailView>();

    [Stop("mail.sent")]
    private static void Sent(Visit visit)
    {
        Compose(visit);
        visit.Tap("ToGuild").Type("Subject", "Raid at eight").Tap("@common.send").Tap("SentTab").See<InboxMsgItem>();
    }

    [Stop("mail.notices")]
    private static void Notices(Visit visit) => Open(visit).Tap("NoticesTab").See<InboxMsgItem>();

    [Stop("mail.notice")]
    private static void Notice(Visit visit) => Open(visit).Tap("NoticesTab").Tap<InboxMsgItem>().See<ReadMailView>();

    [Stop("mail.presents")]
    private static void Presents(Visit visit) => Open(visit).Tap("SpecialTab").Tap("@inbox.attachment.receive");

    [Stop("mail.blocked")]
    private static void Blocked(Visit visit)
    {
        Letter(visit);
        visit.Tap("@inbox.main.block").Tap("BlockedTab").See<BlackListItem>();
    }

    [Stop("mail.attachment")]
    private static void Attachment(Visit visit)
    {
        var parcel = Open(visit).See<AttachmentItemView>().Find<AttachmentItemView>().Data;
        visit.Send(ApplicationFacade.MODULE_READ_ATTACHMENT, new MailItemVO { mailId = parcel.ID, sendTimestamp = (int)Utils.getUnixTime_UTC_NOW() });
        ProxyManager.GetProxy<InboxProxy>()!.GetAttach(parcel.ID, parcel.Month);
        visit.See<EventRewardItem>();
    }

    [Stop("mail.announcements")]
    private static void Announcements(Visit visit) => visit.Tap("Secretary").See<SystemMessageCon>();

    [Stop("mail.announcements.row")]
    private static void AnnouncementRow(Visit visit) => visit.Show("Views/SysMessageItem").Find<SysMessageItem>().data =
        new SystemMessageVO { title = DataStr.getString("notice.goose.title"), body = DataStr.getString("notice.goose.text").Replace("\n\n", " ") };

    private static Visit Open(Visit visit) => visit.Given(FillMailbox).Tap("Mail");

    private static void LeadGuild(LocalServer.Players.Player player)
    {
        Guilds.Leave(player);
        Guilds.Found(player, "Geese");
    }

    private static void FillMailbox(LocalServer.Players.Player player)
    {
        for (int i = 1; i <= 4; i++)
        {
            Mail.Send(player, "bundle", Goods.Gold(500 * i));
            Mail.Send(player, "giftbox", Goods.List("3_6:20,2_60:1,1_2:2,1_1002:1,3_4:12000,1_4:1").Take(i + 2));
        }

        Mail.SendPrize(player, "ranking_league_squires", rank: 112, [Goods.Gems(40)]);
        Mail.Write(Neighbour("Old Marrec"), player, "Your goat", "It is in my garden again.").IsRead = true;
        Mail.Write(Neighbour("Zarifa"), player, "A lantern, barely haunted, at a price that will not come again before next week", "Ask me.");
        Mail.Write(Neighbour("Tilda Fenwick"), player, "About the dragon",
            "It has eaten the rest of the sign.\n\nCould you come by with a party? There is honey bread in it for you.");
        Invitations.Enter(Neighbour("Captain Hespa"), Invitations.CodeOf(player));

        LocalServer.Players.Player Neighbour(string name) => player.Turn.Other(Faces.Find(player.Turn, name)!.Uid);
    }
}
