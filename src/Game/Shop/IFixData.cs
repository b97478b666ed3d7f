namespace Game.Shop;

public class IFixData
{
}
