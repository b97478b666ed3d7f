namespace Game.Asleep.Developer;

/// <summary>Writes the combos of a reply's party into the log, as the client finds them and as the server does.</summary>
public sealed class TestDeckProxyCommand : SimpleCommand
{
    public override void Execute(INotification notification)
    {
        if (notification.Body is not GetCardsVO reply)
            return;
        List<DeckItemVO?> deck = [.. (reply.deck ?? []).Select(gid => reply.cards?.LastOrDefault(card => card.gid == gid))];
        Compare("party", deck, reply.globalCombo);
        for (int squad = 0; squad < DeckProxy.nSquad; squad++)
            Compare($"squad {Utils.IntToString(squad + 1)}", DeckProxy.SquadOf(deck, squad), reply.teamCombo?.ElementAtOrDefault(squad));
    }

    private static void Compare(string what, List<DeckItemVO?> cards, DebugComboItemVO[]? ofServer)
    {
        var ofClient = CommonProxyProvider.DeckProxy!.CalculateCombos(cards, DeckProxy.SmallestSquadCombo);
        string client = string.Concat(ofClient.Select(combo => TextOf(combo.cards)));
        string server = string.Concat((ofServer ?? []).Select(combo => TextOf(combo.cards ?? [])));
        Log.Info($"Combos of the {what}: client {client}, server {server}");
    }

    private static string TextOf(IEnumerable<int> cards) => $"[{string.Concat(cards.Select(card => Utils.IntToString(card) + ","))}]";
}
