namespace Game.Assets;

public class OTAItemData
{
}
