namespace Game.Social.Invites;

/// <summary>The two pages of the invitations.</summary>
[StartupView(86, ApplicationFacade.MODULE_FRIEND_REWARDS)]
public sealed class FriendRewardsView : Component
{
    public Label title = null!;
    public TierGachaRewardDialog rewardDialog = null!;

    public ViewObject invitePanel = null!;
    public TextField myCode = null!;
    public Label acceptedCount = null!;
    public Label acceptTip = null!;
    public FriendRewardsCollectItemView inviteItemObj = null!;
    public ScrollPanel inviteDragPanel = null!;
    public Table inviteTable = null!;

    public ViewObject inputPanel = null!;
    public TextField m_inviterCode = null!;
    public ViewObject confirmObj = null!;
    public ViewObject confirmedObj = null!;
    public RewardStrip rewardRoot = null!;

    [SetByCode, NotCopied] public IActionHandler? actionHandler;

    private readonly List<FriendRewardsCollectItemView> m_CollectItemList = [];

    public void SetContent(FriendRewardsVO data)
    {
        ShowPage(data);
        m_inviterCode.Clear();
        if (data.bResetDragPanel)
            inviteDragPanel.ResetPosition();
    }

    public void ShowPage(FriendRewardsVO data)
    {
        title.Text = DataStr.getString(data.bShowInvite ? "friendcode.invite.title2" : "friendcode.invite.title1");
        invitePanel.Active = data.bShowInvite;
        inputPanel.Active = !data.bShowInvite;
        if (data.bShowInvite)
            ShowTiers(data);
        else
            ShowEntry(data);
    }

    public void showExtraRewards(List<QuestRewardNewVO>? rewards)
    {
        SoundHelper.PlaySFX(SoundName.ON_ACHIEVEMENTS_CLAIM);
        rewardDialog.setRewards(rewards);
        rewardDialog.show(true);
        rewardDialog.SetTitleText("friendcode.invite.rewards");
    }

    public void Report(string action, object? data = null) => actionHandler?.handleAction(action, data, this);

    private void OnHelpClick() => Report("fr_introduce");

    private void OnConfirmClick() => Report("fr_confirm", m_inviterCode.Text.ToLowerInvariant());

    private void ShowTiers(FriendRewardsVO data)
    {
        myCode.Text = data.myFriendCode;
        acceptedCount.Text = Utils.IntToString(data.availableUserCount);
        acceptTip.Text = DataStr.getString("friendcode.invite.invitenumber2", data.levelLimit);
        Utils.SetListContent(
            inviteItemObj, inviteTable.Object, m_CollectItemList, data.collectItems, (_, row, tier) => row.SetContent(tier, data.levelLimit));
        inviteTable.Reposition();
    }

    private void ShowEntry(FriendRewardsVO data)
    {
        confirmedObj.Active = data.inputState == FriendRewardsVO.ENTERED;
        confirmObj.Active = !confirmedObj.Active;
        if (confirmObj.Active)
            m_inviterCode.Select();
        rewardRoot.SetRewards(data.invitedRewards);
    }
}
