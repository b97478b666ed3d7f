namespace Game.Login.Seasons;

[StartupMediator(165, MODULE)]
public sealed class MigrationMediator(MigrationSeasonSelectView view) : ModuleMediator(MODULE, view)
{
    public const string MODULE = "module_migration";
    public const string ENTER = "migrationmediator_enter";
    public const string APPLY = "migrationmediator_apply";
    public const string DELETE = "migrationmediator_delete";
    public const string REFRESH = "migrationmediator_refresh";

    /// <summary>The type of an <see cref="ENTER"/> that brings the offers.</summary>
    public const string Answer = "server_response";

    private static MigrationProxy Moves => ProxyManager.GetProxy<MigrationProxy>()!;

    public override string GetModuleName() => MODULE;

    public override void OnRegister() => view.cardView.SelectedCards = gids => Moves.Apply(view.ItemVO!, gids);

    public override IList<string> ListNotificationInterests() => [.. base.ListNotificationInterests(), ENTER, APPLY, DELETE, REFRESH];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name)
        {
            case ENTER when notification.Type == Answer:
                Push();
                view.SetContent(Moves.MigrationVO);
                break;
            case ENTER:
                Moves.GetInfo();
                break;
            case APPLY when view.ItemVO is { } offer:
                Apply(offer);
                break;
            case DELETE when view.ItemVO is { } offer:
                Moves.Delete(offer);
                break;
            case REFRESH when view.ItemVO is { } offer:
                view.ShowDetailView(offer.type);
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        SendNotification(ApplicationFacade.SHOW_SIDE_TOOL_BAR, MODULE);
        view.background.SetMiscRes("Migration_BG");
        view.UpdateToolBar();
    }

    private void Apply(MigrationItemVO offer)
    {
        MigrationItemVO? open = Array.Find(Moves.MigrationVO.targets, other => other.AlreadyApplied());
        if (offer.AlreadyApplied() || (open != null && open.type != offer.type && open.target != offer.target))
            ConfirmationExtension.Tell("error.10944");
        else if (offer.type == MigrationItemVO.TYPE_S)
            view.ShowCardView(offer.selectLimit);
        else
            Moves.Apply(offer);
    }
}
