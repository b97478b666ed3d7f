namespace Game.Shop.Entries;

/// <summary>The lists that shop entries come in.</summary>
public static class ShopIndex
{
    public const int Items = 0;
    public const int Exchange = 1;
    public const int Guild = 2;
    public const int SlotMachine = 4;
    public const int Duel = 5;
}
