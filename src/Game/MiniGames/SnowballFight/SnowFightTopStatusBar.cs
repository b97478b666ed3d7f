namespace Game.MiniGames.SnowballFight;

/// <summary>The board's title, and the two items that the player can use there.</summary>
public sealed class SnowFightTopStatusBar : Component
{
    public Label lab_title = null!;
    public OTA_Texture ota_weapon = null!;
    public OTA_Texture ota_sweep = null!;
    public Label lab_weapon = null!;
    public Label lab_sweep = null!;

    private int weapon;
    private int sweep;

    public void SetLevel(int level) => lab_title.Text = DataStr.getString("snowfight.map.level", Utils.IntToString(level));

    public void SetItems(int weaponItem, int sweepItem)
    {
        (weapon, sweep) = (weaponItem, sweepItem);
        ota_weapon.SetMiscRes(ResourcePathConfig.GetItemIcon(weapon));
        ota_sweep.SetMiscRes(ResourcePathConfig.GetItemIcon(sweep));
    }

    protected override void Created()
    {
        lab_weapon.Counts(() => weapon);
        lab_sweep.Counts(() => sweep);
    }

    private static void ItemClickHandler(int itemId) =>
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.SHOW_BUY_MULTI_ITEM, new BuyMultiItemMessageVO(itemId));

    private void WeaponClickHandler() => ItemClickHandler(weapon);

    private void SweepClickHandler() => ItemClickHandler(sweep);
}
