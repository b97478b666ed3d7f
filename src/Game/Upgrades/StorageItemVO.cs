namespace Game.Upgrades;

public class StorageItemVO
{
}
