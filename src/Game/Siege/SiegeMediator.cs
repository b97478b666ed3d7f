namespace Game.Siege;

/// <summary>Base of the siege's main screens. They don't lie over each other: each leads to the next by a request.</summary>
public abstract class SiegeMediator(string name, object view) : GameModuleMediator(name, view)
{
    protected static CastleSiegeProxy? csp => CastleSiegeProxy.Instance;

    /// <summary>Takes the place of all open screens.</summary>
    protected void TakeOver()
    {
        ClearStack(bForceClearAll: true);
        Push();
    }
}
