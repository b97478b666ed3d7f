namespace Game.Events.Forests;

/// <summary>What the three screens of the magic forest share.</summary>
public abstract class ForestModuleMediator<TView>(string background, string menu) : BaseMediator
    where TView : BaseView
{
    protected static MagicForestProxy Forest => MagicForestProxy.Instance;

    protected TView? ForestView => View.OrNone() as TView;

    public override void OnModuleSwitchedIn()
    {
        base.OnModuleSwitchedIn();
        MainContainer.SetBackground("Temp/MagicForest/" + background);
        ToolBarPanelHelper.SetToolBarPanel(menu);
    }
}
