namespace Game.Quests.Bosses;

// The fights against the bosses of the list and the computer's parties.
[Battles]
public partial class BossProxy
{
    private const string BattleAction = "PVEService.battle";

    public void Battle(int battleId, int finder, string? source, int bossId, int deckId, Action? failed = null) => Ask<PVEInfoVO>(
        BattleAction, BattleForm(battleId, finder, source, deckId), reply => OnBattle(reply, source, bossId), failed);

    public void BattleRobot(int battleId, int finder, string? source, int deckId, Action? failed = null) =>
        Ask<PVPInfoVO>(BattleAction, BattleForm(battleId, finder, source, deckId), OnRobotBattle, failed);

    /// <summary>Any request that is answered by a battle against a party of the computer.</summary>
    public void CustomBattle(string url, Dictionary<string, string?> parameters, ErrorCallBack? failed) =>
        DServerConnection.instance.Post<PVPInfoVO>(url, parameters, OnRobotBattle, failed);

    /// <summary>Sends the hits of the dot game.</summary>
    public void SubmitPoints(int battleId, int point, Action? failed = null) => Ask<SubmitPointsRetVO>(
        "PVEService.submitPoints",
        new()
        {
            ["battleId"] = Utils.IntToString(battleId),
            ["count"] = Utils.IntToString(point),
            ["totalClick"] = Utils.IntToString(DotsController.totalClick),
        },
        reply => SendNotification(ApplicationFacade.SUBMIT_POINTS_RETURN, reply),
        failed);

    /// <summary>Takes all bosses of this one's kind off the list that is kept here.</summary>
    public void RemoveBoss(BossItemVO boss)
    {
        if (bossListVO?.bossList is not { } bosses)
            return;

        bossListVO.bossList = [.. bosses.Where(other => other.bossId != boss.bossId)];
        if (bossListVO.bossList is [])
            bossListVO.bossList = null;
    }

    [Fights(BattleKind.Boss)]
    private static void FightBoss(BattleOrder order)
    {
        var boss = order.Versus.boss!;
        ProxyManager.GetProxy<BossProxy>()?.Battle(boss.battleId, boss.finder, boss.source, boss.bossId, order.DeckId, order.Failed);
    }

    [Fights(BattleKind.Robot)]
    private static void FightRobot(BattleOrder order)
    {
        var robot = order.Versus.robotBoss!;
        ProxyManager.GetProxy<BossProxy>()?.BattleRobot(robot.battleId, robot.finder, "quest", order.DeckId, order.Failed);
    }

    private static Dictionary<string, string?> BattleForm(int battleId, int finder, string? source, int deckId) => new()
    {
        ["battleId"] = Utils.IntToString(battleId),
        ["finder"] = Utils.IntToString(finder),
        ["source"] = source,
        ["deckId"] = Utils.IntToString(deckId),
    };

    private void OnRobotBattle(PVPInfoVO reply) => SendNotification(ApplicationFacade.GET_BATTLE_ROBOT_INFO_OK, reply);

    private void OnBattle(PVEInfoVO reply, string? source, int bossId)
    {
        reply.source = source;
        SendNotification(ApplicationFacade.GET_BATTLE_INFO_OK, reply);
        if (reply.cityCompleting)
            SendNotification(ApplicationFacade.NOTIFICATION_INTERSTITIAL_ADS_TYPE, INTERSTITIALADS_TRIGGERTYPE.Completing_City);
        SocialEventLogger.logEvent("quest_boss_battle", 1, new() { ["uid"] = PlayerInfoProxy.GetPlayerInfo()?.uid, ["bossId"] = bossId });
    }
}
