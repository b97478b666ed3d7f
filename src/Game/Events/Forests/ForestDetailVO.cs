namespace Game.Events.Forests;

/// <summary>A forest and the item strings of what grows there.</summary>
public sealed class ForestDetailVO
{
    public int forestId;
    public string materialA = "";
    public string materialB = "";
    public string materialC = "";
    public string materialD = "";
}
