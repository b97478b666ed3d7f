namespace Game.Home;

public class AppLangVO
{
}
