namespace Game.Social.Inbox.Records;

/// <summary>Answers "MailService.getSpecialRewards".</summary>
public class SpecialRewardListVo : BaseVO
{
    public List<SpecialRewardVO>? rewardList;
}
