namespace Game.Battle.Panels;

/// <summary>Plays the battles between two parties, by the routes that the modes declare with <see cref="PartyBattleAttribute"/>.</summary>
[StartupMediator(46, ApplicationFacade.MODULE_PVP_FIGHTING)]
public sealed class PlayerFightingPanelMediator(PlayerFightingPanelView view) : FightingPanelMediator(nameof(PlayerFightingPanelMediator), view)
{
    // Of the battle on screen.
    private PartyBattleAttribute route = null!;
    private IPartyBattleReply replayObject = null!;

    private BossTowerMapBattleVO? Tower => (replayObject as PVPInfoVO)?.bossTowerMapInfo;

    public override string GetModuleName() => ApplicationFacade.MODULE_PVP_FIGHTING;

    public override IList<string> ListNotificationInterests() => [.. base.ListNotificationInterests(), .. PartyBattleAttribute.Routes.Keys];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        if (!PartyBattleAttribute.Routes.TryGetValue(notification.Name, out var way))
            return;

        // A guild war's versus screen stays until its battle has come.
        if (way.Mode == PVPMode.PVP_GVG_NEW && moduleStackProxy?.PeekModule() == ApplicationFacade.MODULE_VERSUS_ANIM)
            PopTop(bShowNext: false);

        if (notification.Body is IPartyBattleReply reply and ({ Battle: not null } or PVPInfoVO { battles.Count: > 0 }))
            Open(way, reply);
        else
            GiveUp((notification.Body as BaseVO)?.action);
    }

    // The battle takes place against the background that is there. It is asked for again, since the screen beneath may have just
    // freed all downloaded pictures.
    public override void OnModuleSwitchedIn()
    {
        base.OnModuleSwitchedIn();
        if (Tower?.battleBg is { Length: > 0 } floor)
            MainContainer.SetOTABackground(floor);
        else
            MainContainer.RestoreBackground(MainContainer.lastBGPath);
    }

    protected override void OnReplay() => SendNotification(route.Notification, replayObject);

    protected override void OnEnd()
    {
        Pop(bShowNext: false);
        if (Tower != null && replayObject.Battle is { IsWon: true })
            SendNotification(ApplicationFacade.SHOW_BOSS_TOWER_REWARD, Tower);
        else
            SendNotification(route.Result, replayObject);
    }

    private void Open(PartyBattleAttribute way, IPartyBattleReply reply)
    {
        route = way;
        replayObject = reply;
        if (!isActive)
        {
            Push();
            view.canSave = reply is not BaseVO { action: BattleReplayProxy.LoadAction or "DuelService.warReport" };
        }

        switch (way.Mode)
        {
            case PVPMode.PVP_ARENA when reply is PVPInfoVO { battles: { Count: > 0 } series }:
                view.SetWheelWarContent(series.ConvertAll(WithClasses));
                break;
            case PVPMode.PVP_ARENA when reply.Battle!.classInfo != null:
                view.SetGvGContent(WithClasses(reply.Battle));
                break;
            case PVPMode.PVP_GVG:
                view.SetGvGContent(reply.Battle!.gvgBattle == null ? WithClasses(reply.Battle) : reply.Battle);
                SoundHelper.PlayBG(SoundName.BG_GVG_BATTLE);
                break;
            case PVPMode.PVP_GVG_NEW:
                view.SetGvGContent(WithClasses(reply.Battle!));
                SoundHelper.PlayBG(SoundName.BG_GVG_BATTLE);
                break;
            default:
                view.SetContent(reply.Battle!);
                break;
        }
    }

    private static BattleInfoVO WithClasses(BattleInfoVO battle)
    {
        battle.gvgBattle = battle.classInfo;
        return battle;
    }
}
