namespace Game.Quests.Bosses;

/// <summary>The bosses that wait for the player.</summary>
[StartupModel(7)]
public sealed partial class BossProxy() : Proxy(NAME)
{
    public const string NAME = "BossProxy";

    /// <summary>The last list received; none before the first.</summary>
    public BossListVO? bossListVO;

    /// <summary>Bosses that are known to wait, beyond those of the list.</summary>
    public int BossCount
    {
        get;
        set => field = Math.Max(0, value);
    }

    public int GetBossCount() => BossCount + (bossListVO?.bossList?.Count ?? 0);

    public void AddBoss(BossItemVO? boss)
    {
        if (boss == null)
            return;
        bossListVO ??= new BossListVO();
        bossListVO.bossList = [.. bossListVO.bossList ?? [], boss];
    }

    /// <param name="mapId">Only for a city event: its id.</param>
    public void GetBossList(QuestType questType, string? mapId)
    {
        if (questType == QuestType.mazeBoss)
        {
            GetMazeBossList();
            return;
        }

        if (questType == QuestType.cityEvent)
            Ask<BossListVO>("CityEventService.getBossList", new() { ["eventId"] = mapId }, Choose);
        else
            Ask<BossListVO>("PVEService.getBossList", [], Choose);

        void Choose(BossListVO reply)
        {
            QuestProxy.FixBossByQuestMode(ref reply.bossList);
            OnBossList(reply);
        }
    }

    public void GetMazeBossList() => Ask<BossListVO>("MazeService.getBossList", [], OnBossList);

    private void OnBossList(BossListVO reply)
    {
        bossListVO = reply;
        SendNotification(ApplicationFacade.GET_BOSS_LIST_OK, reply);
    }
}
