namespace Game.Social.Inbox.Records;

/// <summary>Answers "MailService.getBlackList".</summary>
public sealed class GetBlackListVO : BaseVO
{
    public List<BlackListItemVO> blackList = [];
}
