using LocalServer.Decks;

namespace LocalServer.Upgrades;

public static class EnhanceActions
{
    /// <summary>Gold that a hundred points of experience cost when cards are enhanced all at once.</summary>
    private const int AutoEnhanceRate = 20;

    [Action("CardService.getCardsEnhance")]
    public static void GetCards(Request request, JsonObject reply)
    {
        reply["cards"] = request.Player.Section<CardCollection>().Describe(request.Player);
        reply["deck"] = Wire.List(Parties.Current(request.Player).Gids);
        reply["autoEnhanceRate"] = AutoEnhanceRate;
        reply["disableAutoEnhace"] = 0;
    }
}
