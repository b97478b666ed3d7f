namespace Game.Shop.Entries;

public class GuildItemVO : ExchangeItemVO
{
    public int itemId;

    public override int GetItemId() => itemId;
}
