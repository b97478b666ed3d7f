namespace Game.Data;

public class UP_GDSVO
{
}
