namespace Game.App;

/// <summary>When the game is paused, the device gets the reminders of what happens meanwhile.</summary>
[CommandFor(21, ApplicationFacade.APP_PAUSE)]
public sealed class AppPauseCommand : SimpleCommand
{
    private const int Day = 86400;
    private const int BossWarning = 600;

    private readonly List<PushVO> reminders = [];

    public override void Execute(INotification notification)
    {
        if (notification.Body is not true)
            return;
        PushMgr.clearAllLocalPush();
        if (ProxyManager.GetProxy<PlayerSettingsProxy>(PlayerSettingsProxy.NAME) is not { } settings)
            return;

        AddPlayer(settings);
        if (ProxyManager.GetProxy<BossProxy>(BossProxy.NAME)?.bossListVO?.bossList is [{ } boss, ..])
            Add(settings.PushBossEnd, boss.dieTime - (ApplicationProxy.GameTime + BossWarning), DataStr.getLocalString("push.BossEnd"));
        AddEvents(settings);
        foreach (PushVO reminder in reminders.OrderBy(static reminder => reminder.date))
            PushMgr.localPush(reminder);
        if (EscapeResponseManager.QuitGame)
            World.RequestQuit();
    }

    private void AddPlayer(PlayerSettingsProxy settings)
    {
        if (ProxyManager.GetProxy<PlayerInfoProxy>(PlayerInfoProxy.NAME) is not { data: { } player } proxy)
            return;
        float age = Clock.RealTime - player.fixData.updateTime;
        bool isNightmare = PlayerSettingsProxy.IsNightmareQuest;
        (int points, int most, int next, int each) stamina = isNightmare
            ? (player.curNAP, player.maxNAP, player.recoverNAP, player.recoverNAPSpeed)
            : (player.curAP, player.maxAP, player.recoverAP, player.recoverAPSpeed);
        (int points, int most, int next, int each) mana = isNightmare
            ? (player.curNBP, player.maxNBP, player.recoverNBP, player.recoverNBPSpeed)
            : (player.curBP, player.maxBP, player.recoverBP, player.recoverBPSpeed);
        Add(settings.PushAPRecovery, UntilFull(stamina, age), DataStr.getString("push.restore.stamina"));
        Add(settings.PushBPRecovery, UntilFull(mana, age), DataStr.getString("push.restore.mana"));
        Add(settings.PushMonthlyCard, proxy.SecondsLeftByMonthVIP() - Day, DataStr.getString("push.monthlyCard.expired"));
    }

    private void AddEvents(PlayerSettingsProxy settings)
    {
        if (ProxyManager.GetProxy<HomeProxy>(HomeProxy.NAME)?.loadInfoVO is not { } home)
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

    private static int UntilFull((int points, int most, int next, int each) value, float age) =>
        (int)(value.next + value.each * (value.most - value.points - 1) - age) + 1;

    private void Add(bool isWanted, long delay, string text)
    {
        if (isWanted && delay > PushVO.MIN_DELAY)
            reminders.Add(new PushVO(text, (int)delay));
    }
}
