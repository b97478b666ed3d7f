namespace Game.Player.LoginRewards;

/// <summary>The next three bonuses. Only the first can be collected.</summary>
[StartupView(60, ApplicationFacade.MODULE_LOGIN_REWARD, KeepsDepth = true)]
public sealed class LoginRewardView : Component
{
    public const string AC_CLOSE = "ac_close";
    public const string AC_COLLECT_REWARD = "ac_collect_reward";

    public LoginRewardItem_new[] slots = [];
    public LoginRewardDetail_new rewardDetail = null!;

    [SetByCode, NotCopied] public IActionHandler? actionHandler;

    public void SetContent(RewardInterVO? bonus)
    {
        foreach (var (slot, day) in slots.Zip(bonus?.bounds ?? []))
            slot.SetContent(day);
    }

    public void ShowRewardDetail(RewardVO? received)
    {
        slots[0].checkMark.Active = received != null;
        rewardDetail.SetContent(received);
    }

    public void OnCloseClick() => actionHandler?.handleAction(AC_CLOSE);

    protected override void Created() => slots[0].CollectClick += () => actionHandler?.handleAction(AC_COLLECT_REWARD);
}
