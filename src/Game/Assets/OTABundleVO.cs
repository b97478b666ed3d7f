namespace Game.Assets;

public class OTABundleVO
{
}
