namespace LocalServer.Cards;

public static class CardActions
{
    /// <summary>A card of the world as it is when new, whoever owns one.</summary>
    [Action("CardService.getCardDetail")]
    public static void GetDetail(Request request, JsonObject reply)
    {
        var card = request.World.FindCard(request.Int("id")) ?? throw new Refusal(ErrorCode.NotThere);
        reply["detail"] = new OwnedCard { Id = card.Id }.ToJson(request.World);
    }

    [Action("CardService.toogleCardLockState")]
    public static void ToggleLock(Request request, JsonObject reply)
    {
        var player = request.Player;
        var card = player.Section<CardCollection>()[request.Int("gid")];
        card.ToggleLock(player.Now, request.World.Card(card.Id).Worth.LockSeconds);
        reply["lockcard"] = card.ToJson(request.World, player.Now);
    }

    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home) => home["isCardDelayUnlock"] = 1;
}
