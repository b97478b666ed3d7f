using LocalServer.Cards;
using LocalServer.World;

namespace LocalServer.Social;

/// <summary>The picture that stands for a player: any card that they have discovered, or an evolved one that their level has earned.</summary>
public static class AvatarActions
{
    private const int ByLevel = 1, ByCard = 4;

    private static readonly (int Card, int Level)[] Earned =
        [.. DataRow.Read(DataFiles.PathOf("Social", "avatars.table")).Select(row => (row.Number("card"), row.Number("level")))];

    [Action("AvatarService.getAvatarInfo")]
    public static void List(Request request, JsonObject reply) =>
        reply["avatar"] = Wire.List(AllFor(request.Player).Select(avatar =>
            new JsonObject { ["cardId"] = avatar.Card, ["unlock"] = $"{avatar.Kind}_{avatar.Value}", ["status"] = avatar.IsUnlocked }));

    [Action("AvatarService.setAvatarCard")]
    public static void Choose(Request request, JsonObject reply)
    {
        int id = request.Int("id");
        Refusal.Unless(AllFor(request.Player).Any(avatar => avatar.Card == id && avatar.IsUnlocked), SocialError.AvatarLocked);
        request.Player.Section<CardCollection>().AvatarId = id;
    }

    private static IEnumerable<Avatar> AllFor(Player player)
    {
        var cards = player.Section<CardCollection>();
        var discovered = player.Section<Handbook>().Cards;
        int level = player.Section<Progress>().Level;

        // The present picture and the party's leader come first, and in whatever form they have.
        var own = new[] { cards.Avatar, cards.Leader }.OfType<OwnedCard>().Select(card => new Avatar(card.Id, ByCard, card.Data.BaseId, true));
        var earned = Earned.Select(entry => new Avatar(HighestForm(entry.Card), ByLevel, entry.Level, level >= entry.Level)).ToList();
        var found = player.World.Cards.Where(card => card.EvolveLevel == 1).OrderByDescending(card => card.Star)
            .Select(card => new Avatar(card.Id, ByCard, card.BaseId, discovered.Contains(card.BaseId)));
        return own.Select(avatar => earned.Find(other => other.Card == avatar.Card && other.IsUnlocked) ?? avatar)
            .Concat(earned).Concat(found).DistinctBy(avatar => avatar.Card);

        int HighestForm(int baseId) => player.World.Cards.Where(card => card.BaseId == baseId).MaxBy(card => card.EvolveLevel)!.Id;
    }

    private sealed record Avatar(int Card, int Kind, int Value, bool IsUnlocked);
}
