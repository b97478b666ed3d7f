namespace Game.Quests.Bosses;

/// <summary>A waiting boss: who it is, how often it was fought, and how long it stays.</summary>
public sealed class BossListItemView : Component
{
    private const string NeverLeaves = "-1";
    private const int Golden = 1;

    public OTA_Texture bossAvatar = null!;
    public Sprite border = null!;
    public Label bossName = null!;
    public Label bossLv = null!;
    public Label battleCount = null!;
    public Label startTime = null!;
    public Label downCountTitle = null!;
    public Label downCount = null!;
    public DownCounting go_timer = null!;
    public ViewObject btn_battle = null!;

    private BossItemVO? data;

    private bool displayUndying => data?.downCount == NeverLeaves;

    public void SetContent(BossItemVO boss)
    {
        data = boss;
        bossAvatar.SetLatestCardRes(Utils.IntToString(boss.cardImgID), Card.CardSizeT.SIZE_126_126, AssetPoolId.CARD_126);
        bool isGolden = GDSProxy.Instance.gds_GetCard(boss.cardId) is { borderType: Golden };
        border.SetActive(isGolden);
        if (isGolden)
            border.SpriteName = BorderSpriteName.getSpriteByBorderType2(Golden);
        bossName.Text = Names.OfBoss(boss.bossId);
        bossLv.Text = Utils.IntToString(boss.level);
        battleCount.Text = Utils.IntToString(boss.battles);
        startTime.Text = boss.createTime ?? "";

        downCount.Text = displayUndying ? DataStr.getString("boss.downcount.undying") : boss.downCount ?? "";
        go_timer.timeSecs = boss.downCountInt;
        btn_battle.Active = !boss.isDead;
        downCountTitle.SetActive(!boss.isDead);
        downCount.SetActive(!boss.isDead);
    }

    protected override void Created() => go_timer.updateHandler += (_, _) =>
    {
        if (!displayUndying)
            downCount.Text = Utils.FormatDowncountByHour(go_timer.timeSecs);
    };

    private void OnBattleClick()
    {
        if (data != null)
            GetInParents<BossListPanelView>()?.FightBoss(data);
    }
}
