namespace LocalServer.Inventory;

/// <summary>What lies in the gift box and the vault of the starting states.</summary>
public static class InventoryStart
{
    private const string WelcomeGifts = "3_4:3000,1_1001:1,3_5:100";

    [StartsWith(StartingState.New)]
    public static void Welcome(Player player)
    {
        foreach (var gift in Goods.List(WelcomeGifts))
            player.Section<GiftBox>().Park(player, gift, "giftbox.from.welcome");
    }

    [StartsWith(StartingState.Rich)]
    public static void FillVault(Player player) => player.Section<CardVault>().Store(Goods.List("2_90:1,2_102:1,1_1003:5,1_10211:200"));
}
