namespace Game.MiniGames.SnowballFight;

/// <summary>The board's title, and the two items that the player can use there.</summary>
public class SnowFightTopStatusBar : Component
{
    public Label lab_title = null!;
    public OTA_Texture ota_weapon = null!;
    public OTA_Texture ota_sweep = null!;
    public Label lab_weapon = null!;
    public Label lab_sweep = null!;

    [SetByCode] public int WeaponCostId;
    [SetByCode] public int SweepCostId;

    public void SetLevel(int level) => lab_title.Text = DataStr.getString("snowfight.map.level", Utils.IntToString(level));

    public void Refresh()
    {
        RefreshItem();
        RefreshItemIcon();
    }

    public void RefreshItem()
    {
        lab_weapon.Text = CountOf(WeaponCostId);
        lab_sweep.Text = CountOf(SweepCostId);
    }

    public void RefreshItemIcon()
    {
        ota_weapon.SetMiscRes(ResourcePathConfig.GetItemIcon(WeaponCostId));
        ota_sweep.SetMiscRes(ResourcePathConfig.GetItemIcon(SweepCostId));
    }

    private static string CountOf(int itemId) => Utils.LongNumber(CommonProxyProvider.ItemProxy?.FindItem(itemId)?.itemCount ?? 0);

    private static void ItemClickHandler(int itemId) =>
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.SHOW_BUY_MULTI_ITEM, new BuyMultiItemMessageVO(itemId));

    private void WeaponClickHandler() => ItemClickHandler(WeaponCostId);

    private void SweepClickHandler() => ItemClickHandler(SweepCostId);
}
