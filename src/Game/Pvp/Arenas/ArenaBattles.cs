namespace Game.Pvp.Arenas;

[Battles]
internal static class ArenaBattles
{
    [Fights(BattleKind.Arena)]
    private static void Fight(BattleOrder order)
    {
        var versus = order.Versus;
        var rival = versus.rival!;
        ProxyManager.GetProxy<PVPProxy>()?.battleWithUser(
            rival.uid, rival.rivalServerId, order.DeckId, versus.arenaId, versus.isTournament, order.Failed);
    }
}
