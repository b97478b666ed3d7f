using LocalServer.Battle;
using LocalServer.Cards;
using LocalServer.Decks;

namespace LocalServer.Events.Zodiacs;

/// <summary>The stars that the player has opened. A star waits for its cards first, then for a fight.</summary>
public sealed class Zodiac
{
    private const string Mode = "zodiac";

    private enum Status
    {
        Sealed = 0,
        Ready = 1,
        Done = 2,
    }

    /// <summary>The keys of the stars.</summary>
    public SortedSet<string> Opened { get; set; } = new(StringComparer.Ordinal);

    /// <summary>The bosses that have woken, by their star's key. They keep their wounds.</summary>
    public Dictionary<string, int> Guardians { get; set; } = [];

    [Action("CardService.getZodiac")]
    public static void GetSigns(Request request, JsonObject reply) =>
        reply["zod"] = Wire.List(ZodiacStar.All.GroupBy(star => star.Sign).Select(sign => new JsonObject
        {
            ["id"] = sign.Key,
            ["star"] = Wire.List(sign.Select(star => new JsonObject { ["id"] = star.Number, ["status"] = (int)StatusOf(request.Player, star) })),
        }));

    [Action("CardService.getZodiacStar")]
    public static void GetStar(Request request, JsonObject reply)
    {
        var (player, sign, number) = (request.Player, request.Int("zod"), request.Int("star"));
        var star = ZodiacStar.All.FirstOrDefault(star => (star.Sign, star.Number) == (sign, number)) ?? throw new Refusal(ErrorCode.NotThere);
        var status = StatusOf(player, star);
        var met = player.Section<Handbook>().Cards;

        reply["id"] = star.Sign;
        reply["star"] = star.Number;
        reply["seal"] = star.Seal;
        reply["status"] = (int)status;
        reply["boss"] = status == Status.Ready ? Wake(player, star) : 0;
        reply["desealer"] = Wire.List(star.Cards.Select(card => new JsonObject { ["id"] = card, ["got"] = met.Contains(card) ? 1 : 0 }));
    }

    /// <summary>The boss says which star is at stake, whatever the request names.</summary>
    [BossBattle(Mode)]
    public static void Fight(Request request, Boss boss, JsonObject reply)
    {
        var player = request.Player;
        var party = Parties.Chosen(request);
        var outcome = boss.Fight(player, Side.Of(player, party));
        reply["battle"] = LastBattle.Keep(player, outcome);
        if (!outcome.Won)
            return;

        var zodiac = player.Section<Zodiac>();
        var star = ZodiacStar.All.First(star => zodiac.Guardians.GetValueOrDefault(star.Key) == boss.Id);
        zodiac.Opened.Add(star.Key);
        zodiac.Guardians.Remove(star.Key);
        request.Delete<Boss>(boss.Id);
        player.Did(Deed.ZodiacSealBroken);
        reply["rewards"] = Spoils.Give(player, [Goods.Card(star.Seal), Goods.Gold(star.Gold)]);
    }

    [OnLeaving]
    public static void Forget(Player player)
    {
        var guardians = player.Section<Zodiac>().Guardians;
        foreach (int boss in guardians.Values)
            player.Turn.Delete<Boss>(boss);
        guardians.Clear();
    }

    private static Status StatusOf(Player player, ZodiacStar star)
    {
        if (player.Section<Zodiac>().Opened.Contains(star.Key))
            return Status.Done;
        return star.Cards.All(player.Section<Handbook>().Cards.Contains) ? Status.Ready : Status.Sealed;
    }

    private static int Wake(Player player, ZodiacStar star)
    {
        var guardians = player.Section<Zodiac>().Guardians;
        if (!guardians.TryGetValue(star.Key, out int id))
            guardians[star.Key] = id = Boss.Of(star.Seal, star.Level, star.Strength).Release(player.Turn, Mode, player.Uid, seconds: 0).Id;
        return id;
    }
}
