namespace Game.Social.Inbox.Records;

/// <summary>Answers "MailService.getSpecialRewards".</summary>
public sealed class SpecialRewardListVo : BaseVO
{
    public List<SpecialRewardVO>? rewardList;
}
