namespace Game.Siege.Attacks;

/// <summary>The fights against a castle's lord. Once he has fallen, the player is back at the castle.</summary>
[StartupMediator(83, ApplicationFacade.MODULE_CASTLE_BOSS)]
public class CastleBossMediator(CastleBossView view) : BossLairMediator(NAME, view)
{
    public const string NAME = "CastleBossMediator";

    public override string GetModuleName() => ApplicationFacade.MODULE_CASTLE_BOSS;

    public override IList<string> ListNotificationInterests() =>
        [.. base.ListNotificationInterests(), ApplicationFacade.MODULE_CASTLE_BOSS, ApplicationFacade.MODULE_CASTLE_BOSS_BATTLE];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.MODULE_CASTLE_BOSS, CastleBossVO { battle.boss.HP: > 0 } lord):
                if (!isActive)
                    Push();
                view.SetContent(lord);
                break;
            case (ApplicationFacade.MODULE_CASTLE_BOSS, CastleBossVO):
                Strand();
                CastleSiegeProxy.Instance?.ReloadCastle();
                break;
            case (ApplicationFacade.MODULE_CASTLE_BOSS_BATTLE, GuildBossBattle fight):
                SendNotification(ChatConstants.CLOSE_CHAT);
                PlayFight(fight);
                break;
        }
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
}
