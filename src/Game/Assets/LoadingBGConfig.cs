namespace Game.Assets;

public class LoadingBGConfig
{
}
