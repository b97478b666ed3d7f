namespace Game.Server;

public class ServerTipMsg
{
}
