namespace Game.Towers.WorldBosses;

[StartupModel(8), Destinations, Battles]
public sealed class WorldBossProxy() : Proxy(NAME)
{
    public const string NAME = "WorldBossProxy";
    public const string BattleAction = "WorldBossService.battle";

    /// <summary>The city whose bosses were last asked for.</summary>
    private string? mId;
    private string? eventId;

    public static WorldBossProxy? Instance => ProxyManager.GetProxy<WorldBossProxy>();

    /// <param name="from">The name of the mediator that asks, for the way back.</param>
    public void GetWorldBoss(string? id, string? from)
    {
        mId = id;
        Ask<WorldBossGetVO>("WorldBossService.getBosses", InCity(), reply =>
        {
            (reply.id, reply.from) = (id, from);
            SendNotification(ApplicationFacade.MODULE_WORLD_BOSS, reply);
        });
    }

    public void Release(int battleId, bool isGuild, bool isWorld)
    {
        var form = InCity("battleId", battleId);
        (form["isGuild"], form["isWorld"]) = (isGuild.ToString(), isWorld.ToString());
        Ask<WorldBossVO>("WorldBossService.release", form, reply => SendNotification(ApplicationFacade.WORLD_BOSS_RELEASE_OK, reply));
    }

    public void Search(int code) => Ask<WorldBossVO>(
        "WorldBossService.search", InCity("code", code), reply => SendNotification(ApplicationFacade.WORLD_BOSS_SEARCH_OK, reply));

    public void GetRewards() => Ask<WorldBossListVO>(
        "WorldBossService.getRewards", InCity(), reply => SendNotification(ApplicationFacade.WORLD_BOSS_REWARDS_OK, reply));

    public void ClaimReward(WorldBossItemVO item) => Ask<WorldBossClaimVO>("WorldBossService.claimReward", InCity("battleId", item.battleId), reply =>
    {
        (reply.claimItem, item.claimReward) = (item, 1);
        SendNotification(ApplicationFacade.WORLD_BOSS_CLAIM_REWARD, reply);
    });

    public void ClaimAll() => Ask<WorldBossClaimVO>(
        "WorldBossService.claimAllRewards", InCity(), reply => SendNotification(ApplicationFacade.WORLD_BOSS_CLAIM_ALL_REWARDS, reply));

    public void GetLogs() =>
        Ask<WorldBossListVO>("WorldBossService.getLogs", InCity(), reply => SendNotification(ApplicationFacade.WORLD_BOSS_LOGS_OK, reply));

    public void GetLog(int battleId) =>
        Ask<WorldBossVO>(
            "WorldBossService.getLog",
            new() { ["battleId"] = Utils.IntToString(battleId) },
            reply => SendNotification(ApplicationFacade.WORLD_BOSS_LOG, reply.boss));

    public void GetAbyssBosses() => Ask<AbyssBossGetVO>(
        "WorldBossService.getAbyssBossList", InCity(), reply => SendNotification(ApplicationFacade.WORLD_BOSS_ABYSS_OK, reply));

    public void AbyssBossChallenge(int bossId) => Ask<AbyssBossChallengeVO>(
        "WorldBossService.challengeAbyssBoss",
        InCity("bossId", bossId),
        reply => SendNotification(ApplicationFacade.WORLD_BOSS_ABYSS_VS, reply));

    public void Battle(BossItemVO boss, int deckId, Action failed) => Ask<PVEInfoVO>(
        BattleAction, BattleForm(boss, deckId), reply => SendNotification(ApplicationFacade.GET_BATTLE_INFO_OK, reply), failed);

    /// <summary>A battle that isn't played back. Its notification has no body when there was none.</summary>
    public void DirectBattle(BossItemVO boss, int deckId)
    {
        Ask<PVEInfoVO>(BattleAction, BattleForm(boss, deckId), reply => Report(reply.success ? reply : null), () => Report(null));

        void Report(PVEInfoVO? reply) => SendNotification(ApplicationConstants.WORLD_BOSS_AUTO_BATTLE_UPDATE, reply);
    }

    public void SetEventId(string? id) => eventId = id;

    public void GetRankList(int type) => Ask<RankRewardVo>(
        "WorldBossService.getRankList",
        new() { ["id"] = eventId ?? "", ["type"] = Utils.IntToString(type) },
        reply => SendNotification(RankRewardMediator.SET_CONTENT, reply));

    [OpenWith(MapEntries.WorldBossRanking)]
    public static void ShowRanking(string? id)
    {
        Instance?.SetEventId(id);
        RankRewardMediator.Instance!.ToggleSelected = page => Instance?.GetRankList(page + 1);
        ApplicationFacade.Instance.SendNotification(RankRewardMediator.SHOW_VIEW, RankRewardMediator.WorldBossConfig());
    }

    [OpenWith(MapEntries.WorldBosses)]
    private static void OpenFromMap(string? id) => Instance?.GetWorldBoss(id, nameof(QuestPanelMediator));

    [OpenWith(MapEntries.WorldBossesOnWalk)]
    private static void OpenFromWalk(string? id) => Instance?.GetWorldBoss(id, QuestingMediator.NAME);

    [Fights(BattleKind.WorldBoss)]
    private static void Fight(BattleOrder order) => Instance?.Battle(order.Versus.boss!, order.DeckId, order.Failed);

    private static Dictionary<string, string?> BattleForm(BossItemVO boss, int deckId) => new()
    {
        ["battleId"] = Utils.IntToString(boss.battleId),
        ["source"] = "worldboss." + Utils.IntToString(boss.bossId),
        ["finder"] = Utils.IntToString(boss.finder),
        ["deckId"] = Utils.IntToString(deckId),
    };

    private Dictionary<string, string?> InCity() => new() { ["id"] = mId ?? "" };

    private Dictionary<string, string?> InCity(string name, int number) => new(InCity()) { [name] = Utils.IntToString(number) };
}
