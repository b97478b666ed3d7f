namespace Game.App;

public class ApplicationConstants
{
}
