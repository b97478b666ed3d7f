namespace Game.Server;

public class WarningVO
{
}
