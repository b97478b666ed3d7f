namespace Game.Events.Zodiacs;

[StartupModel(36), Battles, Destinations]
public class ZodiacProxy() : BaseProxy(NAME)
{
    public const string NAME = "ZodiacProxy";

    /// <summary>The star whose fight is being prepared.</summary>
    private ZodiacSealVO? mSealVO;

    public void RequestZodiacs() => Post<ZodiacsVO>(
        GenDic("CardService.getZodiac", "api/card/getzodiac.php"), reply => SendNotification(ApplicationFacade.MODULE_ZODIAC, reply));

    public void RequestZodiacSeal(string zodiac, string star)
    {
        Dictionary<string, string?> form = GenDic("CardService.getZodiacStar", "api/card/getzodiacstar.php");
        form["zod"] = zodiac;
        form["star"] = star;
        Post<ZodiacSealVO>(form, reply => SendNotification(ApplicationFacade.MODULE_ZODIAC_SEAL, reply));
    }

    /// <param name="args">The star's <see cref="ZodiacSealVO"/>.</param>
    public void GetVSInfo(params object?[] args)
    {
        mSealVO = args.FirstOrDefault() as ZodiacSealVO;
        VersusAnimMediator.StoreRequest(GetVSInfo, args);
        Dictionary<string, string?> form = GenDic("VSService.getVSInfo", "api/vs/getvsinfo.php");
        form["boss"] = OfSeal(seal => Utils.IntToString(seal.boss));
        Post<VersusVO>(form, OnGetVSInfo, VersusProxy.Failed);
    }

    public void Battle(int battleId, int finder, int deckId, ErrorCallBack? failed = null)
    {
        Dictionary<string, string?> form = GenDic("PVEService.battle", "api/pve/battle.php");
        form["zod"] = OfSeal(seal => Utils.IntToString(seal.id));
        form["star"] = OfSeal(seal => Utils.IntToString(seal.star));
        form["battleId"] = Utils.IntToString(battleId);
        form["finder"] = Utils.IntToString(finder);
        form["source"] = OfSeal(seal => FormattableString.Invariant($"zodiac.{seal.id}.{seal.star}"));
        form["deckId"] = Utils.IntToString(deckId);
        Post<PVEInfoVO>(form, OnBattle, failed);
    }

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
