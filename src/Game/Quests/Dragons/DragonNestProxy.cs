namespace Game.Quests.Dragons;

[StartupModel(59), Battles, Destinations]
public sealed class DragonNestProxy() : Proxy(NAME)
{
    public const string NAME = "DragonNestProxy";

    public static DragonNestProxy? Instance => ProxyManager.GetProxy<DragonNestProxy>();

    public void RequestDragonNest() =>
        Ask<DragonNestVO>("DragonService.enter", [], reply => SendNotification(ApplicationFacade.MODULE_DRAGON_NEST, reply));

    /// <param name="args">The dragon.</param>
    public void GetVSInfo(params object?[] args)
    {
        if (args is not [DragonNestItemVO dragon, ..])
            return;
        VersusAnimMediator.StoreRequest(GetVSInfo, args);
        Ask<VersusVO>("VSService.getVSInfo", new() { ["boss"] = Utils.IntToString(dragon.battleId) }, OnVersus, VersusProxy.Failed);
    }

    /// <param name="mutipleSkip">The player skips the rest of the run.</param>
    public void Battle(BossItemVO boss, int deckId, bool mutipleSkip, Action? failed = null) => Ask<PVEInfoVO>(
        "DragonService.battle",
        new()
        {
            ["dragon"] = Utils.IntToString(boss.battleId),
            ["source"] = "dragon." + Utils.IntToString(boss.bossId),
            ["finder"] = Utils.IntToString(boss.finder),
            ["deckId"] = Utils.IntToString(deckId),
            ["skip"] = mutipleSkip ? "True" : "False",
        },
        OnBattle,
        failed);

    [OpenWith(MapEntries.DragonNest)]
    private static void Enter() => Instance?.RequestDragonNest();

    [Fights(BattleKind.DragonNest)]
    private static void Fight(BattleOrder order) => Instance?.Battle(order.Versus.boss!, order.DeckId, order.SkipsAll, order.Failed);

    private void OnVersus(VersusVO reply)
    {
        reply.isDragonNest = true;
        reply.FixData();
        SendNotification(ApplicationFacade.MODULE_VERSUS_ANIM, reply);
    }

    private void OnBattle(PVEInfoVO reply)
    {
        SoundHelper.PlayBG(SoundName.BG_BATTLE_IDLE);
        SendNotification(ApplicationFacade.GET_BATTLE_INFO_OK, reply);
    }
}
