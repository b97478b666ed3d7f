namespace Game.App;

public class ZPushSet
{
}
