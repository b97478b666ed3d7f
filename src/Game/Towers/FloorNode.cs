namespace Game.Towers;

public class FloorNode
{
}
