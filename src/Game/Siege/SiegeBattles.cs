namespace Game.Siege;

[Battles]
internal static class SiegeBattles
{
    [Fights(BattleKind.CastleMarch)]
    private static void FightOnTheRoad(BattleOrder order) => CastleSiegeProxy.Instance?.encounterBattle(order.DeckId);

    [Fights(BattleKind.CastleNpc)]
    private static void FightDefence(BattleOrder order) => CastleSiegeProxy.Instance?.castleNpcEncounter(order.DeckId);

    [Fights(BattleKind.CastleGarrison)]
    private static void FightGuard(BattleOrder order) =>
        CastleSiegeProxy.Instance?.castleGarrisonEncounter(order.Versus.rivalCastleGarrisons!.uid, order.DeckId);

    [RetreatsFrom(BattleKind.CastleMarch)]
    private static void LeaveTheRoad(VersusVO _)
    {
        MainContainer.instance?.MapFocusIn();
        VersusAnimMediator.CloseSoon();
        CastleSiegeProxy.Instance?.encounterRetreat();
    }

    [RetreatsFrom(BattleKind.CastleNpc)]
    private static void LeaveDefence(VersusVO _) => CastleSiegeProxy.Instance?.getSelectDifficultyData();

    [RetreatsFrom(BattleKind.CastleGarrison)]
    private static void LeaveGuard(VersusVO _) => CastleSiegeProxy.Instance?.ReloadCastle();
}
