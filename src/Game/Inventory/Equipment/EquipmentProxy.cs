namespace Game.Inventory.Equipment;

/// <summary>Keeps the player's equipment and asks the server to fit, upgrade, resolve and sacrifice it.</summary>
[StartupModel(53)]
public sealed class EquipmentProxy() : Proxy(NAME)
{
    public const string NAME = "EquipmentProxy";
    public const int CommonMaterial = 10080;
    public const int RareMaterial = 10081;

    public const int MostTorches = 9;

    /// <summary>The fitting that the server has, or is about to get.</summary>
    private string? saved;

    /// <summary>The fitting that the server has refused last. Every way out saves first, so the second refusal lets the player go.</summary>
    private string? refusedBefore;

    /// <summary>The latest list; empty before the first. The equipment screen changes what is fitted in place.</summary>
    public PlayersEquipmentsVO PlayersEquipments { get; private set; } = new();

    public static EquipmentProxy Instance => ProxyManager.GetProxy<EquipmentProxy>()!;

    public EquipmentSacrifyData EquipSacrifydata =>
        new() { vo = ClassAttributes, mEnable = Fitted.Count() >= (int)EquipmentPart.EP_Max && ClassAttributes.torch < MostTorches };

    /// <summary>Suppress and resist after one more sacrifice.</summary>
    public EquipmentSacrifyData EquipNextSacrifydata
    {
        get
        {
            var now = ClassAttributes;
            float scale = now.torch < MostTorches ? GDSProxy.Instance.gdsVO!.equipSacrifyScale!.num1 : 0;
            GetFittedAttri(out int resistance, out int restriction);
            return new EquipmentSacrifyData { vo = new() { resist = now.resist + Kept(resistance), suppress = now.suppress + Kept(restriction) } };

            int Kept(int sum) => (int)MathF.Round(scale * sum, MidpointRounding.AwayFromZero);
        }
    }

    public EquipmentCleanUpData EquipCleanUpdata => new() { vo = ClassAttributes, mEnable = ClassAttributes.torch > 0 };

    private EquipmentSacrifyBaseVO ClassAttributes => PlayersEquipments.classAttr ?? new EquipmentSacrifyBaseVO();

    private IEnumerable<EquipmentData> Fitted => (PlayersEquipments.equips ?? []).Where(piece => piece.IsFitted(PlayersEquipments.PlayerClass));

    /// <summary>What the fitted pieces give together.</summary>
    public void GetFittedAttri(out int resistance, out int restriction)
    {
        resistance = Fitted.Sum(piece => piece.LevelInfo?.resist ?? 0);
        restriction = Fitted.Sum(piece => piece.LevelInfo?.suppress ?? 0);
    }

    /// <param name="requestModule">Where to go with the list; by default to the equipment screen.</param>
    public void RequestPlayersEquipments(string requestModule = "") =>
        Ask<PlayersEquipmentsVO>("EquipmentService.getEquips", [], reply => TakeList(reply, requestModule));

    /// <summary>Saves what is fitted, then goes on like <see cref="RequestPlayersEquipments"/>.</summary>
    public void RequestFitEquipments(string requestModule)
    {
        var fitting = Fitting();
        Ask<PlayersEquipmentsVO>("EquipmentService.upPartyEquip", fitting, reply => TakeList(reply, requestModule), refused: _ =>
        {
            if (fitting["gid"] == refusedBefore)
            {
                saved = refusedBefore;
                SendNotification(ApplicationFacade.SIDE_BAR_CLICK, requestModule);
            }

            refusedBefore = fitting["gid"];
        });
    }

    /// <summary>Saves what is fitted, if that has changed, and leaves the screen as it is.</summary>
    public void KeepFitted()
    {
        var fitting = Fitting();
        if (fitting["gid"] == saved)
            return;
        saved = fitting["gid"];
        Ask<PlayersEquipmentsVO>("EquipmentService.upPartyEquip", fitting, static _ => { });
    }

    public void RequestUpgradeEquipment(int gid, int commonUsed, int rareUsed)
    {
        if (commonUsed == 0 && rareUsed == 0)
            return;
        var upgrade = new Dictionary<string, string?>
        {
            ["gid"] = Utils.IntToString(gid),
            ["deltaCommonProgress"] = Utils.IntToString(commonUsed),
            ["deltaRareProgress"] = Utils.IntToString(rareUsed),
        };
        Ask<EquipmentUpgradeVO>("EquipmentService.upgradeEquip", upgrade, reply =>
        {
            if (reply.equ is not { } piece)
                return;
            piece.fixData();
            piece.belongsToCurrentClass = piece.equipClass == PlayersEquipments.PlayerClass;
            SendNotification(ApplicationFacade.MODULE_EQUIPMENT_UPGRADE_REPLY, reply);
        });
    }

    public void RequestResolve(IEnumerable<int> equipsGIDs) => Ask<PlayersEquipmentsVO>("EquipmentService.resolveEquip", Pieces(equipsGIDs), reply =>
    {
        PlayersEquipments.ResolveEquipment(reply);
        reply.ResolveGotMaterialA = PlayersEquipments.ResolveGotMaterialA;
        reply.ResolveGotMaterialB = PlayersEquipments.ResolveGotMaterialB;
        SendNotification(ApplicationFacade.NOTIFICATION_EQUIPMENT_RESOLVE_REPLY, reply);
    });

    /// <param name="succeeded">The reply brings no list, so the stored one is out of date from then on.</param>
    public void RequestSacrify(Action? succeeded = null) => Ask<BaseVO>("EquipmentService.strengthenEquip", Fitting(), _ =>
    {
        succeeded?.Invoke();
        EquipmentSacrifyResultView.Show(
            EquipSacrifydata, EquipNextSacrifydata, () => SendNotification(ApplicationFacade.MODULE_EQUIPMENT_SACRIFY_MANUAL_CLOSE, true));
    });

    public void RequestCleanUp() => Ask<EquipmentCleanUpVO>("EquipmentService.decomposeEquip", Fitting(), _ => ConfirmationExtension
        .GetConfirmationVOWithOneButton("eq.clear.shardsReturn", Utils.IntToString(ClassAttributes.RawMaterialA))
        .SetConfirmCallBack(_ => SendNotification(ApplicationFacade.MODULE_EQUIPMENT_CLEANUP_CLOSE, true))
        .ShowConfirmView());

    private Dictionary<string, string?> Fitting() => Pieces(Fitted.Select(piece => piece.gid));

    private static Dictionary<string, string?> Pieces(IEnumerable<int> gids) =>
        new() { ["gid"] = string.Concat(gids.Select(gid => Utils.IntToString(gid) + ",")) };

    private void TakeList(PlayersEquipmentsVO list, string requestModule)
    {
        list.fixData();
        if (list.RawMaterialA < 0)
            list.RawMaterialA = PlayersEquipments.RawMaterialA;
        if (list.RawMaterialB < 0)
            list.RawMaterialB = PlayersEquipments.RawMaterialB;
        PlayersEquipments = list;
        (saved, refusedBefore) = (Fitting()["gid"], null);
        if (list.classAttr == null)
            Log.Error("the classAttr is null from server");
        SendNotification(ApplicationFacade.SIDE_BAR_CLICK, requestModule.Length > 0 ? requestModule : ApplicationFacade.MODULE_EQUIPMENT_FIT);
    }
}
