namespace Game.Server;

public class RequestConsts
{
}
