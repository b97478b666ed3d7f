namespace Game.Inventory.Vaults;

/// <summary>Shows a list over the screen that wants it confirmed.</summary>
[InitView]
public class TotalListMediator : BaseMediator
{
    private TotalListVO? m_viewVO;

    public override string ViewPrefabPath => "Prefabs/Common/TotalListView";

    public override IList<string> ListNotificationInterests() => [.. base.ListNotificationInterests(), ApplicationConstants.TOTAL_LIST_ENTER];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        if (notification is not { Name: ApplicationConstants.TOTAL_LIST_ENTER, Body: TotalListVO list })
            return;
        m_viewVO = list;
        Push(needBottom: true);
        if (View is not TotalListView view)
            return;
        view.SetContent(list.items);
        view.hint.Text = list.hint;
    }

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
}
