namespace Game.Server;

public class ExtraVO
{
}
