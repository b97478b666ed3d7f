namespace Game.Guild;

public class CrestSetting
{
}
