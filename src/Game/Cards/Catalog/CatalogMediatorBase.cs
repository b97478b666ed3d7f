namespace Game.Cards.Catalog;

/// <summary>What the mediators of both catalog screens have in common.</summary>
public abstract class CatalogMediatorBase(string name, CatalogPageView view) : ModuleMediator(name, view)
{
    protected static MergeProxy? Catalog => ProxyManager.GetProxy<MergeProxy>();

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_deck");
        view.MarkClaimButton();
    }

    /// <summary>The one thing to claim, or none for all that wait.</summary>
    protected static int[] IdsOf(ReplayCatalogRewardVO? claim) =>
        claim is { rewardId: [var first, ..] } && Utils.NumberOf(first) is { } id ? [id] : [];
}
