namespace Game.Guild.Raids.Lairs;

/// <summary>
/// Base of the screens on which a boss is worn down fight by fight: the player chooses a level, watches the fight, and then
/// opens its drop boxes or goes on for gems. The look "bossLair" fills its fields.
/// </summary>
public abstract class BossLairView : BaseFighting
{
    private const string OptionsClip = "GuildBossOptions";
    private const float BeforeFight = 0.8f;
    private const float ChatPause = 0.5f;
    private const int ChatTabDelayMs = 10;

    public List<BossOption> childBoss = [];
    public ClipPlayer childBossOption = null!;
    public ViewObject continueObj = null!;
    public CountDown countDown = null!;
    public Label continueCost = null!;
    public HpSlider sumBlood = null!;
    public Label sumBlood_num = null!;
    public Label sumBlood_percents = null!;

    /// <summary>What is shown only during a fight.</summary>
    public ViewObject subBlood = null!;

    public Sprite difficultIcon = null!;

    /// <summary>Names the level whose health the boss's own bar shows in a fight.</summary>
    public Label difficultName = null!;

    public DropBoxes giftBoxes = null!;
    public CountDown leftTime = null!;
    public ABP aBP = null!;

    /// <summary>They lead away from the boss.</summary>
    public List<PictureButton> exits = [];

    [SetByCode] public IActionHandler? actionHandler;

    /// <summary>From the start of a fight until the boss is shown anew; the player can't choose or leave meanwhile.</summary>
    [SetByCode]
    public bool isLeaving
    {
        get;
        set
        {
            field = value;
            exits.ForEach(exit => exit.isEnabled = !value);
        }
    }

    /// <summary>Null between fights.</summary>
    public GuildBossBattle? battleData { get; private set; }

    private BossForce Boss => (BossForce)guest;

    /// <summary>A share of health as it is written: whoever lives has 1% at least.</summary>
    public static string Percent(long health, long most) =>
        (health < 1 || most < 1 ? "0" : Utils.IntToString((int)Math.Max(1, health * 100 / most))) + "%";

    public override string GetFightingType() => "PVE";

    public void SetBattle(GuildBossBattle vo)
    {
        battleData = vo;
        if (vo.continueFlag != 1)
            LeaveOptionAnim();
        CallLater(SetBattleDelay, BeforeFight);
    }

    public void BeginOptionAnim()
    {
        childBossOption.SetActive(true);
        childBossOption.Play(OptionsClip);
    }

    public void OpenDropBox() => giftBoxes.Open(() =>
    {
        subBlood.Active = false;
        Boss.ShowHealth(battleData!.HP, battleData.maxHP);
        Tell(LairActions.LevelUpProcess);
        OnBoxesCollected();
    });

    public void ShowDefeatedResult(GuildBossBattle battle)
    {
        Tell(LairActions.LevelUpProcess);
        continueObj.Active = true;
        countDown.CountDownSecond = battle.continueCoolDown;
        continueCost.Text = Utils.IntToString(battle.continueCost);
    }

    /// <summary>The player has what a won fight has brought.</summary>
    protected abstract void OnBoxesCollected();

    protected override void Created()
    {
        base.Created();
        Boss.OnHpChanged = UpdateDropBox;
        eventHandler = OnBattleEvent;
        foreach (var option in childBoss)
            option.Chosen += OnClickChildBoss;
    }

    protected override void Disabled()
    {
        base.Disabled();
        CancelCall(SetBattleDelay);
    }

    /// <summary>Shows the whole boss between two fights. The options stay hidden until <see cref="BeginOptionAnim"/>.</summary>
    protected void ShowBoss(BattleInfoVO battle, IReadOnlyList<ChildBossVO> levels)
    {
        battleData = null;
        isLeaving = false;
        SetBattleData(battle);
        btnSkip.Active = continueObj.Active = subBlood.Active = false;
        childBossOption.SetActive(false);
        foreach ((int slot, var option) in childBoss.Index())
            option.SetContent(levels.ElementAtOrDefault(slot));

        var boss = battle.boss!;
        ShowWhole(boss.HP, boss.maxHP);
        giftBoxes.SetContent(null);
        leftTime.SetActive(boss.leftTime >= 1);
        leftTime.CountDownSecond = boss.leftTime;
    }

    protected virtual void OnBattleEvent(string message)
    {
        if (message is not (VictoryMessage or DefeatedMessage) || battleData is not { } fight)
            return;
        Boss.UpdateHP(fight.childHP - Boss.lastHp, bAni: false);
        ShowWhole(fight.HP, fight.maxHP);
    }

    protected virtual void OnClickChildBoss(ChildBossVO level)
    {
        if (!isLeaving)
            actionHandler?.handleAction(LairActions.BeginFight, level, this);
    }

    protected void Tell(string action) => actionHandler?.handleAction(action, sender: this);

    protected void OnContinue()
    {
        if (PlayerInfoProxy.Instance!.GetResourceByName("gems") < battleData!.continueCost)
        {
            ProxyManager.GetProxy<PaymentProxy>()?.Payouts();
            return;
        }

        continueObj.Active = false;
        Tell(LairActions.ContinueFight);
    }

    protected void OnGiveUp()
    {
        continueObj.Active = false;
        Tell(LairActions.ReEnterBoss);
    }

    protected void OnQuitBoss()
    {
        if (!isLeaving)
            Tell(LairActions.QuitBoss);
    }

    protected void OnGuildChat()
    {
        MainContainer.DisableTouch(false, ChatPause);
        ApplicationFacade.Instance.SendNotification(ChatConstants.SHOW_CHAT_POPUP, true);
        FPSDisplay.SetTimeout(ChatTabDelayMs, static () => ApplicationFacade.Instance.SendNotification(ChatConstants.ACTION_DISABLE_GLOBAL_CHAT));
    }

    private void LeaveOptionAnim()
    {
        isLeaving = true;
        childBossOption.PlayBackward(OptionsClip);
    }

    private void SetBattleDelay()
    {
        var fight = battleData!;
        var boss = fight.battle!.boss!;
        SetBattleData(fight.battle);
        Play();
        childBossOption.SetActive(false);
        btnSkip.Active = continueObj.Active = false;
        subBlood.Active = true;
        difficultIcon.SpriteName = BossOption.SpriteOf(fight.childId);
        difficultName.Text = BossOption.NameOf(fight.childId);
        Boss.Survives = fight.HP > 0;
        giftBoxes.SetContent(fight.box);
        UpdateDropBox(boss.maxHP > 0 ? boss.HP / (float)boss.maxHP : 0);
        MainContainer.DisableTouch(false, owner: this);
    }

    private void UpdateDropBox(float healthLeft) => giftBoxes.Drop(healthLeft);

    private void ShowWhole(long health, long most)
    {
        sumBlood.sliderValue = most > 0 ? health / (float)most : 0;
        sumBlood_num.Text = Utils.IntToString(Math.Max(0, health));
        sumBlood_percents.Text = Percent(health, most);
    }
}
