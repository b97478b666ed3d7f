namespace Game.Inventory;

public class SpecialGiftsVO
{
}
