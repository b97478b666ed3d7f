namespace Game.Shop;

public class ExchangeItemVO
{
}
