namespace Game.Assets;

public class OTAPreLoadBoss
{
}
