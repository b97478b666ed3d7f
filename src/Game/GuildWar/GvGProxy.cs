using System.Globalization;

namespace Game.GuildWar;

/// <summary>The guild's base and the war on the battleground. This half has the base.</summary>
[StartupModel(49)]
public sealed partial class GvGProxy() : Proxy(NAME)
{
    public const string NAME = "GvGProxy";

    /// <summary>Seconds after which a request that nobody waits for counts as lost.</summary>
    private const float Patience = 20;

    private const int Thousand = 1000;

    public static GvGProxy? Instance => ProxyManager.GetProxy<GvGProxy>();

    /// <summary>The base as it came last.</summary>
    public GvGEnterBaseVO? BaseVO { get; private set; }

    /// <summary>999, 1k, 12.3k.</summary>
    public static string wrapThousandsNum(int num) =>
        num < Thousand ? Utils.IntToString(num) : Math.Round(num / (decimal)Thousand, 1).ToString("0.#", CultureInfo.InvariantCulture) + "k";

    public void EnterGvGBase() => Ask<GvGEnterBaseVO>("GuildBaseService.getGuildBaseInfo", [], reply =>
    {
        MainContainer.instance?.loadGvGPrefabs();
        SendNotification(ApplicationFacade.MODULE_GVG_BASE, reply);
        BaseVO = reply;
    });

    /// <summary>Asks for the record of an open base: its wars, and when the next one begins.</summary>
    public void LookAtBase(Action<GvGEnterBaseVO> show) => Ask<GvGEnterBaseVO>("GuildBaseService.getGuildBaseInfo", [], reply => show(reply));

    /// <param name="failed">The layout was refused, or no answer came.</param>
    public void MoveBuildings(IEnumerable<GvGMoveBuildingVO> moves, Action failed) => Ask<BaseVO>(
        "GuildBaseService.saveBase",
        new() { ["baseInfo"] = string.Concat(moves.Select(move => move + ",")) },
        failed: failed,
        timeLimit: Patience,
        inBackground: true);

    public void GetBuildingInfo(int buildId) => Ask<GvGBuildingDetailVO>(
        "GuildBaseService.getBuildInfo",
        new() { ["buildId"] = Utils.IntToString(buildId) },
        reply => SendNotification(ApplicationFacade.MODULE_GVG_BUILDINFO, reply.buildInfo));

    public void AdjustBuildingPlayers(int index, int playerId, bool isAttack, bool isAdd) => Ask<GvGBuildingDetailVO>(
        "GuildBaseService.playerIntoBuild",
        new()
        {
            ["index"] = Utils.IntToString(index),
            ["playerId"] = Utils.IntToString(playerId),
            ["slotType"] = isAttack ? "0" : "1",
            ["status"] = isAdd ? "0" : "1",
        },
        reply => SendNotification(ApplicationFacade.MODULE_GVG_BUILDADJUST, reply.buildInfo));

    public void GvGGetGuildMembers(int index, int slotType) => Ask<GvGEditMembersVO>(
        "GuildBaseService.getGuildMembers",
        new() { ["index"] = Utils.IntToString(index), ["slotType"] = Utils.IntToString(slotType) },
        reply => SendNotification(ApplicationFacade.MODULE_GVG_EDITMEMBERS, reply));

    public void EnterBuildingUpgrade(int bid) => Ask<GvGEnterBuildingUpgradeVO>(
        "DonateService.getUpgrades",
        new() { ["buildId"] = Utils.IntToString(bid) },
        reply => SendNotification(ApplicationFacade.MODULE_GVG_BASE_UPGRADE, reply));

    public void EnterDonate(int buildingID, int donateId) => Ask<GvGEnterDonate>(
        "DonateService.getOneUpgrade",
        new() { ["buildId"] = Utils.IntToString(buildingID), ["donateId"] = Utils.IntToString(donateId) },
        reply => SendNotification(ApplicationFacade.MODULE_GVG_DONATE, reply));

    /// <summary>Sends the amounts that are chosen in these rows; nothing when there are none.</summary>
    public void Donate(IEnumerable<GvGDonateItem> itemList, int buildingID, int donateId)
    {
        List<GvGDonateItem> chosen = [.. itemList.Where(row => row.Amount > 0 && (row.itemVO.IsGold || row.itemVO.extra is { IsItem: true }))];
        if (chosen.Count == 0)
            return;

        var form = new Dictionary<string, string?>
        {
            ["items"] = string.Join(',', chosen
                .Where(row => !row.itemVO.IsGold)
                .Select(row => FormattableString.Invariant($"{row.itemVO.extra!.subtype}:{row.Amount}"))),
            ["buildId"] = Utils.IntToString(buildingID),
            ["donateId"] = Utils.IntToString(donateId),
        };
        if (chosen.Find(row => row.itemVO.IsGold) is { } gold)
            form["gold"] = Utils.IntToString(gold.Amount);
        Ask<GvGEnterDonate>("DonateService.doDonate", form, reply => SendNotification(ApplicationFacade.GVG_DONATE_REPLY, reply));
    }

    public void EnterSelectTime() =>
        Ask<GvGGetTimeVO>("GuildService.getGVGTimeinfo", [], reply => SendNotification(ApplicationFacade.MODULE_GVG_SELECT_TIME, reply));

    public void SelectTime(string itemId) => Ask<GvGGetTimeVO>(
        "GuildService.selectGVGTime", new() { ["timeId"] = itemId }, reply => SendNotification(ApplicationFacade.GVG_SELECT_TIME_REPLY, reply));
}
