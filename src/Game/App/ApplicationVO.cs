namespace Game.App;

public class ApplicationVO
{
}
