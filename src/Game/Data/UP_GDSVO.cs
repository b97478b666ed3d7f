namespace Game.Data;

public class UP_GDSVO
{
    public string? version;
    public GDSVO? context;
}
