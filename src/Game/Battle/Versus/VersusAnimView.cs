using System.Collections;

namespace Game.Battle.Versus;

/// <summary>The two sides of the coming battle: the player's parties on the left, the opponent on the right.</summary>
[StartupView(52, ApplicationFacade.MODULE_VERSUS_ANIM)]
public sealed partial class VersusAnimView : Component
{
    // The events for the mediator.
    public const string EntranceOver = "EndAnimation";
    public const string LeaveOver = "enter";
    public const string CloseDue = "PopView";

    private const float EntranceTime = 1.8f;
    private const float CountUpTime = 1.5f;
    private const float UntilClash = 0.4f;
    private const float AfterClash = 1.1f;
    private const float CloseDelay = 1;

    public ClipPlayer ani = null!;
    public VersusSideView left = null!;
    public VersusSideView right = null!;
    public VersusSelfTeam rivalCard = null!;

    /// <summary>How many times as strong as its kind a boss is.</summary>
    public Label lb_multiplier = null!;

    public ViewObject go_timeLeft = null!;
    public Label lb_timeLeft = null!;
    public CheckBox autoUse = null!;

    /// <summary>What the battle costs with the chosen party.</summary>
    public Label lb_cost = null!;

    [SetByCode, NotCopied] public Action<string>? eventAction;

    private VersusVO data = new();
    private long timeUp;

    /// <summary>Mana potions are used without asking.</summary>
    public bool UsesPotionsAtOnce => autoUse.IsChecked;

    /// <summary>Fills the view with the chosen party in the middle, and plays the entrance.</summary>
    public void SetContent(VersusVO record)
    {
        data = record;
        data.FixData();
        StopRoutines();
        CancelCalls();
        ani.Play("VersusEnter");

        left.ShowClass(data.classInfo?.selfClass);
        right.ShowClass(data.classInfo?.rivalClass);
        left.ShowEquipment(data.equipInfo != null, data.equipInfo?.self, data.equipInfo?.selfHurt ?? 0);
        right.ShowEquipment(data.equipInfo != null, data.equipInfo?.rival, data.equipInfo?.rivalHurt ?? 0);
        isLeaving = false;
        Choose(VersusAnimMediator.currentDeckId);
        ShowArrow(false);
        SoundHelper.PlayBG(
            data.gvgVSInfo == 1 ? SoundName.BG_LOADING : data is { boss: null, rival: not null } ? SoundName.BG_BATTLE : SoundName.BG_BATTLE_IDLE);

        go_timeLeft.Active = data.boss != null;
        if (data.boss != null)
            ShowBoss(data.boss);
        else
            ShowParty(data.OpposingParty!);
        ShowNames();

        autoUse.SetActive(!data.DontUseBp);
        StartRoutine(Enter());
    }

    /// <summary>The two sides clash; then the battle is due.</summary>
    public void BeginAnim()
    {
        if (!isLeaving)
            StartRoutine(Leave());
    }

    public void JumpPage() => CallLater(() => eventAction?.Invoke(CloseDue), CloseDelay);

    protected override void Disabled() => CancelCall(CountDown);

    private static string RealmPrefix(VersusSideVO? side) => side == null ? "" : $"[{RealmInfo.GetWorldName(side.rivalServerId)}] ";

    private void ShowBoss(BossItemVO boss)
    {
        rivalCard.Show(boss.cardImgID, GDSProxy.Instance.gds_GetCard(Utils.IntToString(boss.cardId))?.borderType);
        int factor = Math.Max(boss.mutate, 1);
        right.ShowBoss(boss.ATK / factor, boss.HP / factor);

        bool isUndying = boss.downCount == "-1";
        lb_timeLeft.Text = isUndying ? DataStr.getString("boss.downcount.undying") : boss.downCount;
        // The first step, a second from now, still shows what the server said.
        timeUp = Utils.getUnixTime_UTC_NOW() + boss.downCountInt + 1;
        if (!isUndying && boss.downCountInt > 0)
            CallLater(CountDown, after: 1, every: 1);
    }

    private void ShowParty(VersusSideVO party)
    {
        rivalCard.SetContent(party);
        right.ShowParty(party);
    }

    private void ShowNames()
    {
        bool showsRealms = data is { isGlobal: true, boss: null };
        string rival = !string.IsNullOrEmpty(data.rivalName) ? data.rivalName
            : data.boss != null ? Names.OfBoss(data.boss.bossId)
            : data.OpposingParty!.hero?.Name ?? "";
        right.lb_name.Text = RealmPrefix(showsRealms ? data.rival : null) + rival;
        left.lb_name.Text = TutorialState.AnswersForServer
            ? FTEProxy.playerName
            : RealmPrefix(showsRealms ? data.newSelf?.FirstOrDefault() : null) + data.name;
    }

    private IEnumerator Enter()
    {
        lb_multiplier.SetActive(false);
        yield return Wait.Seconds(EntranceTime);

        if (data.boss is { mutate: > 1 } boss)
        {
            lb_multiplier.Text = "x" + Utils.IntToString(boss.mutate);
            lb_multiplier.SetActive(true);
            right.CountUp(boss.ATK, boss.HP, CountUpTime);
        }

        eventAction?.Invoke(EntranceOver);
    }

    private IEnumerator Leave()
    {
        isLeaving = true;
        ShowArrow(false);
        ani.Play("VersusLeave");
        yield return Wait.Seconds(UntilClash);

        SoundHelper.PlaySFX(SoundName.ON_BUTTON_BATTLE);
        yield return Wait.Seconds(AfterClash);

        eventAction?.Invoke(LeaveOver);
    }

    private void CountDown()
    {
        int secondsLeft = (int)Math.Max(0, timeUp - Utils.getUnixTime_UTC_NOW());
        if (secondsLeft < 1)
            CancelCall(CountDown);
        lb_timeLeft.Text = ABP.ComputeTimeString(secondsLeft);
    }
}
