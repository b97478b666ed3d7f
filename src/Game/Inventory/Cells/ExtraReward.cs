namespace Game.Inventory.Cells;

/// <summary>A reward cell that can be clicked.</summary>
public sealed class ExtraReward : Component
{
    public CommonReward reward = null!;

    [SetByCode] public Action? clickCallBack;

    [SetByCode, NotCopied]
    public bool CanOpenCardInfo
    {
        get => reward.openCardProfile;
        set => reward.openCardProfile = value;
    }

    public void onClick()
    {
        reward.OnClick();
        clickCallBack?.Invoke();
    }

    protected override void FirstShown()
    {
        TouchEvents.Of(Object).Click = _ => onClick();
        CanOpenCardInfo = true;
    }
}
