namespace Game.Inventory;

public class PlayersEquipmentsVO
{
}
