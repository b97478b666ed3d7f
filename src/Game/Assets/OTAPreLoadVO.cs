namespace Game.Assets;

public class OTAPreLoadVO
{
}
