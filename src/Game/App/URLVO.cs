namespace Game.App;

public class URLVO
{
}
