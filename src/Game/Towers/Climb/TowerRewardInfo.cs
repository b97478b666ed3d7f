namespace Game.Towers.Climb;

/// <summary>What a chest floor holds.</summary>
public sealed class TowerRewardInfo : TowerPopup
{
    public PictureButton button = null!;
    public ViewObject lockedHint = null!;

    public void setContent(FloorNode floor)
    {
        Describe(floor);
        button.isEnabled = floor.locked == 0;
        lockedHint.Active = floor.locked != 0;
    }

    private void onOkClick()
    {
        onCloseClick();
        TowerMapProxy.Instance?.claimReward(d.floorId);
    }
}
