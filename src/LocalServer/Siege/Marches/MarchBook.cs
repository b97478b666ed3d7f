using Engine.Text;
using LocalServer.World;

namespace LocalServer.Siege.Marches;

/// <summary>Tells clients what a step takes. Their marching screen has no figure for it from any answer.</summary>
public sealed class MarchBook : IWorldBook
{
    public void AddTexts(TextBook texts) => texts.Add("castle.march.cost", "-" + Numerals.Write(MarchActions.Stamina));
}
