namespace Game.GuildWar.Buildings;

[Battles]
internal static class BuildingBattles
{
    [Fights(BattleKind.GuildWarBuilding)]
    private static void Fight(BattleOrder order) => NewGvGProxy.Instance?.BattleGvG(order.Versus.buildingId, order.DeckId, order.Failed);
}
