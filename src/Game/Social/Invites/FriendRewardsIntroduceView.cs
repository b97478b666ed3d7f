namespace Game.Social.Invites;

/// <summary>How inviting works, in three pictures.</summary>
[StartupView(87, ApplicationFacade.MODULE_FRIEND_REWARDS_INTRODUCE, KeepsDepth = true)]
public sealed class FriendRewardsIntroduceView : Component
{
    public Label thirdStep = null!;

    public void SetContent(int levelLimit) => thirdStep.Text = DataStr.getString("friendcode.help.step3", levelLimit);
}
