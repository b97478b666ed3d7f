namespace Game.Login.Realms;

/// <summary>Lets the player choose which hero goes on when realms merge.</summary>
[StartupView(127, ApplicationFacade.MODULE_SERVER_MIGRATION, KeepsDepth = true)]
public sealed class ServerMigrationView : Component
{
    private const float HighlightDepth = -10;

    public ServerMigrationItem itemPrefab = null!;
    public ScrollPanel dragPanel = null!;
    public Table tableRoot = null!;

    /// <summary>The frame around the chosen hero.</summary>
    public ViewObject highlight = null!;

    private readonly List<ServerMigrationItem> itemList = [];
    private ServerMigrationItem? selectedItem;

    public ServerMigrationItemVO? selected => selectedItem?.data;

    public void SetContent(List<ServerMigrationItemVO> heroes)
    {
        highlight.Active = false;
        selectedItem = null;
        Utils.SetListContent(itemPrefab, tableRoot.Object, itemList, heroes, (_, row, hero) => row.SetContent(hero, this));
        tableRoot.Reposition();
        dragPanel.ResetPosition();
        if (heroes.Count > 0)
            OnClickItem(itemList[0]);
    }

    public void OnClickItem(ServerMigrationItem item)
    {
        selectedItem = item;
        highlight.SetParent(item.Object);
        highlight.LocalPosition = new Vector3(0, 0, HighlightDepth);
        highlight.Active = true;
    }

    public void OnClickChoose() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_SERVER_MIGRATION_CONFIRM);
}
