namespace Game.Data;

public class GDS_RareVO
{
}
