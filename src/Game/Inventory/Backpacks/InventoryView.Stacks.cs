using System.Diagnostics.CodeAnalysis;

namespace Game.Inventory.Backpacks;

// How the server's entries become stacks, here and in the card vault.
public partial class InventoryView
{
    public const int SFX_USE = 0;
    public const int SFX_SELECT = 1;

    private const int FirstChest = 1001;
    private const int GoldPack = 8;

    /// <summary>The most that one stack of an entry holds. Cards, equipment and items without a limit make a single stack.</summary>
    public static int CalcStackCapacity(QuestRewardNewVO? entry)
    {
        if (entry == null || IsBlank(entry))
            return 1;
        int all = Math.Max(entry.count, 1);
        if (entry is not { card: null, extra: { IsItem: true } })
            return all;
        if (CommonProxyProvider.ItemProxy?.GetItemConfig(entry.extra.subtype) is { } item)
            return item.stack > 0 ? item.stack : all;
        Log.Error($"Can't find the item config: {entry.extra.subtype} Please check the ItemService.getItemConfig!");
        return all;
    }

    /// <summary>Full stacks first, then the rest. The stacks of an entry share its card or item record.</summary>
    public static List<QuestRewardNewVO> ExpandStackData(IEnumerable<QuestRewardNewVO>? entries) =>
        [.. (entries ?? []).SelectMany(
            SizesOf, (entry, size) => new QuestRewardNewVO { count = size, card = entry.card, extra = entry.extra, equip = entry.equip })];

    /// <summary>For each stack, how many came from other realms: they lie in the last stacks of an entry. Empty when the lists don't match.</summary>
    public static List<int> ExpandGlobalNumbersForStack(IReadOnlyList<QuestRewardNewVO>? entries, IReadOnlyList<int>? numbersOfGlobal)
    {
        var numbers = new List<int>();
        if (entries == null || numbersOfGlobal?.Count != entries.Count)
            return numbers;
        foreach ((var entry, int foreign) in entries.Zip(numbersOfGlobal))
        {
            int local = Math.Max(0, entry.count - foreign);
            foreach (int size in SizesOf(entry))
            {
                numbers.Add(size - Math.Min(local, size));
                local = Math.Max(0, local - size);
            }
        }

        return numbers;
    }

    public static int GetValidStackNum(IEnumerable<QuestRewardNewVO?> stacks) => stacks.Count(stack => stack is { count: > 0 });

    public static bool IsSubscriptionBox([NotNullWhen(true)] QuestRewardNewVO? stack) =>
        stack?.extra is { specialType: SpecialItemType.SubscriptionBox };

    /// <param name="operation"><see cref="SFX_USE"/> or <see cref="SFX_SELECT"/>.</param>
    /// <param name="itemId">-1 for a card.</param>
    public static void PlayInventorySFX(int operation, int itemId)
    {
        (string select, string use) = itemId switch
        {
            >= FirstChest => (SoundName.ON_INVENTORY_CHEST_SELECT, SoundName.ON_INVENTORY_CHEST_USE),
            CommonItemConstants.ID_ITEM_BP or CommonItemConstants.ID_ITEM_AP =>
                (SoundName.ON_INVENTORY_POTION_SELECT, SoundName.ON_INVENTORY_POTION_USE),
            GoldPack => (SoundName.ON_INVENTORY_GOLDPACK_SELECT, SoundName.ON_INVENTORY_GOLDPACK_USE),
            _ => (SoundName.ON_INVENTORY_OTHER_SELECT, SoundName.ON_INVENTORY_OTHER_USE),
        };
        SoundHelper.PlaySFX(operation == SFX_SELECT ? select : use);
    }

    private static bool IsBlank(QuestRewardNewVO entry) => entry is { card: null, extra: null, equip: null };

    private static IEnumerable<int> SizesOf(QuestRewardNewVO entry)
    {
        if (IsBlank(entry) || entry.count < 1)
            yield break;
        int capacity = CalcStackCapacity(entry);
        for (int left = entry.count; left > 0; left -= capacity)
            yield return Math.Min(left, capacity);
    }
}
