namespace Game.Social.Inbox.Records;

/// <summary>Answers "MailService.getBlackList".</summary>
public class GetBlackListVO : BaseVO
{
    public List<BlackListItemVO> blackList = [];
}
