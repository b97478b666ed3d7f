namespace Game.Quests.Dragons;

/// <summary>A dragon's row in the nest.</summary>
public sealed class DragonNestItem : Component
{
    public Label labelName = null!;
    public Label labelDesc = null!;
    public Label labelChallenge = null!;
    public Label labelTimes = null!;
    public Card dragonAvatar = null!;
    public ViewObject goTicket = null!;
    public ItemIcon otaTicket = null!;
    public Label labelTicket = null!;
    public PictureButton buttonChanllenge = null!;

    private DragonNestItemVO? mInnerData;

    public void SetContent(DragonNestItemVO dragon)
    {
        mInnerData = dragon;
        labelName.Text = Names.OfBoss(dragon.bossId);
        labelDesc.Text = DataStr.getString($"boss.desc.{dragon.bossId}");
        labelChallenge.Text = $"{DataStr.getString("dragonnest.window.05")}:{dragon.highCnt}";
        labelTimes.Text = $"{DataStr.getString("dragonnest.window.06")}:{Math.Max(dragon.total - dragon.cnt, 0)}/{dragon.total}";
        dragonAvatar.setSmallCardId(dragon.cardId, isCardId: false);

        bool isInBattle = dragon.status == DragonNestStatus.InBattle;
        goTicket.Active = !isInBattle;
        otaTicket.ShowItem(dragon.ticketId);
        labelTicket.Text = $"X{dragon.ticketCnt}";
        buttonChanllenge.isEnabled = dragon.cnt < dragon.total || isInBattle;
    }

    private void OnChallenge() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_DRAGON_NEST_ENTER, mInnerData);
}
