namespace Game.App;

public class TimeVO
{
}
