namespace Game.GuildWar.Battlegrounds;

[Battles]
internal static class BattlegroundBattles
{
    [Fights(BattleKind.Battleground)]
    private static void Fight(BattleOrder order) => GvGProxy.Instance?.GvGBattle(GvGProxy.Instance.VersusRivalUID, order.DeckId);
}
