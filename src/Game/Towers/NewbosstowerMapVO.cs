namespace Game.Towers;

public class NewbosstowerMapVO
{
}
