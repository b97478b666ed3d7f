namespace LocalServer.Events.Festivals;

/// <summary>The two flip boards. A card is given with the flip that wins it, so a festival's end leaves nothing to claim.</summary>
public static class FestivalActions
{
    private const int ItemsPerTurn = 1;

    [Action("FestivalGameService.getGameInfo")]
    public static void Enter(Request request, JsonObject reply)
    {
        var (festival, board) = Open(request);
        if (festival.FreeItems > 0 && request.Player.IsFirstToday(festival.Key))
            request.HandOut(Goods.Item(festival.Item, festival.FreeItems), "festival.hint.daily");
        Describe(request, festival, board, reply);
    }

    [Action("FestivalGameService.refreshGame")]
    public static void Refresh(Request request, JsonObject reply)
    {
        var (festival, board) = Open(request);
        Pay(request.Player, festival, festival.RefreshGems);
        board.Deal(festival, request.Random);
        Describe(request, festival, board, reply);
    }

    [Action("FestivalGameService.playGame")]
    public static void Flip(Request request, JsonObject reply)
    {
        var player = request.Player;
        var (festival, board) = Open(request);
        int chosen = request.Int("select", least: 1, most: FestivalBoard.Tiles);
        Pay(player, festival, festival.FlipGems);
        player.Did(Deed.GamePlayed);

        board.HideEgg(chosen, player);
        bool hasWon = board.Egg == chosen;
        if (festival.IsWinter && board.Stoke(hasWon, request.Now))
            reply["cardsInfo"] = board.DescribeTrack(player);
        reply["select"] = chosen;
        reply["step"] = board.Step;
        reply["eggPos"] = board.Egg;
        DescribeMeans(player, festival, board, reply);
        if (hasWon)
            reply["card"] = Advance(player, festival, board);
    }

    [Hears(Deed.DailyQuestDone)]
    public static void RewardQuest(Player player, Done done)
    {
        if (Festival.Running(player) is { } festival)
            player.Give(Goods.Item(festival.Item, done.Count));
    }

    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home)
    {
        if (Festival.Running(player) is not { } festival)
            return;
        int left = Calendar.At(festival.Key, player.Now).Left(player.Now);
        home["festival_info"] = new JsonObject { ["id"] = festival.Id, ["type"] = festival.Type, ["left_sec"] = left };
    }

    [Moment("festival.autumn")]
    public static void ReachAutumn(Journey journey) => journey.Attend("halloween");

    [Moment("festival.winter")]
    public static void ReachWinter(Journey journey) => journey.Attend("christmas");

    private static (Festival Festival, FestivalBoard Board) Open(Request request)
    {
        request.Player.Require(Feature.Festivals);
        var festival = Festival.Running(request.Player);
        Refusal.Unless(festival != null && festival.Id == request.Int("gameId"), EventError.FestivalOver);
        return (festival, FestivalBoard.Of(request.Player, festival));
    }

    private static void Pay(Player player, Festival festival, int gems)
    {
        var items = Goods.Item(festival.Item, ItemsPerTurn);
        player.Pay(festival.IsWinter && player.Has(items) ? items : Goods.Gems(gems));
    }

    /// <summary>Gives the card of the present step and returns its record. After the grand prize a new track is laid.</summary>
    private static JsonObject Advance(Player player, Festival festival, FestivalBoard board)
    {
        int id = board.Track[board.Step];
        player.Give(Goods.Card(id));
        board.Step = (board.Step + 1) % board.Track.Count;
        if (board.Step == 0)
            board.Deal(festival, player.Random);

        // A card that went to the vault has no gid.
        return (player.Section<CardCollection>().Gained.LastOrDefault() ?? new OwnedCard { Id = id }).ToJson(player.World);
    }

    private static void Describe(Request request, Festival festival, FestivalBoard board, JsonObject reply)
    {
        reply["title"] = request.World.TextOf($"festival.title.{festival.Key}", request.Language);
        reply["gemCost"] = festival.FlipGems;
        reply["refreshCostGems"] = festival.RefreshGems;
        reply["egg"] = board.Egg;
        reply["step"] = board.Step;
        reply["star7Pos"] = board.Track.Count;
        reply["cardsInfo"] = board.DescribeTrack(request.Player);
        if (!festival.IsWinter)
            return;

        reply["costScorePerSec"] = FestivalBoard.DrainPerSecond;
        reply["score2Burn"] = FestivalBoard.FullGauge;
        reply["costItemId"] = festival.Item;
        reply["itemCost"] = ItemsPerTurn;
        reply["refreshItemCost"] = ItemsPerTurn;
        DescribeMeans(request.Player, festival, board, reply);
    }

    private static void DescribeMeans(Player player, Festival festival, FestivalBoard board, JsonObject reply)
    {
        reply["burnState"] = board.BurnsAt(player.Now);
        reply["burnScore"] = board.ScoreAt(player.Now);
        reply["itemLeft"] = player.Section<Backpack>().Count(player, festival.Item);
    }
}
