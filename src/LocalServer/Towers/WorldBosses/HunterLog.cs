namespace LocalServer.Towers.WorldBosses;

/// <summary>A player's day among the world bosses.</summary>
public sealed class HunterLog
{
    public const int ChallengesADay = 2;

    private const int FreeSeals = 2;

    public long Day { get; set; }

    /// <summary>The grounds whose abyss boss was called up today, once for each time.</summary>
    public List<int> Challenges { get; set; } = [];

    /// <summary>When inhabitants next have finds to share with this player.</summary>
    public long NextFinds { get; set; }

    /// <summary>The player's log; the first look of a day brings the free seals.</summary>
    public static HunterLog Of(Request request)
    {
        var log = request.Player.Section<HunterLog>();
        if (log.Day == request.Today)
            return log;
        (log.Day, log.Challenges) = (request.Today, []);
        request.HandOut(Goods.Item(Hunt.Seal, FreeSeals), "worldboss.freeseals");
        return log;
    }

    public int ChallengesLeft(HuntingGround ground) => ChallengesADay - Challenges.Count(number => number == ground.Number);
}
