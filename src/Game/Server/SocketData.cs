namespace Game.Server;

public class SocketData
{
}
