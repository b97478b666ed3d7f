namespace LocalServer.Vip.Summons;

public static class BoxActions
{
    [Action("GachaService.getBoxGachaReward")]
    public static void Look(Request request, JsonObject reply)
    {
        var (offer, box) = Open(request, "boxgachaId");
        reply["box"] = Wire.List(box.Content(offer.Table).SelectMany(lot => Enumerable.Range(0, lot.Total).Select(copy => new JsonObject
        {
            ["id"] = lot.Goods[0].Id,
            ["level"] = 1,
            ["collected"] = copy < lot.Left ? 0 : 1,
        })));
    }

    [Action("GachaService.doBoxGacha")]
    public static void Draw(Request request, JsonObject reply)
    {
        var player = request.Player;
        var (offer, box) = Open(request, "gachaId");
        Refusal.Unless(box.Left(offer.Table) > 0, SummonError.BoxEmpty);
        offer.Charge(player);
        player.Section<Summoner>().Deliver(request, offer, target: 0, [box.Draw(offer.Table, request.Random)[0].Id], reply);
        if (box.Left(offer.Table) == 0)
            reply["comprewardItems"] = RewardRecord.Entries(request.World, player.GiveLoot(OfferRecord.BoxReward));
    }

    [Action("GachaService.resetBoxGacha")]
    public static void Refill(Request request, JsonObject reply) => Open(request, "gachaId").Box.Refill();

    private static (SummonOffer Offer, LootBox Box) Open(Request request, string parameter)
    {
        var offer = SummonOffer.Require(request.Player, request.Int(parameter), OfferKind.Box);
        return (offer, request.Player.Section<Summoner>().ProgressIn(offer, request.Now).Box);
    }
}
