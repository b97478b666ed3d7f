namespace Game.Vip.Wheel;

public sealed class VIPSwitchTabItem_Gacha : VIPSwitchTabItem
{
    public VipGachaRecentView gachaRecentView = null!;
    public VIPSummon summonView = null!;
    public VIPExchange exchangeView = null!;

    public VIPGachaVO? gachaData { get; private set; }

    public override void SetContent(object? obj)
    {
        (ContentRoot.Active, InfoRoot.Active) = (true, false);
        gachaData = obj as VIPGachaVO;
        gachaData?.VipGacha?.Prepare();
        updateGachaView();
    }

    public void updateGachaView()
    {
        if (gachaData == null)
            return;
        summonView.SetContent(gachaData);
        exchangeView.SetContent(gachaData.ExchangePack);
    }

    protected override void Enabled() => gachaRecentView.SetActive(false);

    protected override void Enter() => VIPProxy.Instance.GetVIPGachaList();
}
