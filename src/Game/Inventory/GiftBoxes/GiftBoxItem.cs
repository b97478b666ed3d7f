namespace Game.Inventory.GiftBoxes;

/// <summary>A gift with where it comes from, and the button that collects or opens it.</summary>
public sealed class GiftBoxItem : ChestRewardsItem
{
    private const string FromLogin = "giftbox.from.dailylogin";

    public Label itemDesc = null!;
    public PictureButton? button;

    private Action<GiftBoxItemVO>? onClaimClick;

    public GiftBoxItemVO? itemData { get; private set; }

    public bool IsClaimed => button is not { isEnabled: true };

    public void SetContent(GiftBoxItemVO gift, Action<GiftBoxItemVO>? onClaim)
    {
        itemData = gift;
        onClaimClick = onClaim;
        SetContent(gift.ToReward());
        if (gift.count < 1)
            itemCount.Text = "";
        itemDesc.Text = gift.from switch
        {
            null or "" => "",
            FromLogin => DataStr.getString(FromLogin, gift.day),
            var key => DataStr.getString(key),
        };
        button?.Caption?.Text = DataStr.getString(gift.IsChest ? "common.open" : "giftbox.collect");
    }

    public void SetDisable()
    {
        button?.isEnabled = false;
        button?.Caption?.Text = DataStr.getString(itemData is { IsChest: true } ? "common.opened" : "giftbox.collected");
    }

    public void OnClickClaim()
    {
        if (itemData == null || onClaimClick == null)
            return;
        SoundHelper.PlaySFX(SoundName.ON_TREASURY_COLLECT_ONE);
        onClaimClick(itemData);
    }
}
