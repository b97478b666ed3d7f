using LocalServer.Guild.Feed;
using LocalServer.Inventory;
using LocalServer.Upgrades;

namespace LocalServer.Vip.Summons;

/// <summary>What a player has summoned: how far they are in tiers and boxes, and which cards they may still summon again.</summary>
public sealed class Summoner
{
    private const int MostRemembered = 30;

    /// <summary>By offer.</summary>
    public Dictionary<int, Run> Runs { get; set; } = [];

    /// <summary>The newest first.</summary>
    public List<Entry> Recent { get; set; } = [];

    /// <summary>Those of the wheel, with their prizes.</summary>
    public List<Entry> Turns { get; set; } = [];

    public Press? Last { get; set; }

    public static void Remember(List<Entry> history, Entry entry)
    {
        history.Insert(0, entry);
        if (history.Count > MostRemembered)
            history.RemoveAt(MostRemembered);
    }

    /// <summary>Begins anew with each edition of the offer. Only a box waits until it is empty, for its cards are paid for one by one.</summary>
    public Run ProgressIn(SummonOffer offer, long now)
    {
        if (KnewEarlier(offer, now) || !Runs.TryGetValue(offer.Id, out var run))
            Runs[offer.Id] = run = new Run();
        run.Edition = offer.PeriodAt(now).Edition;
        return run;
    }

    /// <summary>Whether what the player last saw of the offer is over.</summary>
    public bool KnewEarlier(SummonOffer offer, long now) =>
        Runs.GetValueOrDefault(offer.Id) is { } run
        && run.Edition != offer.PeriodAt(now).Edition
        && !(offer.Kind == OfferKind.Box && run.Box.Left(offer.Table) > 0);

    /// <summary>Gives the cards of a press and writes them into the reply.</summary>
    public void Deliver(Request request, SummonOffer offer, int target, IReadOnlyList<int> cards, JsonObject reply)
    {
        var player = request.Player;
        int retries = offer.AllowsRetry ? VipLevel.Of(player)?.Retries ?? 0 : 0;
        Last = new Press { Offer = offer.Id, Table = offer.Table, Target = target, Rate = offer.Rate, RetriesLeft = retries, Retries = retries };
        Give(request, Last, cards, reply);
        player.Did(Deed.Summoned, cards.Count, offer.Id);
    }

    /// <summary>Takes a card of the last press back and draws another one by the same odds.</summary>
    public void Retry(Request request, int cardId, JsonObject reply)
    {
        var player = request.Player;
        VipLevel.Require(player);
        Refusal.Unless(Last is { RetriesLeft: > 0 }, SummonError.NoRetryLeft);
        TakeBack(player, Last, cardId);
        Forget(player, cardId);
        Last.RetriesLeft--;
        int drawn = Odds.Draw(player.World, Last.Table, player.Random, Last.Target, Last.Rate);
        Give(request, Last, [drawn], reply);
        if (SummonOffer.All.Any(offer => offer.Id == Last.Offer && offer.Kind == OfferKind.Wheel))
            Turns[0] = Turns[0] with { Card = drawn };
    }

    private static void TakeBack(Player player, Press press, int cardId)
    {
        var card = player.Section<CardCollection>().Cards.Find(card => card.Id == cardId && press.Gids.Contains(card.Gid) && card.IsFresh);
        if (card != null)
        {
            player.Spend([card.Gid]);
            return;
        }

        var vault = player.Section<CardVault>();
        Refusal.Unless(press.InVault.Remove(cardId) && vault.CountOf(Goods.Card(cardId)) > 0, SummonError.CardNotFresh);
        vault.Take(Goods.Card(cardId));
    }

    /// <summary>Nobody is told any longer that the player got this card.</summary>
    private void Forget(Player player, int cardId)
    {
        if (Recent.Find(entry => entry.Card == cardId) is not { } given)
            return;
        Recent.Remove(given);
        GuildFeed.WithdrawCard(player, cardId, given.At);
    }

    private void Give(Request request, Press press, IReadOnlyList<int> cards, JsonObject reply)
    {
        var player = request.Player;
        var gained = player.Section<CardCollection>().Gained;
        var records = new JsonArray();
        foreach (int id in cards)
        {
            int before = gained.Count;
            player.Give(Goods.Card(id));

            // A card that went to the vault has no gid.
            var card = gained.Count > before ? gained[before] : new OwnedCard { Id = id };
            if (card.Gid != 0)
                press.Gids.Add(card.Gid);
            else
                press.InVault.Add(id);
            records.Add(card.ToJson(player.World));
            Remember(Recent, new Entry(id, player.Now));
        }

        reply["drop"] = new JsonObject { ["cardList"] = records };
        reply["curGachaId"] = press.Offer;
        reply["retryInfo"] = press.Describe([]);
        press.Describe(reply);
    }

    public sealed class Run
    {
        public long Edition { get; set; }
        public int Presses { get; set; }
        public LootBox Box { get; set; } = new();
    }

    /// <param name="Prize">What the wheel gave with the card.</param>
    public sealed record Entry(int Card, long At, Goods? Prize = null)
    {
        public JsonObject ToJson(int uid)
        {
            var record = new JsonObject { ["uid"] = uid, ["cardId"] = Card, ["time"] = At };
            if (Prize is { } prize)
                (record["itemId"], record["itemCount"]) = (prize.Id, prize.Count);
            return record;
        }
    }

    /// <summary>One press of a summon button, with the odds that it had.</summary>
    public sealed class Press
    {
        public int Offer { get; set; }
        public string Table { get; set; } = "";
        public int Target { get; set; }
        public int Rate { get; set; }
        public List<int> Gids { get; set; } = [];

        /// <summary>The ids of the cards for which the collection had no room.</summary>
        public List<int> InVault { get; set; } = [];

        public int Retries { get; set; }
        public int RetriesLeft { get; set; }

        public JsonObject Describe(JsonObject record)
        {
            record["gachaCanRetry"] = Retries > 0 && Gids.Count + InVault.Count > 0;
            record["gachaRetryCount"] = RetriesLeft;
            record["gachaRetryMaxCount"] = Retries;
            return record;
        }
    }
}
