namespace Game.Inventory.Rewards;

/// <summary>Reads item strings: "type_id:count" or "type_id:special:count", in lists joined by commas.</summary>
public static class ItemHelper
{
    private const string FormatError =
        "Item String Format Error , this Format must be {Type}_{Subtpye}_{SpecialType}:{Count},but current is ";

    /// <summary>The item in the player's list.</summary>
    public static ItemVO? GetItemConfig(int itemId) => CommonProxyProvider.ItemProxy?.FindItem(itemId);

    public static string GetItemName(int type, int itemId) => Names.OfItem(itemId);

    /// <summary>Null for an empty text. A count that is missing or no number is 1.</summary>
    /// <exception cref="FormatException">Type or id is no number.</exception>
    public static BaseItemVO? GetBaseItemVoFromString(string? text)
    {
        if (string.IsNullOrEmpty(text))
            return null;

        string[] parts = text.Split(':');
        string[] thing = parts[0].Split('_');
        if (thing.Length < 2 || Utils.NumberOf(thing[0]) is not { } type || Utils.NumberOf(thing[1]) is not { } id)
            throw new FormatException(FormatError + text);

        return new BaseItemVO
        {
            type = type,
            subtype = id,
            specialType = parts.Length == 3 ? Utils.NumberOf(parts[1]) ?? 0 : 0,
            count = Utils.NumberOf(parts[^1]) ?? 1,
        };
    }

    /// <summary>Null without texts. Empty texts, as a trailing comma leaves one, name nothing and are left out.</summary>
    public static List<BaseItemVO>? GetBaseItemVos(IReadOnlyCollection<string>? texts) =>
        texts is { Count: > 0 } ? [.. texts.Select(GetBaseItemVoFromString).OfType<BaseItemVO>()] : null;

    /// <summary>Reads a whole list; null for an empty text.</summary>
    public static List<BaseItemVO>? ConvertToBaseItemVoArray(string? text, bool merge = false)
    {
        var items = string.IsNullOrEmpty(text) ? null : GetBaseItemVos(text.Split(','));
        return merge ? MergeBaseItemArray(items) : items;
    }

    /// <summary>One new record for each thing, with the sum of its counts, in the order of first occurrence.</summary>
    public static List<BaseItemVO>? MergeBaseItemArray(IEnumerable<BaseItemVO?>? items) =>
        items?.OfType<BaseItemVO>().GroupBy(item => (item.type, item.subtype)).Select(Sum).ToList();

    private static BaseItemVO Sum(IEnumerable<BaseItemVO> alike)
    {
        var merged = alike.First().Copy();
        merged.count = alike.Sum(item => item.count);
        return merged;
    }
}
