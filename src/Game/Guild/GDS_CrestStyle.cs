namespace Game.Guild;

public class GDS_CrestStyle
{
}
