namespace LocalServer.Inventory;

public static class SpecialGiftActions
{
    [Action("MailService.claimSpecialGifts")]
    public static void Claim(Request request, JsonObject reply)
    {
        var gifts = request.Player.Section<SpecialGifts>();
        var rewards = gifts.Take(request.Player);
        reply["giftList"] = new JsonArray(new JsonObject
        {
            ["body"] = "gift.special.text",
            ["reward"] = RewardRecord.Set(request.World, rewards),
        });
        reply["specialGift"] = gifts.Next(request.Player);
    }
}
