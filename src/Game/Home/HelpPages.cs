namespace Game.Home;

public class HelpPages
{
}
