namespace Game.App;

public class ELogicCode
{
}
