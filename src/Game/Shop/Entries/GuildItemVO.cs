namespace Game.Shop.Entries;

public sealed class GuildItemVO : ExchangeItemVO
{
    public int itemId;

    public override int GetItemId() => itemId;
}
