namespace Game.Data;

public class GDS_TYPE
{
}
