namespace Game.Quests.Bosses;

/// <summary>The bosses that the player has found and not yet beaten, beside the party that is to beat them.</summary>
[StartupView(22, ApplicationFacade.MODULE_BOSS_LIST)]
public class BossListPanelView : Component
{
    public DScrollList scrollList = null!;
    public BossListItemView bossListItemPrefab = null!;
    public ArenaTopInfo topInfo = null!;

    public event Action<BossItemVO>? bossFightHandler;

    public void SetContent(BossListVO list)
    {
        scrollList.RemoveAll();
        foreach (BossItemVO boss in list.bossList ?? [])
        {
            BossListItemView row = bossListItemPrefab.Copy(Object);
            scrollList.AddItem(row.Object);
            row.SetContent(boss);
        }

        topInfo.SetContent(isArena: false, bShowTicket: true);
    }

    public void FightBoss(BossItemVO boss) => bossFightHandler?.Invoke(boss);
}
