namespace Game.Social.Inbox;

/// <summary>
/// The player's mail: the only sender of the mail service's actions. Every request keeps what it is about in its own completion, so
/// requests may overlap.
/// </summary>
[StartupModel(30)]
public sealed partial class InboxProxy() : LocalStorageProxy(NAME), IBootModel
{
    public const string NAME = "InboxProxy";
    public const string GET_SPECIAL_REWARD_LIST = "get_special_reward_list";

    private GetBlackListVO? mBListData;

    /// <summary>The attachments of the last list that the player hadn't seen.</summary>
    public int unreadAttachment { get; private set; }

    /// <summary>Announces the cached inbox at once, and again with what is newer.</summary>
    public void GetInbox()
    {
        SendNotification(ApplicationFacade.RESPONSE_GET_INBOX, mInboxVO);
        FetchInbox(newerThan: maxMailId);
    }

    /// <summary>Fetches a mail's body, which marks it read.</summary>
    public void GetMail(int mailId, int month) => Ask<GetMailVO>("MailService.getMail", About(mailId, month), reply =>
    {
        SendNotification(ApplicationFacade.RESPONSE_GET_MAIL, reply);
        mInboxVO.mails.Find(mail => mail.mailId == mailId)?.status = MailItemVO.READ;
        SaveInbox();
    });

    /// <summary>The sent list exists only on this machine.</summary>
    public void GetSentMail() => SendNotification(ApplicationFacade.RESPONSE_GET_SENTMAIL, mSentVO);

    /// <param name="guildId">With one, the mail goes to all of that guild.</param>
    public void SendMail(string name, string title, string body, string? guildId = null)
    {
        var form = new Dictionary<string, string?> { ["name"] = name, ["title"] = title, ["body"] = body };
        bool isToGuild = !string.IsNullOrEmpty(guildId);
        if (isToGuild)
            form["guildId"] = guildId;
        Ask<SendMailVO>(isToGuild ? "MailService.guildGroupMail" : "MailService.sendMail", form, reply =>
        {
            SendNotification(ApplicationFacade.RESPONSE_SEND_MAIL, reply);
            mSentVO.mails.Add(new MailItemVO
            {
                mailId = reply.mailId,
                sendToUid = reply.sendToUid,
                leader = reply.leader,
                sendToName = name,
                title = title,
                body = body,
                senderName = PlayerInfoProxy.GetPlayerInfo()?.name,
                senderUid = PlayerInfoProxy.OwnUid,
                sendTime = Utils.UnixTimeToString(Clock.UtcNow.ToUnixTimeSeconds()),
                sendTimestamp = (int)Clock.UtcNow.ToUnixTimeSeconds(),
                isInbox = false,
            });
            SaveSent();
        });
    }

    public void DelMail(IEnumerable<int> mailIds, bool isInbox)
    {
        int[] ids = [.. mailIds];
        if (!isInbox)
        {
            SendNotification(ApplicationFacade.RESPONSE_DEL_MAIL);
            mSentVO.mails.RemoveAll(mail => ids.Contains(mail.mailId));
            SaveSent();
            return;
        }

        Ask<BaseVO>("MailService.delMail", new() { ["mailIds"] = Utils.IntArrayToStr(ids) }, reply =>
        {
            SendNotification(ApplicationFacade.RESPONSE_DEL_MAIL, reply);
            mInboxVO.mails.RemoveAll(mail => ids.Contains(mail.mailId));
            SaveInbox();
        });
    }

    /// <param name="nid">A notice that the player has just opened.</param>
    public void GetNotifications(int nid = 0) =>
        Ask<GetNotificationVO>("MailService.getNotification", nid > 0 ? new() { ["updateIds"] = Utils.IntToString(nid) } : [], reply =>
        {
            Write(UnreadNoticeKind, Utils.IntToString(reply.notifiactions.Count(notice => notice.status == 0)));
            SendNotification(ApplicationFacade.RESPONSE_GET_NOTIFICATION, reply);
        });

    public void DelNotice(IReadOnlyCollection<int> noticeIds)
    {
        if (noticeIds.Count == 0)
            return;
        Ask<BaseVO>("MailService.delNotice", new() { ["noticeIds"] = Utils.IntArrayToStr(noticeIds) }, reply =>
        {
            SendNotification(ApplicationFacade.RESPONSE_DEL_NOTIFICATION, reply);
            GetNotifications();
        });
    }

