using LocalServer.Vip.Gifts;
using LocalServer.Vip.Summons;

namespace LocalServer.Vip.Wheel;

/// <summary>Each turn of the wheel brings a card and an item, and a set of those items buys the card of the week.</summary>
public static class VipWheelActions
{
    private const string Slots = "vip.wheel";

    private static Goods[] ExchangePrice => [.. Loot.Preview("vip.exchange.price").Select(part => part.Goods)];

    [Action("GachaService.enterVipSummon")]
    public static void Enter(Request request, JsonObject reply)
    {
        var week = Calendar.At(VipGifts.Weeks, request.Now);
        reply["VipGacha"] = OfferRecord.Describe(request, SummonOffer.All.First(offer => offer.Kind == OfferKind.Wheel));
        reply["SummonPack"] = new JsonObject { ["items"] = RewardRecord.Entries(request.World, Loot.Preview(Slots).Select(slot => slot.Goods)) };
        reply["ExchangePack"] = new JsonObject
        {
            ["exchangeId"] = week.Edition,
            ["timeLeft"] = week.Left(request.Now),
            ["reward"] = RewardRecord.Entries(request.World, CardOf(request, week.Edition)),
            ["items"] = RewardRecord.Entries(request.World, ExchangePrice),
        };
        // Whoever comes anew to the wheel has no card before them that could be exchanged.
        reply["RetryInfo"] = new Summoner.Press().Describe([]);
        request.SendPlayerInfo();
    }

    [Action("GachaService.doVipSummon")]
    public static void Turn(Request request, JsonObject reply)
    {
        var player = request.Player;
        VipLevel.Require(player);
        int card = SummonActions.Press(request, SummonOffer.Require(player, request.Int("gachaId"), OfferKind.Wheel), reply)[0];
        var prize = player.GiveLoot(Slots);
        Summoner.Remember(player.Section<Summoner>().Turns, new Summoner.Entry(card, request.Now, prize[0]));
        reply["item"] = RewardRecord.Entries(request.World, prize);
    }

    [Action("GachaService.vipSummonHistory")]
    public static void ListTurns(Request request, JsonObject reply) =>
        reply["history"] = Wire.List(request.Player.Section<Summoner>().Turns.Select(turn => turn.ToJson(request.Player.Uid)));

    /// <summary>The id is that of the week, so nobody pays for another card than the one they saw.</summary>
    [Action("GachaService.vipExchange")]
    public static void Exchange(Request request, JsonObject reply)
    {
        long week = Calendar.At(VipGifts.Weeks, request.Now).Edition;
        Refusal.Unless(request.Int("exchangeId") == week, ErrorCode.NotRunning);
        request.Player.Pay(ExchangePrice);
        request.Player.Give(CardOf(request, week));
    }

    private static Goods[] CardOf(Request request, long week) => Loot.Roll("cards.8", request.Server.Luck("vip.exchange", week));
}
