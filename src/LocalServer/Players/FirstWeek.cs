using System.Text.Json.Nodes;
using LocalServer.Cards;
using LocalServer.World;

namespace LocalServer.Players;

/// <summary>The cards that a new player gets on the first days.</summary>
internal static class FirstWeek
{
    [AddsTables]
    public static void AddTables(World.World world, JsonObject tables) => tables["newPlayerDaily"] = Wire.List(
        DataRow.Read(DataFiles.PathOf("Players", "firstWeek.table")).Select(row => Day(world.Card(row.Number("card")), row["combo"])));

    private static JsonObject Day(CardData card, string combo) => new()
    {
        ["card"] = new JsonArray(new JsonObject
        {
            ["id"] = card.Id,
            ["baseId"] = card.BaseId,
            ["level"] = 1,
            ["maxLevel"] = card.MaxLevel,
            ["HP"] = card.Hp,
            ["ATK"] = card.Attack,
            ["skillId"] = card.SkillId,
            ["clan"] = card.Clan,
            ["cost"] = card.Cost,
            ["star"] = card.Star,
            ["evolveLevel"] = card.EvolveLevel,
            ["maxEvolveLevel"] = card.MaxEvolveLevel,
            ["imgID"] = card.ImageId,
            ["speed"] = card.Speed,
        }),
        ["combo"] = combo,
    };
}
