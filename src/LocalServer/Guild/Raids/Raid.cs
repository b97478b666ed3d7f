using System.Text.Json.Serialization;
using LocalServer.Battle;

namespace LocalServer.Guild.Raids;

/// <summary>One raid, from its unleashing to the handing out of its loot.</summary>
public sealed class Raid
{
    public const int Seconds = Calendar.Hour;

    /// <summary>Of those who get a share, the best up to these places are in the gold and the silver group, all others in the bronze one.</summary>
    private const int LastGold = 3, LastSilver = 7;

    public Boss Boss { get; set; } = new();

    public List<Raider> Raiders { get; set; } = [];

    /// <summary>0 while it runs.</summary>
    public long EndedAt { get; set; }

    /// <summary>The rolling ends and the loot is handed out at this second.</summary>
    public long PaysAt { get; set; }

    [JsonIgnore]
    public bool IsOver => EndedAt != 0;

    /// <summary>As the client numbers them: running, won, lost.</summary>
    [JsonIgnore]
    public int Result => !IsOver ? 0 : Boss.IsBeaten ? 1 : 2;

    [JsonIgnore]
    public RaidBoss Line => RaidBoss.Of(Boss.Kind);

    public static int Factor(World.World world, Raider raider) => world.VipLevels.ElementAtOrDefault(raider.VipLevel - 1)?.BossDouble > 0 ? 2 : 1;

    public Raider? Find(int uid) => Raiders.Find(raider => raider.Uid == uid);

    /// <summary>From 0. Guests take nobody's place.</summary>
    public int GroupOf(Raider raider) =>
        Raiders.TakeWhile(other => other != raider).Count(other => !other.IsGuest) switch { < LastGold => 0, < LastSilver => 1, _ => 2 };

    /// <summary>Counts a fight. Damage is worth a quarter more with each level.</summary>
    public Raider Book(Face face, int level, int damage, bool hasWon)
    {
        if (Find(face.Uid) is not { } raider)
            Raiders.Add(raider = new Raider { Uid = face.Uid });
        raider.Name = face.Name;
        raider.LastPerformance = (int)(damage * (level + 3L) / 4);
        raider.Performance = Purse.Sum(raider.Performance, raider.LastPerformance);
        if (hasWon)
            raider.Wins[level] = raider.Wins.GetValueOrDefault(level) + 1;
        Raiders = [.. Raiders.OrderByDescending(other => other.Performance)];
        return raider;
    }

    /// <summary>Fills the record of the result page.</summary>
    public JsonObject Describe(Player player, GuildRecord guild, JsonObject record)
    {
        var own = Find(player.Uid);
        record["battleId"] = Boss.Id;
        record["imgID"] = Boss.Kind;
        record["crest"] = guild.Crest.AddTo([]);
        record["bossResult"] = Result;
        record["leftDieTime"] = IsOver ? 0 : Boss.Ends - player.Now;
        record["leftRollTime"] = Math.Max(0, PaysAt - player.Now);
        record["rollNum"] = own?.Roll ?? 0;
        record["group"] = own == null ? 0 : GroupOf(own);
        record["my"] = own == null ? new JsonObject { ["rank"] = -1 } : Describe(player.Turn, own);
        record["groups"] = Wire.List(Raiders.GroupBy(GroupOf).Select(group => new JsonObject
        {
            ["groupId"] = group.Key,
            ["members"] = Wire.List(group.Select(raider => Describe(player.Turn, raider))),
        }));
        return record;
    }

    public JsonObject Describe(Turn turn, Raider raider) => new()
    {
        ["rank"] = RankOf(raider),
        ["group"] = GroupOf(raider),
        ["name"] = raider.Name,
        ["performance"] = raider.Performance,
        ["curPerformance"] = raider.LastPerformance,
        ["rollNum"] = raider.Roll,
        ["rewardCountDown"] = Math.Max(0, PaysAt - turn.Now),
        ["fights"] = Wire.List(raider.Wins.Select(wins => new JsonObject { ["childId"] = wins.Key, ["winCount"] = wins.Value })),
        ["rewards"] = RewardRecord.Entries(turn.World, raider.Rewards),
        ["VIPLV"] = raider.VipLevel,
        ["factor"] = Factor(turn.World, raider),
    };

    private int RankOf(Raider raider) => Raiders.IndexOf(raider) + 1;
}
