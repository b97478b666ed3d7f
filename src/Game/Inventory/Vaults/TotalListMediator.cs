namespace Game.Inventory.Vaults;

/// <summary>Shows a list over the screen that wants it confirmed.</summary>
[InitView]
public sealed class TotalListMediator : BaseMediator
{
    private TotalListVO? m_viewVO;

    public override string ViewPrefabPath => "Prefabs/Common/TotalListView";

    public override void OnModuleSwitchedIn()
    {
        base.OnModuleSwitchedIn();
        if (View is not TotalListView view)
            return;
        view.CloseClick = () => SafePop();
        view.ConfirmHandler = () =>
        {
            m_viewVO?.callback?.Invoke();
            view.CloseView();
        };
    }

    [Hears(ApplicationConstants.TOTAL_LIST_ENTER)]
    private void Open(TotalListVO list)
    {
        m_viewVO = list;
        Push(needBottom: true);
        if (View is not TotalListView view)
            return;
        view.SetContent(list.items);
        view.hint.Text = list.hint;
    }
}
