namespace Game.Shop;

public class WatchAdInfo
{
}
