namespace Game.Shop.Gambling;

[StartupView(128, ApplicationFacade.MODULE_GAMBLING_SHOP)]
public sealed class GamblingShopView : Component
{
    public GamblingShopItem itemPrefab = null!;
    public Grid gridRoot = null!;
    public Label labelGolds = null!;
    public ViewObject soldOut = null!;
    public ViewObject refreshObj = null!;
    public CountDown refreshCountdown = null!;
    public Label refreshGems = null!;

    private readonly List<GamblingShopItem> itemList = [];
    private int renewalPrice;

    public void SetContent(GamblingShopVO shop)
    {
        soldOut.Active = shop.items.Count == 0;
        while (itemList.Count < shop.items.Count)
            itemList.Add(itemPrefab.Copy(gridRoot.Object));
        foreach ((int place, var row) in itemList.Index())
        {
            row.SetActive(place < shop.items.Count);
            if (place < shop.items.Count)
                row.SetContent(shop.items[place]);
        }

        gridRoot.Reposition();
    }

    public void ShowRefresh(GamblingShopVO shop)
    {
        refreshObj.Active = true;
        ShowPrice(shop.refreshGems);
        refreshCountdown.SetCountDown(shop.UntilFreeRenewal, _ => ShowPrice(0));
    }

    public void OnClickClose() => refreshObj.Active = false;

    protected override void Created() => labelGolds.Counts("gold");

    private void ShowPrice(int gems)
    {
        renewalPrice = gems;
        refreshGems.Text = Utils.IntToString(gems);
    }

    private void OnClickRefresh()
    {
        if (!PlayerInfoProxy.Instance!.HaveEnoughGems(renewalPrice))
            return;
        OnClickClose();
        ProxyManager.GetProxy<GamblingShopProxy>()?.RefreshGamblingShop();
    }

    private void OnClickHomeBtn() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MENU_OPTION_GO_HOME);
}
