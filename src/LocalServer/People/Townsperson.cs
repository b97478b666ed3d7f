using LocalServer.Cards;
using LocalServer.World;

namespace LocalServer.People;

/// <summary>One of the inhabitants who talk in the chat. They are alike in every realm.</summary>
/// <param name="Card">The card that leads their party.</param>
/// <param name="GuildName">What their guild is called, if they speak of it.</param>
internal sealed record Townsperson(string Name, int Card, int Level, Clan Clan, string? GuildName)
{
    public static IReadOnlyList<Townsperson> All { get; } = [.. DataRow.Read(DataFiles.PathOf("People", "townsfolk.table")).Select(row =>
        new Townsperson(row["name"], row.Number("card"), row.Number("level"), row.Choice<Clan>("clan"), row["guild"] == "-" ? null : row["guild"]))];
}
