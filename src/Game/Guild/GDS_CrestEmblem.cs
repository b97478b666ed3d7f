namespace Game.Guild;

public class GDS_CrestEmblem
{
}
