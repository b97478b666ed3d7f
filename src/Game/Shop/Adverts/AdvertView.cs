namespace Game.Shop.Adverts;

/// <summary>The reward for adverts and a line about it. Its buttons name their actions.</summary>
public abstract class AdvertView : Component
{
    public const string AC_CLOSE = "ac_close";

    public RewardRoot rewardRoot = null!;
    public Label status = null!;

    [SetByCode, NotCopied] public IActionHandler? actionHandler;

    public void SetContent(WatchAdInfoVO reply)
    {
        status.Text = StatusOf(reply);
        rewardRoot.SetReward(reply);
    }

    public void Choose(string action) => actionHandler?.handleAction(action, null, this);

    protected abstract string StatusOf(WatchAdInfoVO reply);

    protected override void Enabled() => MainContainer.ShowScreenMask(true, bCloseOnTap: true, OnCloseJob: () => Choose(AC_CLOSE), owner: this);
}
