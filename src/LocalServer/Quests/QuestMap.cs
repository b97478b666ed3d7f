using LocalServer.World;

namespace LocalServer.Quests;

/// <summary>A city on the world map. Its texts are "quest.map.name.ID" and "quest.map.desc.ID".</summary>
/// <param name="Id">The map set, "_" and the map's number.</param>
/// <param name="X">Pixels from the left of the world map's picture.</param>
/// <param name="Y">Pixels from its top.</param>
/// <param name="Level">The player level that opens it, once the map before it is finished.</param>
/// <param name="Reward">For finishing it and finding all its cards.</param>
public sealed record QuestMap(string Id, int X, int Y, int Level, int Image, string Music, IReadOnlyList<Goods> Reward)
{
    public const string NormalSet = "0";
    public const string NightmareSet = "2";

    public static IReadOnlyList<QuestMap> All { get; } =
    [
        .. DataRow.Read(DataFiles.PathOf("Quests", "maps.table")).Select(row => new QuestMap(
            row["id"], row.Number("x"), row.Number("y"), row.Number("level"), row.Number("image"), row["music"], Goods.List(row["reward"]))),
    ];

    public string Set => Id.Split('_')[0];

    /// <summary>Its place among all maps, from 0: the subject of its deeds.</summary>
    public int Number => All.TakeWhile(map => map.Id != Id).Count();

    public IEnumerable<Quest> Quests => Quest.All.Where(quest => quest.MapId == Id);

    /// <summary>The client names all levels at once, whichever map is locked.</summary>
    [AddsTexts]
    public static void AddTexts(TextBook texts)
    {
        var first = All.Where(map => map.Set == NormalSet && map.Level > 1)
            .Select(map => FormattableString.Invariant($"{texts[$"quest.map.name.{map.Id}"]} {map.Level}"));
        texts.Fill("quest.map.lock", string.Join(", ", first), string.Join(", ", All.Where(map => map.Set == NightmareSet).Select(map => map.Level)));
    }

    /// <summary>The map of an id that a client sent, or a refusal if it isn't open to the player.</summary>
    public static QuestMap Open(Player player, string id)
    {
        var map = All.FirstOrDefault(map => map.Id == id) ?? throw new Refusal(ErrorCode.NotThere);
        Refusal.Unless(map.IsOpenTo(player), QuestError.Locked);
        return map;
    }

    public bool IsOpenTo(Player player)
    {
        var before = All.Take(Number).LastOrDefault(map => map.Set == Set);
        return player.Section<Progress>().Level >= Level
            && (Set != NightmareSet || player.HasUnlocked(Feature.Nightmare))
            && (before == null || player.Section<QuestLog>().HasFinished(before));
    }

    public JsonObject ToJson(Player player)
    {
        var log = player.Section<QuestLog>();
        var quests = Quests.ToList();
        int found = quests.Sum(quest => log[quest].Cards.Count), cards = quests.Sum(quest => quest.Cards.Count);
        return new JsonObject
        {
            ["id"] = Id,
            ["mapType"] = "default",
            ["x"] = X,
            ["y"] = Y,
            ["locked"] = !IsOpenTo(player),
            ["imageType"] = Image,
            ["countdown"] = 0,

            // A boss counts as a step, so that no map shows 100 while one stands.
            ["stepProgress"] = 100 * quests.Sum(quest => log[quest].Steps + (log[quest].IsFinished ? 1 : 0)) / quests.Sum(quest => quest.Steps + 1),
            ["cardProgress"] = 100 * found / cards,
            ["current_card"] = found,
            ["total_card"] = cards,
            ["fullRewardFlag"] = log.ClaimedMaps.Contains(Id) ? 1 : 0,
        };
    }
}
