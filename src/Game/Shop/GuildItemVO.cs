namespace Game.Shop;

public class GuildItemVO
{
}
