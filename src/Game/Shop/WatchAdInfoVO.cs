namespace Game.Shop;

public class WatchAdInfoVO
{
}
