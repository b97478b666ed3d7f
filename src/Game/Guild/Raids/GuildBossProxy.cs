namespace Game.Guild.Raids;

/// <summary>Sends the requests of a guild's raids. It keeps nothing: each reply goes to its screen.</summary>
[StartupModel(32)]
public sealed class GuildBossProxy() : Proxy(NAME)
{
    public const string NAME = "GuildBossProxy";

    public static GuildBossProxy? Instance => ProxyManager.GetProxy<GuildBossProxy>();

    public void GetGuildBossList(string? id) =>
        Ask<GuildBossList>("GuildService.getGuildBoss", new() { ["id"] = id }, reply => SendNotification(ApplicationFacade.GUILD_BOSS_LIST, reply));

    /// <param name="failed">Runs after a refusal and when no answer comes.</param>
    public void UnleashBoss(GuildBossVO vo, Action? failed = null) =>
        Ask<ViewBossVO>("GuildService.unleashBoss", new() { ["bossId"] = Utils.IntToString(vo.bossId) }, ShowRaid, failed);

    public void ViewBoss(int battleId, Action? failed = null) => Ask<ViewBossVO>("GuildService.viewBoss", Of(battleId), ShowRaid, failed);

    /// <param name="continueFight">1 goes on from the fight that was just lost.</param>
    public void FightBoss(ViewBossVO bossVO, ChildBossVO childVO, int continueFight, Action? failed = null)
    {
        var form = Of(bossVO.battle!.boss!.battleId);
        form["childId"] = Utils.IntToString(childVO.childId);
        form["continue"] = Utils.IntToString(continueFight);
        Ask<GuildBossBattle>("GuildService.battle", form, ShowFight, failed);
    }

    public void GetResult(int battleId, Action? failed = null) => Ask<GuildBossResult>(
        "GuildService.viewResult",
        Of(battleId),
        reply =>
        {
            reply.FixData();
            SendNotification(ApplicationFacade.MODULE_GUILD_BOSS_RESULT, reply);
        },
        failed);

    public void RollDice(int battleId) => Ask<GuildBossResult>("GuildService.roll", Of(battleId), reply =>
    {
        reply.isRoll = true;
        SendNotification(ApplicationFacade.MODULE_GUILD_BOSS_RESULT, reply);
    });

    private static Dictionary<string, string?> Of(int battleId) => new() { ["battleId"] = Utils.IntToString(battleId) };

    private void ShowRaid(ViewBossVO reply) => SendNotification(ApplicationFacade.MODULE_GUILD_BOSS, reply);

    private void ShowFight(GuildBossBattle reply)
    {
        SendNotification(ApplicationFacade.MODULE_GUILD_BOSS_BATTLE, reply);
    }
}
