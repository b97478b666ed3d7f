namespace Game.Towers.WorldBosses;

/// <summary>A world boss with the buttons of the list that it stands in; without a boss, a row of dashes.</summary>
public sealed class WorldBossItem : WorldBossCellView
{
    public Label labelHP = null!;
    public Slider health = null!;
    public Label labelATK = null!;
    public Label labelCode = null!;
    public Label labelFinder = null!;
    public Label labelJoined = null!;
    public Label labelTotalBattles = null!;
    public Label labelMyBattles = null!;
    public Label labelCountdown = null!;
    public Label labelClaim = null!;
    public Label labelResult = null!;
    public Sprite spriteResult = null!;
    public DownCounting timer = null!;
    public PictureButton buttonRelease = null!;
    public PictureButton buttonBattle = null!;
    public PictureButton buttonClaim = null!;
    public PictureButton buttonLog = null!;

    public WorldBossItemVO data { get; private set; } = new();

    private bool IsBlank => data.bossId < 1;

    public override void SetContent(WorldBossTab list, IWorldBossCellVO? row)
    {
        base.SetContent(list, row);
        data = row as WorldBossItemVO ?? new WorldBossItemVO();
        bool isFightList = tab <= WorldBossTab.MyJoined;
        buttonRelease.SetActive(tab == WorldBossTab.MyDiscovery);
        buttonBattle.SetActive(isFightList);
        buttonClaim.SetActive(tab == WorldBossTab.Rewards);
        buttonLog.SetActive(tab == WorldBossTab.Logs);

        labelName.Text = IsBlank ? "-" : Names.OfBoss(data.bossId);
        SetLabel(labelLevel, "common.lvdot", data.level);
        SetLabel(labelHP, "worldBoss.Information.Remaining", Utils.IntToString(data.HP));
        SetLabel(labelATK, "common.atkdot", Utils.IntToString(data.ATK));
        SetLabel(labelCode, "worldBoss.Information.boss", data.code);
        SetLabel(labelFinder, "worldBoss.Information.unearthing", Label.Quote(data.finderName));
        SetLabel(labelJoined, "worldBoss.Information.participants", data.totalJoined);
        SetLabel(labelTotalBattles, "worldBoss.Information.total", data.totalBattles);
        SetLabel(labelMyBattles, "worldBoss.Information.my", data.myBattles);
        health.Value = data.maxHP > 0 ? data.HP / (float)data.maxHP : 0;
        ShowAvatar(data.cardImgID);

        buttonClaim.isEnabled = data.claimReward == 0;
        labelClaim.Text = DataStr.getString(data.claimReward == 1 ? "dailyquest.main.claimed" : "dailyquest.main.claim");
        bool isOver = !isFightList && data.downCountInt < 1;
        labelCountdown.SetActive(!isOver);
        labelResult.SetActive(isOver);
        spriteResult.SetActive(isOver);
        labelResult.Text = DataStr.getString(data.result ? "common.victory" : "worldBoss.log.unbeaten");
        spriteResult.SpriteName = data.result ? "arena_icon_victory" : "arena_icon_defeated";
        timer.timeSecs = data.downCountInt;
    }

    protected override void Created() => timer.updateHandler += (_, _) => OnBeat();

    private static void Send(string notification, object body) => ApplicationFacade.Instance.SendNotification(notification, body);

    private void SetLabel(Label label, string key, object value) =>
        label.Text = FormattableString.Invariant($"{DataStr.getString(key)}[FFFFFF]{(IsBlank ? "-" : value)}[-]");

    private void OnBeat()
    {
        bool hasLeft = data.downCountInt > 0 && timer.timeSecs == 0;
        buttonRelease.isEnabled = buttonBattle.isEnabled = !IsBlank && !hasLeft;
        SetLabel(labelCountdown, "boss.timecolon", data.downCountInt < 1 ? "-" : Utils.FormatDowncountByHour(timer.timeSecs));
        if (hasLeft)
            Send(ApplicationFacade.WORLD_BOSS_REMOVE, new WorldBossTabItem(tab, data));
    }

    private void OnClickRelease() => Send(ApplicationFacade.WORLD_BOSS_RELEASE, data);

    private void OnClickBattle()
    {
        if (data.battleId > 0)
            Send(ApplicationConstants.WORLD_BOSS_FIGHT_CLICK, data);
    }

    private void OnClickClaim() => WorldBossProxy.Instance?.ClaimReward(data);

    private void OnClickLog()
    {
        if (data is { logs: not null, downCountInt: < 1 })
            Send(ApplicationFacade.WORLD_BOSS_LOG, data);
        else
            WorldBossProxy.Instance?.GetLog(data.battleId);
    }
}
