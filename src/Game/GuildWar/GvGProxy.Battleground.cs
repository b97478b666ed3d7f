using System.Globalization;

namespace Game.GuildWar;

public partial class GvGProxy
{
    private const string BattlegroundAction = "GuildBaseService.getWarGuildBaseInfo";

    /// <summary>The rival of the last versus request.</summary>
    public string VersusRivalUID = "";

    // The classes of the lesson, whose answers are written beforehand.
    public int fteSelectClass;
    public int fteEnemyClass;

    /// <summary>The battleground as it was known when the last attack was answered.</summary>
    private GvGBattleGroundVO? beforeOutcome;

    /// <summary>The battleground as it came last.</summary>
    public GvGBattleGroundVO? BattleGroundVO { get; private set; }

    /// <summary>The battleground has come anew since the last attack, with all that this has changed.</summary>
    public bool KnowsOutcome => BattleGroundVO != beforeOutcome;

    /// <param name="CompletedData">1 to enter the battleground, 0 to refresh it in the background.</param>
    /// <param name="failed">A refresh was refused, or no answer came.</param>
    public void GetBattleGroundData(int CompletedData, Action? failed = null)
    {
        var form = new Dictionary<string, string?> { ["CompletedData"] = Utils.IntToString(CompletedData) };
        if (CompletedData == 0)
            Ask<GvGBattleGroundVO>(
                BattlegroundAction, form, reply => Keep(reply, ApplicationFacade.NOTIFICATION_REFRESH_GVG_BATTLE_GROUND_DATA_REPLY), failed,
                timeLimit: Patience, inBackground: true);
        else
            Ask<GvGBattleGroundVO>(BattlegroundAction, form, reply => Keep(reply, ApplicationFacade.NOTIFICATION_GVG_BATTLE_GROUND_DATA_REPLY));

        void Keep(GvGBattleGroundVO reply, string notification)
        {
            BattleGroundVO = reply;
            SendNotification(notification, reply);
        }
    }

    public void GetBattleBuildingInfo(int buildId, bool IsPlayerSide) => Ask<GvGBuildingDetailVO>(
        "GuildBaseService.getWarBuildInfo",
        new() { ["buildId"] = Utils.IntToString(buildId), ["status"] = IsPlayerSide ? "0" : "1" },
        reply => SendNotification(ApplicationFacade.MODULE_GVG_BATTLE_BUILDINFO, reply.buildInfo?.InCombat()));

    public void UseHealthPack() =>
        Ask<GvGUseHealthPackVO>("GVGService.useHealthPack", [], reply => SendNotification(ApplicationFacade.GVG_USE_HEALTH_PACK_REPLY, reply));

    public void GvGAttackBuilding(int index) =>
        Ask<GVGBattleInfoVO>("GVGService.battleBuild", new() { ["rivalBuildId"] = Utils.IntToString(index) }, reply =>
        {
            beforeOutcome = BattleGroundVO;
            if (TutorialState.AnswersForServer)
                reply.attackResult?.ownClass = fteSelectClass;
            SendNotification(ApplicationFacade.GVG_ATTACK_BUILDING_RESULT_ANIM, reply);
        });

    /// <param name="args">The rival's uid.</param>
    public void GvGEnterVersusPlayer(params object?[] args)
    {
        VersusAnimMediator.StoreRequest(GvGEnterVersusPlayer, args);
        VersusRivalUID = Convert.ToString(args[0], CultureInfo.InvariantCulture) ?? "";
        Ask<VersusVO>(
            "GVGService.getVSInfo", new() { ["rival"] = VersusRivalUID }, OnVersus, OnFailed,
            refusal => OnRefused(ApplicationFacade.GET_GVG_VERSUS_INFO_FAILD, refusal));
    }

    public void GvGBattle(string rival, int deckId) => Ask<GVGBattleInfoVO>(
        "GVGService.battle", new() { ["rival"] = rival, ["deckId"] = Utils.IntToString(deckId) }, OnBattle, OnFailed,
        refusal => OnRefused(ApplicationFacade.GET_GVG_BATTLE_INFO_FAILD, refusal));

    /// <param name="isAutoPopup">The player didn't ask, so a result without honours isn't shown.</param>
    public void GetGvGBattleResult(bool bIsFighting, bool isAutoPopup) =>
        Ask<GVGBattleResultVO>("GuildService.getGVGResult", new() { ["mid"] = bIsFighting ? "1" : "0" }, reply =>
        {
            if (reply.result is not { } result)
                return;
            SendNotification(ApplicationFacade.GVG_BATTLE_FINISHED, result);
            if (!isAutoPopup || result.myself?.honours?.Count > 0 || result.enemy?.honours?.Count > 0)
                SendNotification(
                    result.IsRunning ? ApplicationFacade.MODULE_GVG_MID_BATTLE_RESULT : ApplicationFacade.MODULE_GVG_BATTLE_RESULT, result);
        });

    /// <summary>The map had become the background of a fight, but none follows. It would lie behind other screens as well.</summary>
    private static void OnFailed()
    {
        MainContainer.SetFixedBackground(false);
        VersusProxy.Failed();
    }

    private void OnVersus(VersusVO reply)
    {
        reply.isGlobal = false;
        reply.isBattleground = true;
        if (TutorialState.AnswersForServer)
        {
            reply.gvgVSInfo = 1;
            reply.classInfo = new GvGVersusVO { selfClass = fteSelectClass, rivalClass = fteEnemyClass };
        }

        reply.FixData();
        SendNotification(ApplicationFacade.MODULE_VERSUS_ANIM, reply);
    }

    private void OnBattle(GVGBattleInfoVO reply)
    {
        beforeOutcome = BattleGroundVO;
        if (TutorialState.AnswersForServer)
        {
            reply.battle?.gvgBattle = new GvGVersusVO { selfClass = fteSelectClass, rivalClass = fteEnemyClass };
            reply.attackResult?.ownClass = fteSelectClass;
            reply.attackResult?.enemyClass = fteEnemyClass;
        }

        SendNotification(ApplicationFacade.GET_GVG_BATTLE_INFO_OK, reply);
    }

    private void OnRefused(string notification, BaseVO refusal) =>
        SendNotification(notification, new[] { Utils.IntToString(refusal.code), VersusRivalUID });
}
