namespace Game.Social.Invites;

/// <summary>The player's invitations. Answers "FriendService.getInviteReward".</summary>
public sealed class FriendRewardsVO : BaseVO
{
    public const int ENTERED = 1;

    public string myFriendCode = "";
    public string? inviterFriendCode;

    /// <summary><see cref="ENTERED"/> once the player has entered somebody's code.</summary>
    public int inputState;

    /// <summary>The level from which an invited player counts.</summary>
    public int levelLimit;

    public int totalUserCount;

    /// <summary>Invited players who count.</summary>
    public int availableUserCount;

    public List<FriendRewardsCollectItemVO>? collectItems;

    /// <summary>What entering a code brings.</summary>
    public List<QuestRewardNewVO>? invitedRewards;

    public string? shareUrl;

    /// <summary>The page to show: the inviter's, or that for entering a code.</summary>
    [NotOnWire] public bool bShowInvite = true;

    /// <summary>The tiers begin at the top whenever the page is shown.</summary>
    [NotOnWire] public bool bResetDragPanel = true;
}
