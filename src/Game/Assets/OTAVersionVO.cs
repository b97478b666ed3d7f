namespace Game.Assets;

public class OTAVersionVO
{
}
