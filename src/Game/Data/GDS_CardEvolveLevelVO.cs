namespace Game.Data;

public class GDS_CardEvolveLevelVO
{
}
