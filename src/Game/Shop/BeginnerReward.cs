namespace Game.Shop;

public class BeginnerReward
{
}
