namespace Game.Siege.Attacks;

/// <summary>The fights against a castle's lord. Once he has fallen, the player is back at the castle.</summary>
[StartupMediator(83, ApplicationFacade.MODULE_CASTLE_BOSS)]
public sealed class CastleBossMediator(CastleBossView view) : BossLairMediator(NAME, view)
{
    public const string NAME = "CastleBossMediator";

    public override string GetModuleName() => ApplicationFacade.MODULE_CASTLE_BOSS;

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        // Once the lord has fallen the castle opens at once, and celebrates the level itself.
        if (actionName != LairActions.LevelUpProcess || view.battleData is { HP: > 0 })
            base.handleAction(actionName, data, sender);
    }

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetOTABackground("bg_castle_enter_battle_boss");
        MainContainer.HideSideBar();
        SoundHelper.PlayBG(SoundName.BG_SIEGE_LORDATTACK);
    }

    protected override void Fight(ChildBossVO level, int continueFight, Action? failed) =>
        CastleSiegeProxy.Instance?.FightCastleBoss(level, continueFight, failed);

    protected override void ReEnter() => CastleSiegeProxy.Instance?.ViewCastleBoss(Strand);

    // The castle beneath asks for itself when it is shown again.
    protected override void Quit() => Pop();

    [Hears(ApplicationFacade.MODULE_CASTLE_BOSS)]
    private void Open(CastleBossVO lord)
    {
        if (lord is not { battle.boss.HP: > 0 })
        {
            Strand();
            CastleSiegeProxy.Instance?.ReloadCastle();
            return;
        }

        if (!isActive)
            Push();
        view.SetContent(lord);
    }

    [Hears(ApplicationFacade.MODULE_CASTLE_BOSS_BATTLE)]
    private void ShowFight(GuildBossBattle fight)
    {
        SendNotification(ChatConstants.CLOSE_CHAT);
        PlayFight(fight);
    }
}
