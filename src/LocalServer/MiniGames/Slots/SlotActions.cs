using LocalServer.Inventory;
using LocalServer.Shop.Counters;

namespace LocalServer.MiniGames.Slots;

/// <summary>The slot machine: chips are bet while it is open. Chips and what they buy in the shop can be had at any time.</summary>
public static class SlotActions
{
    public const int Chip = 10129;

    /// <summary>The item that stands for realm gems in lists.</summary>
    public const int Gem = 10158;

    private const string Key = "slotMachine";
    public const int LeastBet = 100;
    public const int MostBet = 1_000_000;
    private const int ChipsADay = 2_000;
    private const int GemsADay = 30;
    private const int ResultsKept = 10;

    /// <summary>Gems are among the prizes once the machine has paid out enough for one.</summary>
    public static bool SellsGemsTo(Player player) => GemAllowance(player) > 0;

    [Action("SlotMachineService.getArticle")]
    public static void Open(Request request, JsonObject reply)
    {
        request.Player.Require(Feature.SlotMachine);
        Describe(request.Player, reply);
    }

    [Action("SlotMachineService.getLottery")]
    public static void Spin(Request request, JsonObject reply)
    {
        var player = request.Player;
        RequireOpen(player);
        int bet = request.Int("cost", least: LeastBet, most: MostBet);
        var day = player.Section<SlotDay>();
        int free = Math.Min(bet, day.FreeChips);
        day.FreeChips -= free;
        if (bet > free)
            PayChips(player, Goods.Item(Chip, bet - free));

        var (line, rate) = Reels.Draw(player.Random);
        if (rate > 0)
            player.Give(Goods.Item(Chip, rate * bet));
        var play = player.Section<SlotPlay>();
        play.ChipsWon = Purse.Sum(play.ChipsWon, rate * bet);
        play.Wins = [rate > 0, .. play.Wins.Take(ResultsKept - 1)];
        player.Did(Deed.SlotMachineSpun);
        player.Did(Deed.GamePlayed);

        Describe(player, reply);
        reply["SlotMachineRewards"] = new JsonObject { ["rate"] = rate, ["rewardJeton"] = rate * bet, ["reward"] = Entities(line) };
    }

    [Action("SlotMachineService.buyitem")]
    public static void Buy(Request request, JsonObject reply)
    {
        var player = request.Player;
        int count = request.Int("cost", least: 1, most: MostBet);
        switch (request.Text("type"), request.Int("itemId"))
        {
            case ("chips", Chip):
                player.Require(Feature.SlotMachine);
                ItemShop.Buy(player, Chip, count);
                break;
            case ("gems", Gem):
                BuyGems(player, count);
                break;
            default:
                throw new Refusal(ErrorCode.Malformed);
        }

        Describe(player, reply);
    }

    /// <summary>The allowance holds at whichever counter chips are bought.</summary>
    [Hears(Deed.ItemBought)]
    public static void CountChips(Player player, Done done)
    {
        if (done.Subject != Chip)
            return;
        var day = player.Section<SlotDay>();
        day.ChipsBought += done.Count;
        Refusal.Unless(day.ChipsBought <= ChipsADay, MiniGameError.AllowanceUsed);
    }

    [AddsTo(SharedRecord.Home)]
    public static void AddToHome(Player player, JsonObject home)
    {
        if (!player.HasUnlocked(Feature.SlotMachine))
            return;
        var period = Calendar.At(Key, player.Now);
        home["slotMachineCountDown"] = period.Left(player.Now);
        home["slotMachineStartTime"] = period.IsRunning ? 0 : Calendar.Next(Key, player.Now).Until(player.Now);
    }

    private static void RequireOpen(Player player)
    {
        player.Require(Feature.SlotMachine);
        Calendar.Running(Key, player.Now);
    }

    /// <summary>Only for chips that the machine has paid out, or gold would buy gems without a spin.</summary>
    private static void BuyGems(Player player, int count)
    {
        var play = player.Section<SlotPlay>();
        var day = player.Section<SlotDay>();
        day.GemsBought += count;
        Refusal.Unless(day.GemsBought <= GemsADay, MiniGameError.AllowanceUsed);
        var price = PriceOfGems(player, count);
        PayChips(player, price);
        Refusal.Unless(play.ChipsWon >= price.Count, MiniGameError.NotEnoughWon);
        play.ChipsWon -= price.Count;
        player.Give(Goods.Of(PlayerValue.RealmGems, count));
    }

    /// <summary>How many gems the player may have bought by the day's end, for the chips that the machine has paid out so far.</summary>
    private static int GemAllowance(Player player) =>
        Math.Min(GemsADay, player.Section<SlotDay>().GemsBought + player.Section<SlotPlay>().ChipsWon / PriceOfGems(player, 1).Count);

    private static Goods PriceOfGems(Player player, int count) => Exchanges.PriceOf(player, Exchanges.SlotMachine, Goods.Item(Gem), count);

    private static void PayChips(Player player, Goods chips)
    {
        Refusal.Unless(player.Has(chips), MiniGameError.NotEnoughChips);
        player.Pay(chips);
    }

    private static void Describe(Player player, JsonObject reply)
    {
        var day = player.Section<SlotDay>();
        reply["bindJeton"] = day.FreeChips;
        reply["normalJeton"] = player.Section<Backpack>()[Chip];
        reply["minCost"] = LeastBet;
        reply["exchangeToJeton"] = day.ChipsBought;
        reply["maxExchangeToJetonCount"] = ChipsADay;
        reply["exchangeToGem"] = day.GemsBought;
        // 0 would mean no limit.
        reply["maxExchangeToGemCount"] = SellsGemsTo(player) ? GemAllowance(player) : GemsADay;
        reply["history"] = Wire.List(player.Section<SlotPlay>().Wins.Select(isWin => isWin ? 1 : 0));

        var orders = new JsonObject();
        for (int reel = 1; reel <= Reels.Count; reel++)
            orders[$"order{reel}"] = Entities(Reels.OrderOf(reel));
        reply["SlotMachineConfig"] = orders;
    }

    private static JsonArray Entities(IEnumerable<string> symbols) => Wire.List(symbols.Select(symbol => new JsonObject { ["type"] = symbol }));
}
