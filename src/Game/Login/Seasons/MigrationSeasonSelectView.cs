namespace Game.Login.Seasons;

/// <summary>The season's move in three steps: the choice of its kind, what it takes along, and for a fresh start the cards to keep.</summary>
[StartupView(154, MigrationMediator.MODULE)]
public sealed class MigrationSeasonSelectView : Component
{
    private const string ApplyTag = "option_apply";
    private const string DeleteTag = "option_delete";
    private const string CloseTag = "option_close";

    public OTA_Texture background = null!;
    public ViewObject go_SelectView = null!;
    public ServerMigrationView_New detailView = null!;
    public MultiCardSelectView cardView = null!;

    private MigrationVO info = new();

    /// <summary>The offer shown.</summary>
    [NotCopied]
    public MigrationItemVO? ItemVO { get; private set; }

    public void SetContent(MigrationVO offers)
    {
        info = offers;
        OnCloseClick();
    }

    public void ShowDetailView(int type)
    {
        if (Array.Find(info.targets, offer => offer.type == type) is not { } found)
        {
            ConfirmationExtension.Tell("error.10140");
            return;
        }

        ItemVO = found;
        Show(detailView.Object);
        detailView.SetContent(found);
    }

    public void ShowCardView(int limit)
    {
        Show(cardView.Object);
        cardView.SetContent([.. info.cards], limit);
    }

    /// <summary>Leaves the buttons that belong to the step.</summary>
    public void UpdateToolBar()
    {
        bool isDetail = detailView.Object.Active;
        bool isApplied = isDetail && ItemVO!.IsCurrentWorld(PlayerInfoProxy.GetPlayerInfo()?.worldId ?? 0);
        ToolBarPanelHelper.ShowButton(ApplyTag, isDetail && !isApplied);
        ToolBarPanelHelper.ShowButton(DeleteTag, isApplied);
        ToolBarPanelHelper.ShowButton(CloseTag, !isDetail);
        ApplicationFacade.Instance.SendNotification(
            ApplicationFacade.SET_SIDE_BAR_RING, new SideButtonCountdownVO(DeleteTag, 0, isApplied, false, null, null, false));
    }

    private void Show(ViewObject step)
    {
        foreach (var other in new[] { go_SelectView, detailView.Object, cardView.Object })
            other.Active = other == step;
        UpdateToolBar();
    }

    private void OnSeasonX_Click() => ShowDetailView(MigrationItemVO.TYPE_X);

    private void OnSeasonS_Click() => ShowDetailView(MigrationItemVO.TYPE_S);

    private void OnCloseClick() => Show(go_SelectView);
}
