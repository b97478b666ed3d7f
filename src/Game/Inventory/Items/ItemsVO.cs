namespace Game.Inventory.Items;

/// <summary>Every item, with the lists of all shops. Answers "ItemService.getItems".</summary>
public class ItemsVO : BaseVO
{
    public List<ItemVO>? items;
    public List<ExchangeItemVO>? exchangeItems;
    public List<GuildItemVO>? guildItems;
    public List<ExchangeItemVO>? slotMachineItems;
    public List<ExchangeItemVO>? duelShop;

    public void FixData()
    {
        exchangeItems ??= [];
        guildItems ??= [];
    }

    public List<ItemVO>? GetAllItemList() => items;
}
