namespace Game.GuildWar.Walks;

/// <summary>What a victory in a rival's building has earned.</summary>
[StartupView(123, ApplicationFacade.MODULE_GVG_NEW_BATTLE_RESULT, KeepsDepth = true)]
public sealed class GVGBattleResultViewNew : Component
{
    public const string CLOSE = "close";

    private const float RowHeight = 100;

    public ViewObject mItemsRoot = null!;
    public GVGBattleResultItemView mItemPrefab = null!;
    [SetByCode] public IActionHandler? mActionHandler;

    private readonly List<GVGBattleResultItemView> rows = [];

    public void SetContent(NewGVGRewardVO reward)
    {
        rows.ForEach(row => row.Object.DestroyNow());
        rows.Clear();
        AddRow("gvg.result.defeat.title", "gvg.result.defeat.desc", reward.battleReward);
        AddRow("gvg.result.capture.title", "gvg.result.Capture.desc", reward.buildingReward);
    }

    private void AddRow(string titleKey, string descriptionKey, int score)
    {
        if (score <= 0)
            return;
        rows.Add(mItemPrefab.Copy(mItemsRoot, new Vector3(0, -RowHeight * rows.Count, 0)));
        rows[^1].SetContent(titleKey, descriptionKey, score);
    }

    private void Close() => mActionHandler?.handleAction(CLOSE);

    private void OnHomeClick() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MENU_OPTION_GO_HOME);
}