    /// <summary>Posts what a notice's button names.</summary>
    public void postUserAction(ActionsVO button) => Ask<BaseVO>(
        button.action ?? "",
        new() { ["param"] = button.param ?? "" },
        reply => SendNotification(ApplicationFacade.RESPONSE_USER_ACTION, reply),
        address: RequestConsts.Gateway);

    public void GetBlackList() =>
        Ask<GetBlackListVO>("MailService.getBlackList", [], reply => SendNotification(ApplicationFacade.RESPONSE_GET_BLACKLIST, mBListData = reply));

    public bool ContainBlockUID(int uid) => mBListData?.blackList.Exists(entry => entry.uid == uid) == true;

    public void Block(IEnumerable<int> uids) => Ask<BaseVO>(
        "MailService.block", new() { ["uids"] = Utils.IntArrayToStr(uids) }, reply => SendNotification(ApplicationFacade.RESPONSE_BLOCK_MAIL, reply));

    public void UnBlock(IEnumerable<int> uids)
    {
        int[] freed = [.. uids];
        Ask<BaseVO>("MailService.unblock", new() { ["uids"] = Utils.IntArrayToStr(freed) }, reply =>
        {
            SendNotification(ApplicationFacade.RESPONSE_UNBLOCK_MAIL, reply);
            mBListData?.blackList.RemoveAll(entry => freed.Contains(entry.uid));
            SendNotification(ApplicationFacade.RESPONSE_GET_BLACKLIST, mBListData);
        });
    }

    public void GetAttachMent() => Ask<AttachmentsVO>("MailService.attachmentList", [], reply =>
    {
        unreadAttachment = reply.Attachments?.Count(attachment => attachment.Status == 0) ?? 0;
        SendNotification(ApplicationFacade.RESPONSE_GET_ATTACHMENT, reply);
    });

    public void GetAttach(int mailId, int month) => Ask<GetAttachmentVO>("MailService.getAttachment", About(mailId, month), reply =>
    {
        SendNotification(ApplicationFacade.RESPONSE_READ_ATTACHEMNT, reply);
        SaveInbox();
    });

    /// <summary>Claims an attachment. The notification carries its id, for its row may show another one by then.</summary>
    public void LootAttachment(int mailId, int month) => Ask<BaseVO>(
        "MailService.attachmentReceive", About(mailId, month), _ => SendNotification(ApplicationFacade.RESPONSE_ATTACHMENT_RECEIVED, mailId));

    public void ReceiveAllAttachments() =>
        Ask<BaseVO>("MailService.attachmentReceiveAll", [], _ => SendNotification(ApplicationFacade.RESPONSE_ALL_ATTACHMENTS_RECEIVED));

    public void GetSpecialRewardList() =>
        Ask<SpecialRewardListVo>("MailService.getSpecialRewards", [], reply => SendNotification(GET_SPECIAL_REWARD_LIST, reply));

    /// <param name="failed">Runs when the claim is refused or given up.</param>
    public void SendSpecialRewardCollect(int rewardId, Action failed) =>
        Ask<BaseVO>("MailService.claimSpecialRewards", new() { ["rewardId"] = Utils.IntToString(rewardId) }, failed: failed);

    private void FetchInbox(int newerThan) => Ask<GetInboxVO>("MailService.getInbox", new() { ["maxId"] = Utils.IntToString(newerThan) }, reply =>
    {
        (mInboxVO.newNotice, mInboxVO.newAttachment) = (reply.newNotice, reply.newAttachment);
        mInboxVO.mails.RemoveAll(cached => reply.mails.Exists(mail => mail.mailId == cached.mailId) || reply.kept?.Contains(cached.mailId) == false);
        mInboxVO.mails.AddRange(reply.mails);
        SaveInbox();
        // The cache may have lost a letter that the server still has.
        if (newerThan > 0 && reply.kept?.Except(mInboxVO.mails.Select(mail => mail.mailId)).Any() == true)
            FetchInbox(newerThan: 0);
    });

    private static Dictionary<string, string?> About(int mailId, int month) =>
        new() { ["mailId"] = Utils.IntToString(mailId), ["month"] = Utils.IntToString(month) };
}
