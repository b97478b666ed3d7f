using LocalServer.Shop.Payments;

namespace LocalServer.Home;

/// <summary>A chest that is bought once and opens once a day for a week.</summary>
public sealed class SubscriptionPack
{
    /// <summary>The chest's item id, by which the client draws it too.</summary>
    private const int Chest = 1004;

    private const int Claims = 7;

    /// <summary>With this many claims left it can be bought again.</summary>
    private const int BuyAgainAt = 1;

    private const int LevelOfOffer = 5;
    private const int Wait = 20 * Calendar.Hour;

    /// <summary>A gift waits for as long as the player likes, but the client wants a time after which it closes the chest.</summary>
    private const int StaysOpen = 30 * Calendar.Day;

    /// <summary>For each day of the week; the last is worth the wait.</summary>
    private static readonly string[] Contents = ["3_6:20", "1_2:2", "3_4:50000", "1_1:2", "1_4:1", "3_4:80000", "1_1004:1"];

    public int ClaimsLeft { get; set; }

    public long NextClaim { get; set; }

    /// <summary>The claims left of a week that began when the gifts came in another order: from the last to the second.</summary>
    public int Backwards { get; set; }

    private bool IsActive => ClaimsLeft > 0;

    public void Buy(Player player)
    {
        ClaimsLeft += Claims;
        NextClaim = player.Now;
    }

    /// <summary>0 without a pack to see, 1 with one, 2 when a claim waits.</summary>
    public int State(Player player) =>
        IsActive && NextClaim <= player.Now ? 2 : IsActive || player.Section<Progress>().Level >= LevelOfOffer ? 1 : 0;

    public JsonObject Describe(Player player) => new()
    {
        ["id"] = Chest,
        ["pay"] = GemPackage.Of(PackageKind.Pack).Id,
        ["next"] = Math.Max(NextClaim - player.Now, 0),
        ["leftTimes"] = ClaimsLeft,
        ["active"] = IsActive ? 1 : 0,
        ["canBuy"] = BuyAgainAt,
        ["claimExpire"] = StaysOpen,
        ["rewards"] = new JsonArray(RewardRecord.Entry(player.World, Next)),
    };

    public Goods Claim(Player player, int chest)
    {
        Refusal.Unless(chest == Chest && IsActive && NextClaim <= player.Now, HomeError.ChestClosed);
        var reward = Next;
        player.Give(reward);
        ClaimsLeft--;
        Backwards = Math.Max(Backwards - 1, 0);
        NextClaim = player.Now + Wait;
        return reward;
    }

    [StartsWith(StartingState.Rich)]
    public static void BuyFirst(Player player) => player.Section<SubscriptionPack>().Buy(player);

    /// <summary>A week goes on as it began, or it would bring some gifts twice and others never.</summary>
    [TakesOver("SubscriptionPack.Order")]
    public static void TakeOver(EarlierDay day)
    {
        var pack = day.Player.Section<SubscriptionPack>();
        pack.Backwards = pack.ClaimsLeft % Claims;
    }

    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home) => home["subPack"] = player.Section<SubscriptionPack>().State(player);

    private Goods Next => Goods.Parse(Contents[Backwards > 0 ? Backwards : (Claims - ClaimsLeft % Claims) % Claims]);
}
