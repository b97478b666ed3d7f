namespace Game.Events.Forests;

/// <summary>The camps of the rivals between the trees. A tap shows what a raid would yield.</summary>
public sealed class MagicForestBattleView : BaseView, ISetByPlayer
{
    private const int COLUMNS = 3;

    /// <summary>The lower camps stand in front of the upper ones.</summary>
    private const float RowDepth = 5;

    private const float Scatter = 50, MaskAlpha = 0.7f, OpeningScale = 0.3f, OpeningSeconds = 0.2f;

    private static readonly Vector2 Spacing = new(300, -200);

    public ViewObject[] m_Enemys = [];
    public ViewObject m_EnemyInfoPanel = null!;
    public CommonReward[] m_EnemyRewardItems = [];
    public Table rewardRow = null!;
    public CountDown m_refreshTimesCountDown = null!;
    public Label m_PredatorTimesLabel = null!;
    public ViewObject m_NoEnemyTip = null!;
    public PictureButton buyButton = null!;

    [SetByCode, NotCopied] public Action? BuyPredatorEvent;
    [SetByCode, NotCopied] public Action? RefreshTimeUp;

    private ForestEnemiesVO m_enemysVO = new();
    private ForestEnemiesVO.EnemyInfo? target;

    [SetByCode, NotCopied] public bool IsHeld { get; set; }

    public override void InitView()
    {
        foreach ((int index, var camp) in m_Enemys.Index())
            TouchEvents.Of(camp).Click = _ => PointClickHandler(index);
        m_refreshTimesCountDown.prefix = DataStr.getString("enchanted_forest.description.24") + " ";
    }

    public void SetContent(ForestEnemiesVO rivals)
    {
        // The camps stay where they are while the player looks at them, and so does the open one if its party is still there.
        var visited = IsHeld && m_EnemyInfoPanel.Active ? rivals.realRandomPlayers.Find(rival => rival.enemyId == target?.enemyId) : null;
        (m_enemysVO, target) = (rivals, visited);
        foreach ((int i, var camp) in m_Enemys.Index())
        {
            camp.Active = i < rivals.realRandomPlayers.Count;
            if (IsHeld)
                continue;
            (float sin, float cos) = MathF.SinCos(Dice.Shared.NextSingle() * MathF.Tau);
            var offset = new Vector2(cos, sin) * Scatter * MathF.Sqrt(Dice.Shared.NextSingle());
            int row = i / COLUMNS;
            camp.LocalPosition = new Vector3(Spacing * new Vector2(i % COLUMNS, row) + offset, -RowDepth * row);
        }

        if (visited == null)
            HideEnemyInfo();
        else
            ShowLoot(visited);
        m_NoEnemyTip.Active = rivals.realRandomPlayers.Count == 0;
    }

    public void SetPredatorTimes(int total, int left)
    {
        m_PredatorTimesLabel.Text = FormattableString.Invariant($"{DataStr.getString("enchanted_forest.description.23")} : {left} / {total}");
        buyButton.isEnabled = left < 1;
    }

    public void SetRefreshCountDown(long seconds)
    {
        m_refreshTimesCountDown.lab_text!.Text = m_refreshTimesCountDown.prefix + Utils.ts2HMS(0);
        m_refreshTimesCountDown.SetCountDown(seconds, _ => RefreshTimeUp?.Invoke());
    }

    private void PointClickHandler(int index)
    {
        target = m_enemysVO.realRandomPlayers[index];
        SoundHelper.PlaySFX(SoundName.FOREST_CAMP);
        MainContainer.ShowScreenMask(true, defaultAlpha: MaskAlpha, owner: this);
        m_EnemyInfoPanel.Active = true;
        ShowLoot(target);
        m_EnemyInfoPanel.LocalScale = new Vector3(OpeningScale, OpeningScale, 1);
        Tween.Scale(m_EnemyInfoPanel, Vector3.One, OpeningSeconds);
    }

    private void ShowLoot(ForestEnemiesVO.EnemyInfo rival)
    {
        CommonReward.Fill(m_EnemyRewardItems, rival.BaseItemVOs);
        rewardRow.Reposition();
    }

    private void HideEnemyInfo()
    {
        // The one mask may be somebody else's by now.
        if (m_EnemyInfoPanel.Active)
            MainContainer.ShowScreenMask(false, owner: this);
        m_EnemyInfoPanel.Active = false;
    }

    private void OnFightClick()
    {
        HideEnemyInfo();
        if (target != null)
            MagicForestProxy.Instance.ReqAttackTarget(target.enemyId);
    }

    private void OnCancelClick() => HideEnemyInfo();

    private void OnBuyClick() => BuyPredatorEvent?.Invoke();
}
