using System.Text.Json;
using System.Text.Json.Serialization;

namespace LocalServer.Decks;

public static class PartyActions
{
    /// <summary>The price of each profile slot that isn't free.</summary>
    private static readonly Goods[] SlotPrices =
        [Goods.Gold(5_000), Goods.Gold(20_000), Goods.Gems(100), Goods.Gems(150), Goods.Gems(200), Goods.Gems(300), Goods.Gems(400)];

    [Action("CardService.getCards")]
    public static void GetCards(Request request, JsonObject reply) => Describe(request.Player, Parties.Current(request.Player), reply);

    [Action("CardService.setDeck")]
    public static void SetDeck(Request request, JsonObject reply)
    {
        var player = request.Player;
        string deck = request.Text("deck");

        // A party that has become too costly since it was saved mustn't keep the saved ones from changing.
        if (!Parties.ParseGids(deck).SequenceEqual(Parties.Current(player).Gids))
            Parties.SetCurrent(player, Parties.Parse(player, deck));
        player.Did(Deed.PartySaved);

        // A client without a list sends none, or "null"; neither may wipe what is saved.
        if (request.Has("profile") && request.Text("profile", longest: 100_000) != "null")
            KeepProfiles(player.Section<PartyBook>(), request.Json<ProfileList>("profile").Options);
    }

    [Action("CardService.addNewDeckArchivesSlots")]
    public static void BuyProfileSlot(Request request, JsonObject reply)
    {
        var book = request.Player.Section<PartyBook>();
        Refusal.Unless(book.ProfileSlots < PartyBook.MostProfiles, PartyError.NoMoreProfiles);
        request.Player.Pay(PriceOf(book.ProfileSlots));
        book.ProfileSlots++;
    }

    /// <summary>Fills a reply as party editors read it: the player's cards and saved parties, with this party in the slots.</summary>
    public static void Describe(Player player, Party party, JsonObject reply)
    {
        var squads = Enumerable.Range(0, Party.Squads);
        reply["cards"] = player.Section<CardCollection>().Describe(player);
        reply["deck"] = Wire.List(party.Gids);
        reply["totalATK"] = party.Attack;
        reply["totalHP"] = party.Health;
        reply["totalCost"] = party.Cost;
        reply["unlocked"] = Wire.List(squads.Select(squad => squad < party.OpenSquads ? 1 : 0));
        reply["unlockLevel"] = Wire.List(squads.Select(LevelThatOpens));
        reply["profileObj"] = DescribeSaved(player, player.Section<PartyBook>());
    }

    private static JsonObject DescribeSaved(Player player, PartyBook book) => new()
    {
        ["profileStr"] = book.Profiles.Count == 0
            ? ""
            : JsonSerializer.Serialize(new ProfileList([.. book.Profiles.Select((profile, slot) => profile.With(Parties.Saved(player, slot)))])),
        ["nProfile"] = book.ProfileSlots,
        ["maxProfile"] = PartyBook.MostProfiles,
        ["slotCost"] = Wire.List(Enumerable.Range(0, PartyBook.MostProfiles).Select(PriceOf).Select(price => new JsonObject
        {
            ["costType"] = price.Id == (int)PlayerValue.Gold ? "gold" : "gems",
            ["costNum"] = price.Count,
        })),
    };

    private static void KeepProfiles(PartyBook book, List<PartyProfile?>? profiles)
    {
        Refusal.Unless(profiles != null && profiles.Count <= book.ProfileSlots, ErrorCode.Malformed);
        book.Profiles = [.. profiles.Select(profile => profile ?? new PartyProfile())];
        foreach (var profile in book.Profiles)
        {
            Refusal.Unless(profile.IsWellFormed, ErrorCode.Malformed);
            if (profile.Name?.Length > PartyProfile.LongestName)
                profile.Name = profile.Name[..PartyProfile.LongestName];
        }
    }

    private static Goods PriceOf(int slot) => slot < PartyBook.FreeProfiles ? Goods.Gold(0) : SlotPrices[slot - PartyBook.FreeProfiles];

    private static int LevelThatOpens(int squad) => Enumerable.Range(1, PlayerLevel.Highest).First(level => PlayerLevel.At(level).Squads > squad);

    private sealed record ProfileList([property: JsonPropertyName("options")] List<PartyProfile?>? Options);
}
