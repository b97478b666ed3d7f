namespace Game.Data;

public class GDSVO
{
}
