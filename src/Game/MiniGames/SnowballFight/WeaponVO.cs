namespace Game.MiniGames.SnowballFight;

public sealed class WeaponVO
{
    /// <summary>Below <see cref="SnowballFightUtils.BuyWeaponsOffset"/>.</summary>
    public int id;

    public int type;

    /// <summary>The ids of the cards that the player must have.</summary>
    public List<int>? cards;

    public int buy;
}
