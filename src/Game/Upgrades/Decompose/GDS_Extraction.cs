namespace Game.Upgrades.Decompose;

/// <summary>The gold that extracting a card costs, by its evolve level.</summary>
public sealed class GDS_Extraction
{
    public int evolve_gold1;
    public int evolve_gold2;
    public int evolve_gold3;
    public int evolve_gold4;
}
