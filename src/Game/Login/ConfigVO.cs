namespace Game.Login;

public class ConfigVO
{
}
