namespace Game.Platform;

public class GoogleEventVO
{
}
