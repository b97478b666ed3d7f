namespace LocalServer.Towers.WorldBosses;

/// <summary>A player's day among the world bosses.</summary>
public sealed class HunterLog : ExpiringSection
{
    public const int ChallengesADay = 2;

    private const int FreeSeals = 2;

    /// <summary>The grounds whose abyss boss was called up today, once for each time.</summary>
    public List<int> Challenges { get; set; } = [];

    /// <summary>When inhabitants next have finds to share with this player.</summary>
    public long NextFinds { get; set; }

    /// <summary>The player's log; the first look of a day brings the free seals.</summary>
    public static HunterLog Of(Request request)
    {
        if (request.Player.IsFirstToday(Hunt.Mode))
            request.HandOut(Goods.Item(Hunt.Seal, FreeSeals), "worldboss.freeseals");
        return request.Player.Section<HunterLog>();
    }

    [TakesOver("HunterLog.Day")]
    public static void TakeOver(EarlierDay day) => day.CountGift<HunterLog>(Hunt.Mode);

    public int ChallengesLeft(HuntingGround ground) => ChallengesADay - Challenges.Count(number => number == ground.Number);
}
