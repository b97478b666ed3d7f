namespace Game.Events.Zodiacs;

[StartupModel(36), Battles, Destinations]
public sealed class ZodiacProxy() : Proxy(NAME)
{
    public const string NAME = "ZodiacProxy";

    /// <summary>The star whose fight is being prepared.</summary>
    private ZodiacSealVO? mSealVO;

    public void RequestZodiacs() => Ask<ZodiacsVO>(
        "CardService.getZodiac", [], reply => SendNotification(ApplicationFacade.MODULE_ZODIAC, reply));

    public void RequestZodiacSeal(string zodiac, string star) => Ask<ZodiacSealVO>(
        "CardService.getZodiacStar",
        new() { ["zod"] = zodiac, ["star"] = star },
        reply => SendNotification(ApplicationFacade.MODULE_ZODIAC_SEAL, reply));

    /// <param name="args">The star's <see cref="ZodiacSealVO"/>.</param>
    public void GetVSInfo(params object?[] args)
    {
        mSealVO = args.FirstOrDefault() as ZodiacSealVO;
        VersusAnimMediator.StoreRequest(GetVSInfo, args);
        string boss = OfSeal(seal => Utils.IntToString(seal.boss));
        Ask<VersusVO>("VSService.getVSInfo", new() { ["boss"] = boss }, OnGetVSInfo, VersusProxy.Failed);
    }

    public void Battle(int battleId, int finder, int deckId, Action? failed = null) => Ask<PVEInfoVO>(
        "PVEService.battle",
        new()
        {
            ["zod"] = OfSeal(seal => Utils.IntToString(seal.id)),
            ["star"] = OfSeal(seal => Utils.IntToString(seal.star)),
            ["battleId"] = Utils.IntToString(battleId),
            ["finder"] = Utils.IntToString(finder),
            ["source"] = OfSeal(seal => FormattableString.Invariant($"zodiac.{seal.id}.{seal.star}")),
            ["deckId"] = Utils.IntToString(deckId),
        },
        OnBattle,
        failed);

    [GoTo(ApplicationFacade.MODULE_ZODIAC)]
    private static void Enter() => ProxyManager.GetProxy<ZodiacProxy>()?.RequestZodiacs();

    [Fights(BattleKind.Zodiac)]
    private static void Fight(BattleOrder order) =>
        ProxyManager.GetProxy<ZodiacProxy>()?.Battle(order.Versus.boss!.battleId, order.Versus.boss.finder, order.DeckId, order.Failed);

    private string OfSeal(Func<ZodiacSealVO, string> text) => mSealVO == null ? "" : text(mSealVO);

    private void OnGetVSInfo(VersusVO reply)
    {
        reply.isZodiacSeal = true;
        reply.FixData();
        SendNotification(ApplicationFacade.MODULE_VERSUS_ANIM, reply);
    }

    private void OnBattle(PVEInfoVO reply)
    {
        if (reply.battle is { IsWon: true })
            SendNotification(ApplicationFacade.MODULE_ZODIAC_SEAL_DONE, mSealVO);
        SendNotification(ApplicationFacade.GET_BATTLE_INFO_OK, reply);
    }
}
