namespace Game.Pvp.Runs;

/// <summary>A clan or a style on offer.</summary>
public sealed class optionsVO
{
    public int id;
    public string? desc;
    public string? pic;
    public List<string>? comboType;
}
