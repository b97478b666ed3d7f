namespace Game.Platform.Push;

/// <summary>What happens while the player is away, as far as their settings ask for it.</summary>
public sealed class AwayReminders
{
    private const int BossWarning = 600;

    private readonly List<PushVO> reminders = [];

    private AwayReminders()
    {
    }

    /// <summary>Hands them to the device, in place of those from the last time.</summary>
    public static void Plan() => new AwayReminders().Reckon();

    private void Reckon()
    {
        PushMgr.clearAllLocalPush();
        if (ProxyManager.GetProxy<PlayerSettingsProxy>() is not { } settings)
            return;

        AddPlayer(settings);
        if (ProxyManager.GetProxy<BossProxy>()?.bossListVO?.bossList is [{ } boss, ..])
            Add(settings.PushBossEnd, boss.dieTime - (ApplicationProxy.GameTime + BossWarning), DataStr.getLocalString("push.BossEnd"));
        AddEvents(settings);
        foreach (var reminder in reminders.OrderBy(static reminder => reminder.date))
            PushMgr.localPush(reminder);
    }

    private void AddPlayer(PlayerSettingsProxy settings)
    {
        if (PlayerInfoProxy.Instance is not { data: { } player } proxy)
            return;
        var mode = PlayerSettingsProxy.crtQuestMode;
        Add(settings.PushAPRecovery, UntilFull(RecoveringPoints.StaminaOf(player, mode)), DataStr.getString("push.restore.stamina"));
        Add(settings.PushBPRecovery, UntilFull(RecoveringPoints.ManaOf(player, mode)), DataStr.getString("push.restore.mana"));
        Add(settings.PushMonthlyCard, proxy.SecondsLeftByMonthVIP() - Utils.secondsPerDay, DataStr.getString("push.monthlyCard.expired"));
    }

    private void AddEvents(PlayerSettingsProxy settings)
    {
        if (ProxyManager.GetProxy<HomeProxy>()?.loadInfoVO is not { } home)
            return;
        int age = (int)(Clock.RealTime - home.fixTime);
        Add(settings.PushBTRecovery, home.sec2TowerEndurance - age, DataStr.getString("push.restore.bossTower"));
        Add(settings.PushGVGPrepare, home.sec2GvgDeploy - age, DataStr.getString("push.gvg.readyFight"));
        Add(settings.PushGVGStart, home.sec2GvgBattle - age, DataStr.getString("push.gvg.start"));
        Add(settings.PushGVGReward, home.sec2GvgReward - age, DataStr.getString("push.gvg.reward"));
        Add(settings.PushCEStart, home.sec2CeStart - age, DataStr.getString("push.CE.start"));
        Add(settings.PushCERushEnd, home.sec2CeSweepingEnd - age, DataStr.getString("push.CERush.finish"));
        Add(settings.PushArenaStart, home.sec2RoundArenaStart - age, DataStr.getString("push.3V3.start"));
    }

    private static int UntilFull(RecoveringPoints points) => (int)points.UntilFull + 1;

    private void Add(bool isWanted, long delay, string text)
    {
        if (isWanted && delay > PushVO.MIN_DELAY)
            reminders.Add(new PushVO(text, (int)delay));
    }
}
