namespace Game.App;

public class BaseVO
{
}
