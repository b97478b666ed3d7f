namespace Game.Quests.Areas;

/// <summary>An area in one of four looks: a road, a boss's lair, or an area of a city event or of the world bosses.</summary>
public sealed class AreaListItemView : Component
{
    public ViewObject normalBackground = null!;
    public ViewObject nightmareBackground = null!;
    public ViewObject normalHighlight = null!;

    public ViewObject normalQuestRoot = null!;
    public Label areaName = null!;
    public Label percent = null!;
    public Slider progress = null!;
    public Label actionCost = null!;
    public ABPPotionIcon icon = null!;
    public QuestCardRow cards = null!;

    public ViewObject bossQuestRoot = null!;
    public Label bossName = null!;
    public Label bossDesc = null!;
    public OTA_Texture bossIcon = null!;
    public RewardStrip rewards = null!;

    public ViewObject worldBossRoot = null!;
    public Label worldBossAreaName = null!;
    public Label worldBossActionCost = null!;
    public ABPPotionIcon worldBossIcon = null!;
    public RewardStrip worldBossDrops = null!;

    /// <summary>A guest that takes the <see cref="QuestAreaVO"/>.</summary>
    public ViewObject? cityEventAreaItem;

    private bool highlight;

    public event Action<QuestAreaVO>? clickHandler;

    public QuestAreaVO? vo { get; private set; }

    public void SetContent(QuestAreaVO area, bool isHighlighted)
    {
        (vo, highlight) = (area, isHighlighted);
        nightmareBackground.Active = PlayerSettingsProxy.IsNightmareQuest;
        normalBackground.Active = !nightmareBackground.Active;
        normalQuestRoot.Active = area.questType == QuestType.normal;
        bossQuestRoot.Active = area.questType == QuestType.boss;
        worldBossRoot.Active = area.questType == QuestType.worldBoss;
        cityEventAreaItem?.Active = false;
        normalHighlight.Active = highlight && (normalQuestRoot.Active || bossQuestRoot.Active);

        switch (area.questType)
        {
            case QuestType.normal:
                ShowRoad(area);
                break;
            case QuestType.boss when area.limit != null:
                ShowLair(area.limit);
                break;
            case QuestType.cityEvent:
                QuestGuests.Show(cityEventAreaItem, area);
                break;
            case QuestType.worldBoss:
                ShowWorldBossArea(area);
                break;
        }
    }

    protected override void Enabled()
    {
        if (vo != null)
            SetContent(vo, highlight);
    }

    private void ShowRoad(QuestAreaVO area)
    {
        string name = QuestIds.NameOf(area.id);
        areaName.Text = QuestIds.NumberOf(area.id) is { } number ? $"{Utils.IntToString(number + 1)} {name}" : name;
        percent.Text = Utils.IntToString(area.progress) + "%";
        progress.Value = area.progress / 100f;
        icon.ShowCost(actionCost, area.costAP);
        cards.SetContent(area.totalReward, area.card);
    }

    private void ShowLair(BossItemVO boss)
    {
        string kind = Utils.IntToString(boss.bossId);
        bossIcon.SetLatestCardRes(Utils.IntToString(boss.cardImgID), Card.CardSizeT.SIZE_126_126, AssetPoolId.CARD_126);
        bossName.Text = Names.OfBoss(kind);
        bossDesc.Text = DataStr.getString("boss.desc." + kind);
        rewards.SetRewards(boss.newDrop);
    }

    private void ShowWorldBossArea(QuestAreaVO area)
    {
        worldBossAreaName.Text = area.extraAreaInfo?.name ?? "";
        worldBossIcon.ShowCost(worldBossActionCost, area.costAP);
        worldBossDrops.SetRewards(area.extraAreaInfo?.drops);
    }

    private void OnClick()
    {
        if (vo is not (null or { questType: QuestType.boss, limit: null }))
            clickHandler?.Invoke(vo);
    }
}
