namespace Game.Towers.Climb;

/// <summary>What waits behind a door, and the way in.</summary>
public sealed class TowerInfo : TowerPopup
{
    public Label remainingTimesLabel = null!;
    public ItemIcon tipIcon = null!;
    public RewardStrip keys = null!;
    public ViewObject noKey = null!;
    public Card boss = null!;

    private FloorNode? current;

    /// <param name="inside">The floor that the player has entered and not left.</param>
    public void setContent(FloorNode floor, FloorNode? inside)
    {
        Describe(floor);
        current = inside;
        tipIcon.ShowItem(UseItemConfirmationVO.enduranceItemID);
        remainingTimesLabel.Text = floor.limitTotal == 0
            ? DataStr.getString("BossTower.floorInfo.playUnlimited")
            : DataStr.getString("BossTower.floorInfo.playLimit", floor.limit, floor.limitTotal);
        keys.SetRewards(floor.keys);
        noKey.Active = keys.Cells.Count == 0;
        boss.SetDecorator(GDSProxy.Instance.gds_GetDeckItemVO(floor.bossId));
        boss.TouchToOpenCardProfile = true;
    }

    private void onOkClick()
    {
        if (current == null || current.floorId == d.floorId)
            Enter();
        else
            ConfirmationExtension.GetConfirmationVO("bossTower.changeAnotherFloor", Utils.IntToString(current.orderId)).SetOkClickHandler(Enter)
                .ShowConfirmView();
    }

    private void Enter()
    {
        onCloseClick();
        BossTowerMapProxy.Instance?.Enter(d.floorId);
    }
}
