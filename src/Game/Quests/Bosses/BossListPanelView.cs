namespace Game.Quests.Bosses;

/// <summary>The bosses that the player has found and not yet beaten, beside the party that is to beat them.</summary>
[StartupView(22, ApplicationFacade.MODULE_BOSS_LIST)]
public sealed class BossListPanelView : Component
{
    public DScrollList scrollList = null!;
    public BossListItemView bossListItemPrefab = null!;
    public ArenaTopInfo topInfo = null!;

    /// <summary>Bosses stand in the arena themselves while the list leaves them room.</summary>
    public List<OTA_Texture> standing = [];

    /// <summary>From one standing boss to the next.</summary>
    public float standingStep;

    public event Action<BossItemVO>? bossFightHandler;

    public void SetContent(BossListVO list)
    {
        scrollList.RemoveAll();
        foreach (var boss in list.bossList ?? [])
        {
            var row = bossListItemPrefab.Copy(Object);
            scrollList.AddItem(row.Object);
            row.SetContent(boss);
        }

        ShowStanding(list.bossList ?? []);
        topInfo.SetContent(isArena: false, bShowTicket: true);
    }

    public void FightBoss(BossItemVO boss) => bossFightHandler?.Invoke(boss);

    private void ShowStanding(IReadOnlyList<BossItemVO> bosses)
    {
        bool isRoom = bosses.Count <= standing.Count;
        foreach ((int i, var figure) in standing.Index())
        {
            bool isShown = isRoom && i < bosses.Count;
            figure.SetActive(isShown);
            if (!isShown)
                continue;
            figure.LocalPosition = figure.LocalPosition with { X = (i - (bosses.Count - 1) / 2f) * standingStep };
            figure.Get<Picture>()!.IsGray = bosses[i].isDead;
            figure.SetBossRes(Utils.IntToString(bosses[i].imgID));
        }
    }
}
