namespace Game.Server;

public class ClientErrorType
{
}
