namespace Game.Assets;

public class OTAPreLoadCard
{
}
