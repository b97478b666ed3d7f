using System.Globalization;
using System.Text.Json.Serialization;

namespace LocalServer.Players;

public enum GoodsType
{
    Item = 1,
    Card = 2,
    Value = 3,
    Equipment = 4,
}

/// <summary>
/// One thing and how many of it: what a price asks and what a reward gives. As text it is "type_id:count", or
/// "type_id:special:count" where special is a card's evolve level; lists have commas between them.
/// </summary>
public readonly record struct Goods(GoodsType Type, int Id, int Count, int Special = 0)
{
    /// <summary>"type_id": what it is, without how many.</summary>
    [JsonIgnore]
    public string Kind => FormattableString.Invariant($"{(int)Type}_{Id}");

    /// <summary>Those of this realm too.</summary>
    [JsonIgnore]
    public bool IsGems => Type == GoodsType.Value && (PlayerValue)Id is PlayerValue.Gems or PlayerValue.RealmGems;

    public static Goods Gems(int count) => Of(PlayerValue.Gems, count);

    public static Goods Gold(int count) => Of(PlayerValue.Gold, count);

    public static Goods Of(PlayerValue value, int count) => new(GoodsType.Value, (int)value, count);

    public static Goods Item(int id, int count = 1) => new(GoodsType.Item, id, count);

    public static Goods Card(int id, int count = 1) => new(GoodsType.Card, id, count);

    public static Goods Equipment(int id, int count = 1) => new(GoodsType.Equipment, id, count);

    /// <summary>Equal things added up, in the order in which they first come; what counts 0 is left out.</summary>
    public static Goods[] Sum(IEnumerable<Goods> goods) => [.. goods
        .Where(one => one.Count != 0)
        .GroupBy(one => one with { Count = 0 }, (kind, all) => kind with { Count = all.Select(one => one.Count).Aggregate(Purse.Sum) })];

    /// <summary>The text that <see cref="List"/> reads.</summary>
    public static string Text(IEnumerable<Goods> goods) => string.Join(',', goods);

    public static Goods[] List(string text) =>
        [.. text.Split(',', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries).Select(Parse)];

    public static Goods Parse(string text)
    {
        string[] parts = text.Split(':');
        string[] kind = parts[0].Split('_');
        if (parts.Length is < 2 or > 3 || kind.Length != 2)
            throw new FormatException($"\"{text}\" names no goods.");
        return new Goods((GoodsType)Number(kind[0]), Number(kind[1]), Number(parts[^1]), parts.Length == 3 ? Number(parts[1]) : 0);
    }

    /// <summary>The record in which most replies name one reward.</summary>
    public JsonObject ToJson() => new() { ["type"] = (int)Type, ["subtype"] = Id, ["count"] = Count };

    public override string ToString() => Special == 0
        ? FormattableString.Invariant($"{(int)Type}_{Id}:{Count}")
        : FormattableString.Invariant($"{(int)Type}_{Id}:{Special}:{Count}");

    private static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}
