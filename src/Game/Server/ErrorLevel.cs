namespace Game.Server;

public class ErrorLevel
{
}
