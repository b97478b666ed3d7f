namespace Game.GuildWar;

/// <summary>The guild's base and the war on the battleground.</summary>
[StartupModel(49)]
public partial class GvGProxy() : Proxy(NAME)
{
    public const string NAME = "GvGProxy";

    public void EnterGvGBase() => SideBarClickCommand.Open("module_gvgBase", null);

    public void GetBattleGroundData(int CompletedData) => SideBarClickCommand.Open("notification_gvg_battle_ground_data_reply", null);

    public void SelectTime(string itemId) => DServerConnection.instance.Post<GvGGetTimeVO>(
        "api/guild/selectgvgtime.php",
        new Dictionary<string, string?> { ["action"] = "GuildService.selectGVGTime", ["timeId"] = itemId },
        reply => SendNotification(ApplicationFacade.GVG_SELECT_TIME_REPLY, reply));
}
