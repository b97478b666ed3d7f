namespace Game.GuildWar.Walks;

/// <summary>Sends the requests of a walk through a rival's building.</summary>
[StartupModel(51)]
public sealed class GVGQuestProxy() : Proxy(NAME)
{
    public const string NAME = "GVGQuestProxy";

    private readonly GVGQuestInfo mGvgQuestInfo = new();

    public static GVGQuestProxy? Instance => ProxyManager.GetProxy<GVGQuestProxy>();

    public void EnterQuest(GvGBuildingVO building)
    {
        mGvgQuestInfo.mBuildVo = building;
        Ask<GvGQuestEnterVO>("GVGService.enterBuilding", new() { ["tarBuilding"] = Utils.IntToString(building.id) }, reply =>
        {
            mGvgQuestInfo.mEnterVo = reply;
            SendNotification(ApplicationFacade.GVG_QUEST_ENTER, mGvgQuestInfo);
        });
    }

    /// <param name="ticket">Comes back in the reply, so that a late one isn't taken for the next step's.</param>
    public void Move(string id, int ticket) =>
        Ask<GvGQuestMoveVO>("GVGService.move", new() { ["tarBuilding"] = id }, inBackground: true, isSentAgain: true, answered: reply =>
        {
            reply.ticket = ticket;
            SendNotification(ApplicationFacade.GVG_QUEST_MOVE_REPLY, reply);
        });

    public void RequestMaterial() => Ask<RequestMaterialVO>(
        "GuildService.getMyMaterials", [], reply => SendNotification(ApplicationFacade.GVG_BATTLE_MATERIAL_UPDATE, reply.myMaterials));
}
