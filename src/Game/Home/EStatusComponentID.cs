namespace Game.Home;

public class EStatusComponentID
{
}
