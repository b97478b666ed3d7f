namespace Game.Vip.Ladder;

public sealed class VIPSwitchTabItem_Buy : VIPSwitchTabItem
{
    public VIPPackContainer PacksContent = null!;

    public override void SetContent(object? obj)
    {
        if (obj is not VIPPacksVO packs)
        {
            Log.Warning("Invalid VIP packs, please check VIPService.getVIPPacks!");
            return;
        }

        PacksContent.SetPacks(packs);
        Tabs.HighlightGift(packs.CanClaimGift);
    }

    protected override void Enter()
    {
        ContentRoot.Active = InfoRoot.Active = true;
        PacksContent.SelectFirst();
        VIPProxy.Instance.GetVIPPacksList();
    }
}
