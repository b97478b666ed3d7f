namespace Game.Server;

public class DRequestMethodType
{
}
