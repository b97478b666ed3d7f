namespace Game.Assets;

public class OTAItemTypeData
{
}
