namespace LocalServer.Deeds;

/// <summary>How modes tell what a player did, and how others learn of it.</summary>
public static class PlayerDeeds
{
    private static readonly ILookup<Deed, Action<Player, Done>> Listeners = Marked.Methods<HearsAttribute, Action<Player, Done>>()
        .SelectMany(listener => listener.Mark.Deeds, (listener, deed) => (Deed: deed, listener.Run))
        .ToLookup(pair => pair.Deed, pair => pair.Run);

    /// <summary>Counts the deed and tells everybody who hears it.</summary>
    public static void Did(this Player player, Deed deed, int count = 1, int subject = 0)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(count);
        if (count == 0)
            return;

        var done = new Done(deed, count, subject);
        player.Section<Tallies>().Add(player, done);
        foreach (var line in PointLine.For(done))
            player.Section<Tallies>().Add(player, line, done);
        foreach (var listener in Listeners[deed])
            listener(player, done);
    }

    /// <summary>How often the player has done this: to one subject, or with 0 to any.</summary>
    public static int Tally(this Player player, Deed deed, DeedSpan span = DeedSpan.Ever, int subject = 0) =>
        player.Section<Tallies>().Of(player, deed, span, subject);

    /// <summary>What the player's deeds are worth by the lines of this key in a "points.table", in the present edition.</summary>
    public static int Points(this Player player, string key) => player.Section<Tallies>().PointsOf(player, key);

    internal static void TellSpent(this Player player, Goods goods)
    {
        var (deed, subject) = (goods.Type, (PlayerValue)goods.Id) switch
        {
            (GoodsType.Value, PlayerValue.Gems or PlayerValue.RealmGems) => (Deed.GemsSpent, 0),
            (GoodsType.Value, PlayerValue.Gold) => (Deed.GoldSpent, 0),
            (GoodsType.Value, PlayerValue.Stamina) => (Deed.StaminaSpent, 0),
            (GoodsType.Value, PlayerValue.Mana) => (Deed.ManaSpent, 0),
            (GoodsType.Value, _) => (Deed.PointsSpent, goods.Id),
            _ => (Deed.ItemSpent, goods.Id),
        };
        player.Did(deed, goods.Count, subject);
    }

    /// <summary>Cards and equipment are told of by their keepers, who know their stars.</summary>
    internal static void TellGained(this Player player, Goods goods)
    {
        switch (goods.Type, (PlayerValue)goods.Id)
        {
            case (GoodsType.Value, PlayerValue.Gems or PlayerValue.RealmGems):
                player.Did(Deed.GemsGained, goods.Count);
                break;
            case (GoodsType.Value, PlayerValue.Gold):
                player.Did(Deed.GoldGained, goods.Count);
                break;
            case (GoodsType.Item, _):
                player.Did(Deed.ItemGained, goods.Count, goods.Id);
                break;
        }
    }
}
