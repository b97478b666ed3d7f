namespace Game.Towers.WorldBosses;

[StartupView(23, ApplicationFacade.MODULE_WORLD_BOSS)]
public sealed class WorldBossView : Component
{
    private const int MostBattles = 99;

    public ArenaTopInfo topInfo = null!;
    public ItemIcon otaTicket = null!;
    public Label labelTicket = null!;
    public ViewObject tabsObj = null!;
    public List<CheckBox> tabs = [];

    /// <summary>One for each <see cref="WorldBossTab"/>.</summary>
    public List<WorldBossTable> tables = [];

    public WorldBossRelease releaseView = null!;
    public WorldBossSearch searchView = null!;
    public WorldBossLog logView = null!;
    public TierGachaRewardDialog rewardView = null!;
    public ViewObject claimallButton = null!;
    public WorldBossPopup m_autoBattleGO = null!;
    public NumberAdjustmentController m_autoBattleNumberAdjust = null!;
    public ViewObject m_autoBattleProcessGO = null!;
    public Label m_autoProcessLabel = null!;
    public OTA_Texture autoBattleFoe = null!;

    /// <summary>What each battle costs, where their number is chosen and while they run.</summary>
    public List<Label> battleCosts = [];

    private int ticket;

    /// <summary>The player wants this many battles.</summary>
    public event Action<int>? EnterBattle;

    public event Action? CancelAutoBattle;

    public WorldBossTab curTab { get; private set; }

    public WorldBossTable this[WorldBossTab tab] => tables[(int)tab];

    public void SetContent(WorldBossGetVO vo, WorldBossTab tab)
    {
        topInfo.SetContent(isArena: false, bShowTicket: false);
        UpdateTicket(vo.ticketId);
        ToggleTab(tab);
        foreach ((int index, var bosses) in new[] { vo.myDiscovery, vo.guildReleased, vo.worldReleased, vo.myJoined }.Index())
            tables[index].SetContent((WorldBossTab)index, bosses);
    }

    public void UpdateTicket(int ticketId)
    {
        ticket = ticketId;
        otaTicket.ShowItem(ticketId);
    }

    public void ToggleTab(WorldBossTab tab)
    {
        tabsObj.Active = (int)tab < tabs.Count;
        tabs.ElementAtOrDefault((int)tab)?.IsChecked = true;
        ToggleTable(tab);
    }

    public void ShowList(WorldBossTab tab, IEnumerable<IWorldBossCellVO>? rows)
    {
        ToggleTab(tab);
        this[tab].SetContent(tab, rows);
    }

    public void ShowRewards(List<QuestRewardNewVO>? rewards)
    {
        rewardView.setRewards(rewards);
        rewardView.show(true);
        rewardView.SetTitleText("bossTower.floor.rewardTitle");
    }

    public void HidePopups()
    {
        foreach (var popup in (Component[])[releaseView, searchView, rewardView, logView, m_autoBattleGO])
            popup.SetActive(false);
    }

    public void ShowAutoBattle(bool show)
    {
        m_autoBattleGO.SetActive(show);
        (m_autoBattleNumberAdjust.Min, m_autoBattleNumberAdjust.Max) = (1, MostBattles);
        m_autoBattleNumberAdjust.SetCurrent(1);
    }

    public void ShowBattleCost(int mana) => battleCosts.ForEach(label => label.Text = DataStr.getString("worldBoss.auto.cost", mana));

    /// <param name="foe">None hides the overlay.</param>
    public void ShowAutoBattleProcess(BossItemVO? foe)
    {
        m_autoBattleProcessGO.Active = foe != null;
        if (foe != null)
            autoBattleFoe.SetBossRes(Utils.IntToString(foe.imgID));
    }

    public void SetAutoProcessTimes(int times) => m_autoProcessLabel.Text = DataStr.getString("worldBoss_automaticBattle", times);

    protected override void Created()
    {
        labelTicket.Counts(() => ticket);
        foreach ((int index, var tab) in tabs.Index())
            tab.Changed += isOn => ToggleTable(isOn ? (WorldBossTab)index : curTab);
    }

    private void ToggleTable(WorldBossTab tab)
    {
        curTab = tab;
        foreach (var table in tables)
            table.SetActive(table == this[tab]);
    }

    private void OnClaimAllRewards() => WorldBossProxy.Instance?.ClaimAll();

    private void OnAutoBattleClick()
    {
        int times = m_autoBattleNumberAdjust.CurrentValue;
        ShowAutoBattle(false);
        EnterBattle?.Invoke(times);
    }

    private void OnAutoCancel() => CancelAutoBattle?.Invoke();
}
