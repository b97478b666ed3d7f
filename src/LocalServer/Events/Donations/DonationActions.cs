using LocalServer.Home;

namespace LocalServer.Events.Donations;

/// <summary>A day of donating to cards, then a day on which an unfinished card can be completed or refunded.</summary>
public static class DonationActions
{
    internal const string Line = "donation";
    internal const int IconType = 1;

    private const string Giving = "open";
    private const string Repairing = "repair";

    [Action("DonateCardsService.getCards")]
    public static void GetCards(Request request, JsonObject reply)
    {
        var (stand, period) = Open(request);
        reply["donateCards"] =
            new JsonArray([.. Enumerable.Range(0, DonationStand.Slots).Select(slot => stand.Cards.GetValueOrDefault(slot)?.ToJson(request.Now))]);
        reply["finishTimes"] = DonatedCard.FinishTimes;
        reply["endCountDown"] = period.Phase == Giving ? period.Left(request.Now) : 0;
        reply["hideCountDown"] = stand.Left(request.Now);
    }

    [Action("DonateCardsService.getCardInfo")]
    public static void GetOffers(Request request, JsonObject reply) => reply["donateCards"] = Wire.List(
        DonationStand.Offers(request.Server, Open(request).Period.Edition)
            .Select(offer => new JsonObject { ["cardId"] = offer.CardId, ["gems"] = offer.Gems }));

    [Action("DonateCardsService.start")]
    public static void Start(Request request, JsonObject reply)
    {
        var (stand, period) = Open(request);
        Refusal.Unless(period.Phase == Giving, EventError.DonationsClosed);
        int cardId = request.Int("cardId");
        var offer = DonationStand.Offers(request.Server, period.Edition).Find(offer => offer.CardId == cardId);
        Refusal.Unless(offer != default, ErrorCode.NotThere);
        Refusal.Unless(stand.Cards.Values.All(card => card.CardId != cardId), EventError.CardPlacedAlready);

        var card = new DonatedCard { CardId = cardId, Gems = offer.Gems, Placed = request.Now, DonationsEnd = period.End };
        Refusal.Unless(stand.Cards.TryAdd(request.Int("pos", most: DonationStand.Slots - 1), card), EventError.SlotTaken);
        reply["donateCard"] = card.ToJson(request.Now);
    }

    [Action("DonateCardsService.donate")]
    public static void Donate(Request request, JsonObject reply)
    {
        var (stand, period) = Open(request);
        Refusal.Unless(period.Phase == Giving, EventError.DonationsClosed);
        var card = stand.OpenCard(request.Int("cardId"));

        // A neighbour may have finished it since the player last looked; that costs nothing.
        if (!card.IsFinishedAt(request.Now))
        {
            card.Add(request.Player.PutIn(Goods.Gems(card.Gems)));
            request.Player.Did(Deed.CardDonated);
            card.Donated++;
        }

        reply["donateCard"] = card.ToJson(request.Now);
    }

    [Action("DonateCardsService.claim")]
    public static void Claim(Request request, JsonObject reply)
    {
        var card = Open(request).Stand.OpenCard(request.Int("cardId"));
        Refusal.Unless(card.IsFinishedAt(request.Now), ErrorCode.NothingToClaim);
        card.State = DonatedCard.Outcome.Claimed;
        request.Player.CountSpent(card.Paid);
        request.Player.Give(Goods.Card(card.CardId));
        reply["donateCard"] = card.ToJson(request.Now);
    }

    [Action("DonateCardsService.getRepairInfo")]
    public static void GetRepairs(Request request, JsonObject reply) => reply["donateCards"] = Wire.List(
        Open(request, Repairing).Stand.Cards.OrderBy(slot => slot.Key).Select(slot => slot.Value.ToRepairJson(request.Now)));

    [Action("DonateCardsService.repair")]
    public static void Repair(Request request, JsonObject reply)
    {
        var card = Open(request, Repairing).Stand.OpenCard(request.Int("cardId"));
        if (!card.IsFinishedAt(request.Now))
            card.Add(request.Player.PutIn(Goods.Gems(card.RepairGemsAt(request.Now))));
        card.Donated += DonatedCard.FinishTimes - card.CountAt(request.Now);
        reply["donateCard"] = card.ToJson(request.Now);
        reply["repairCard"] = card.ToRepairJson(request.Now);
    }

    [Action("DonateCardsService.refund")]
    public static void Refund(Request request, JsonObject reply)
    {
        var card = Open(request, Repairing).Stand.OpenCard(request.Int("cardId"));
        var refund = card.Refund(request.Now);
        Refusal.Unless(refund.Length > 0, ErrorCode.NothingToClaim);
        card.State = DonatedCard.Outcome.Refunded;
        request.Player.Give(refund);
    }

    /// <summary>The closed stand has nothing for those who have no open card there.</summary>
    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home)
    {
        if (!player.HasUnlocked(Feature.Events) || Calendar.At(Line, player.Now) is not { IsRunning: true } period)
            return;
        var stand = player.Section<DonationStand>();
        if (period.Phase == Giving || stand.Cards.Values.Any(card => card.State == DonatedCard.Outcome.Open))
            HomeIcons.Add(home, IconType, stand.Left(player.Now), subtype: 1);
    }

    [Moment("donation.open")]
    public static void ReachGiving(Journey journey) => journey.Attend(Line, Giving);

    /// <summary>The day after, with two cards unfinished.</summary>
    [Moment("donation.repair")]
    public static void ReachRepairing(Journey journey)
    {
        ReachGiving(journey);
        var offers = journey.Post("DonateCardsService.getCardInfo")["donateCards"]!.AsArray();
        for (int slot = 0; slot < 2; slot++)
        {
            int cardId = (int)offers[^(slot + 1)]!["cardId"]!;
            journey.Post("DonateCardsService.start", ("cardId", cardId), ("pos", slot));
            journey.Post("DonateCardsService.donate", ("cardId", cardId));
        }

        journey.WaitFor(Line, Repairing);
    }

    private static (DonationStand Stand, Period Period) Open(Request request, string? phase = null)
    {
        request.Player.Require(Feature.Events);
        return (request.Player.Section<DonationStand>(), Calendar.Running(Line, request.Now, phase));
    }
}
