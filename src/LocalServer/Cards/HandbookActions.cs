using System.Globalization;

namespace LocalServer.Cards;

public static class HandbookActions
{
    [Action("CardService.getCardHandbook")]
    public static void GetHandbook(Request request, JsonObject reply)
    {
        var world = request.World;
        var handbook = request.Player.Section<Handbook>();
        var cards = Handbook.CardsIn(world).ToList();

        reply["cardGem"] = Handbook.GemsPerCard;
        reply["groupGem"] = Handbook.GemsPerGroup;
        reply["allCardsConfig"] = Wire.Map(cards, card => card.BaseId, card => new OwnedCard { Id = card.Id }.ToJson(world));
        reply["cards"] = Wire.List(cards.Select(card => new JsonObject
        {
            ["baseId"] = card.BaseId,
            ["collect"] = handbook.Cards.Contains(card.BaseId) ? 1 : 0,
            ["reward"] = handbook.PaidCards.Contains(card.BaseId) ? 1 : 0,
        }));
        reply["groups"] = Wire.List(Handbook.GroupsIn(world).Select(skill => new JsonObject
        {
            ["groupId"] = skill.Id,
            ["groups"] = Wire.List(skill.Cards.Select(card => card.ToString(CultureInfo.InvariantCulture))),
            ["collect"] = handbook.HasGroup(world, skill.Id) ? 1 : 0,
            ["reward"] = handbook.PaidGroups.Contains(skill.Id) ? 1 : 0,
            ["groupName"] = world.TextOf($"skill.name.{skill.Id}", request.Language),
        }));
    }

    [Action("CardService.getCardHandbookReward")]
    public static void ClaimReward(Request request, JsonObject reply)
    {
        var handbook = request.Player.Section<Handbook>();
        int[] ids = request.Ints("rewardIds");
        reply["gems"] = request.Text("rewardType") switch
        {
            "cards" => handbook.ClaimCards(request.Player, ids),
            "groups" => handbook.ClaimGroups(request.Player, ids),
            _ => throw new Refusal(ErrorCode.Malformed),
        };
    }
}
