namespace Game.Guild.Members;

[Battles]
internal static class GuildBattles
{
    [Fights(BattleKind.GuildMember)]
    private static void Fight(BattleOrder order) =>
        GuildProxy.Instance?.memberPK(FormattableString.Invariant($"{order.Versus.rivalGuild!.uid}"), order.DeckId, order.Failed);
}
