namespace Game.Server;

public class ErrorVO
{
}
