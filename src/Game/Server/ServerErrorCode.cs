namespace Game.Server;

public class ServerErrorCode
{
}
