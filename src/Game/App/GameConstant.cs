namespace Game.App;

public class GameConstant
{
}
