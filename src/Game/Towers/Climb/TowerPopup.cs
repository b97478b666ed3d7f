namespace Game.Towers.Climb;

/// <summary>What the pop-ups of a door and of a chest have in common.</summary>
public abstract class TowerPopup : Component
{
    public Label towerName = null!;
    public Label towerDesc = null!;
    public RewardStrip rewards = null!;

    protected FloorNode d { get; private set; } = new();

    public void onCloseClick()
    {
        SetActive(false);
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
    }

    protected override void Enabled() => EscapeResponseManager.RegisterResponse(Object, nameof(onCloseClick), priority: 1);

    protected override void Disabled() => EscapeResponseManager.UnRegisterResponse(Object);

    protected void Describe(FloorNode floor)
    {
        d = floor;
        string id = Utils.IntToString(floor.floorId);
        towerName.Text = DataStr.getString("bossTower.info.title.name", floor.orderId, DataStr.getString("bossTower.floor.name." + id));
        towerDesc.Text = DataStr.getString("bossTower.floor.desc." + id);
        rewards.SetRewards(floor.rewards);
    }
}
