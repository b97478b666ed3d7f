namespace Game.Guild;

public class CrestData
{
}
