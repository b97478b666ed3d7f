namespace Game.Guild.Raids;

/// <summary>The screen of a running raid. It makes way for the result page when a reply says that the raid is over.</summary>
[StartupMediator(76, ApplicationFacade.MODULE_GUILD_BOSS)]
public sealed class GuildBossMediator(GuildBossView view) : BossLairMediator(NAME, view)
{
    public const string NAME = "GuildBossMediator";

    private ViewBossVO bossData = new();

    /// <summary>The result page lies over the raid, whose sounds go on.</summary>
    public static bool bKeepAmbientMusic { get; set; }

    private int BattleId => bossData.battle!.boss!.battleId;

    public override string GetModuleName() => ApplicationFacade.MODULE_GUILD_BOSS;

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        base.handleAction(actionName, data, sender);
        if (actionName == LairActions.ViewStatus)
            GuildBossProxy.Instance?.GetResult(BattleId);
    }

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground();
        MainContainer.HideSideBar();
        if (!bKeepAmbientMusic)
        {
            SoundHelper.StopBG();
            SoundHelper.StopSFX(SoundName.BG_GUILDRAID);
            SoundHelper.PlaySFX(SoundName.BG_GUILDRAID);
        }

        bKeepAmbientMusic = false;
    }

    public override void OnModuleSwitchedOut()
    {
        if (!bKeepAmbientMusic)
            SoundHelper.StopSFX(SoundName.BG_GUILDRAID);

        // Nothing loads it again after the pages that only cover the raid.
        if (!IsOpen)
            view.landscape.Release();
    }

    public override void OnModuleReturned(string lastModuleName)
    {
        if (lastModuleName == ApplicationFacade.MODULE_DECK_MANAGER)
            ReEnter();
    }

    protected override void Fight(ChildBossVO level, int continueFight, Action? failed) =>
        GuildBossProxy.Instance?.FightBoss(bossData, level, continueFight, failed);

    protected override void ReEnter() => GuildBossProxy.Instance?.ViewBoss(BattleId, Strand);

    protected override void Quit() => Pop();

    [Hears(ApplicationFacade.MODULE_GUILD_BOSS)]
    private void ShowRaid(ViewBossVO raid)
    {
        if (raid.result != null)
        {
            ShowResult(raid.result);
            return;
        }

        bossData = raid;
        raid.openDialog = !isActive;
        if (!isActive)
            Push();
        view.SetContent(raid, loadOTABg: raid.openDialog);
    }

    [Hears(ApplicationFacade.MODULE_GUILD_BOSS_BATTLE)]
    private void ShowFight(GuildBossBattle fight)
    {
        SendNotification(ChatConstants.CLOSE_CHAT);
        if (fight.result == null)
        {
            PlayFight(fight);
            return;
        }

        ShowResult(fight.result);
    }

    private void ShowResult(GuildBossResult result)
    {
        if (isActive)
            Pop([ApplicationFacade.MODULE_GUILD_BOSS], bShowNext: false);
        SendNotification(ApplicationFacade.MODULE_GUILD_BOSS_RESULT, result);
    }
}
