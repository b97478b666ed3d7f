namespace Game.Data;

public sealed class UP_GDSVO
{
    public string? version;
    public GDSVO? context;
}
