namespace Game.Siege.Castles;

/// <summary>The dialog in which a castle's guild builds up its wall, gate or troops.</summary>
public sealed class CastleEnterUpgradeInfoView : Component
{
    public Label title = null!;
    public Sprite itemIcon = null!;
    public Label level = null!;
    public Slider progress = null!;

    /// <summary>How many times it has been built on for the next level, and how many times that takes.</summary>
    public Label builtLabel = null!;

    public Label description = null!;
    public Label curHp = null!;
    public Label curAttack = null!;
    public ViewObject nextLevel = null!;
    public Label nextHp = null!;
    public Label nextAttack = null!;
    public Label curRecovery = null!;
    public Label nextRecovery = null!;
    public Label costGold = null!;
    public Label costStone = null!;
    public Label costWood = null!;
    public ViewObject offer = null!;
    public PictureButton upgradeButton = null!;
    public ViewObject maxLevelTip = null!;

    private CastleDefenseItemVO? upgrade;

    public DefenseItemType itemType { get; private set; }

    public void SetContent(CastleInfoVO castle, DefenseItemType type)
    {
        var item = castle.defenseVo.Find(type);
        SetActive(item != null);
        if (item == null)
            return;

        itemType = type;
        title.Text = CastleNames.GetDefenseName(type);
        itemIcon.SpriteName = CastleNames.GetDefenseSprite(type);
        level.Text = CastleNames.Level(item.curLevel);
        progress.Value = item.maxProgressValue > 0 ? item.curProgressValue / (float)item.maxProgressValue : 0;
        builtLabel.Text = DataStr.getString("castle.view.progress", item.curProgressValue, item.maxProgressValue);
        Utils.SetLabel(curHp, item.curLevelHp);
        Utils.SetLabel(curAttack, item.curLevelAttack);
        Utils.SetLabel(nextHp, item.nextLevelHp);
        Utils.SetLabel(nextAttack, item.nextLevelAttack);
        Describe(item, isTroops: type == DefenseItemType.TROOPS);

        upgrade = item;
        ShowCosts(PlayerInfoProxy.GetPlayerInfo());
        offer.Active = nextLevel.Active = !item.isMaxLevel;
        maxLevelTip.Active = item.isMaxLevel;
    }

    protected override void Created() => Follow(PlayerInfoProxy.GetPlayerInfo, ShowCosts);

    private void ShowCosts(PlayerInfo? player)
    {
        if (player == null || upgrade is not { } item)
            return;
        bool[] canPay =
        [
            ShowCost(costGold, item.costGold, player.gold), ShowCost(costStone, item.costStone, player.stone),
            ShowCost(costWood, item.costWood, player.wood),
        ];
        upgradeButton.isEnabled = !canPay.Contains(false);
        upgradeButton.NormalSprite = upgradeButton.HoverSprite = upgradeButton.isEnabled ? "button_nest_gree" : upgradeButton.DisabledSprite;
    }

    private static bool ShowCost(Label label, int cost, int held)
    {
        label.Text = cost == 0 ? " - " : Utils.IntToString(cost);
        label.Color = held < cost ? Means.Lacking : Color.White;
        return held >= cost;
    }

    private static string Recovery(int health, int seconds) =>
        DataStr.getString("castle.view.troops_recovery_2", health, CastleNames.Minutes(seconds));

    private void Describe(CastleDefenseItemVO item, bool isTroops)
    {
        description.Text = isTroops
            ? DataStr.getString(
                "castle.view.troops_desc", title.Text, CastleNames.GetDefenseName(DefenseItemType.WALL),
                CastleNames.GetDefenseName(DefenseItemType.GATE))
            : DataStr.getString("castle.view.wall_desc", title.Text, DataStr.getString("castle.view.guard"));
        curRecovery.Text = isTroops ? Recovery(item.curLevelHPRecover, item.curLevelHPRecoverSecs) : "";
        nextRecovery.Text = isTroops ? Recovery(item.nextLevelHPRecover, item.nextLevelHPRecoverSecs) : "";
    }

    private void Enhance() => CastleSiegeProxy.Instance?.upgradeNPC(itemType, upgrade!.curLevel);

    private void Close() => SetActive(false);
}
