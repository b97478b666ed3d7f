namespace Game.Towers.Floors;

/// <summary>The requests of a floor. Steps are collected here and go to the server with the next request.</summary>
[StartupModel(48), Battles, Destinations]
public sealed class BossTowerMapProxy() : Proxy(NAME)
{
    public const string NAME = "BossTowerMapProxy";

    private const int Tower = BossTowerMapConfig.towerId, FirstFloor = 1;

    private int floorId;

    // The steps that the server hasn't seen: where they began, where they lead, and how many they are.
    private int from;
    private int to;
    private int count;

    public static BossTowerMapProxy? Instance => ProxyManager.GetProxy<BossTowerMapProxy>();

    /// <summary>The last steps that were sent went alone, without anything to open or fight.</summary>
    public bool SentOnlySteps { get; private set; }

    public void SetTo(int cell) => to = cell;

    public void IncreaseCount() => count++;

    public void Enter(int floor) => AskMasked<BossTowerMapEnterVO>("TowerService.enter", Form(("floorId", floor)), reply =>
    {
        floorId = reply.floorId;
        ResetMove(reply.playerIndex);
        SendNotification(ApplicationFacade.TOWER_MAP_UPDATE_LIMIT, FormattableString.Invariant($"{floorId}.{reply.limit}"));
        SendNotification(ApplicationFacade.NOTIFICATION_BOSS_TOWER_MAP_ENTER_REPLY, reply);
    });

    /// <param name="skipcheck">Ask even without steps, to learn the endurance.</param>
    public void Move(int endurance, bool skipcheck, uint[] explored)
    {
        if (!skipcheck && count == 0)
            return;
        Ask<BossTowerMapInteractVO>("TowerService.interact", WalkForm(to, null, endurance, explored), reply =>
        {
            ResetMove(reply.playerIndex);
            SendNotification(ApplicationFacade.NOTIFICATION_BOSS_TOWER_MAP_INTERACT_REPLY, reply);
        });
    }

    public void Interact(int cell, int target, int endurance, uint[] explored) =>
        AskMasked<BossTowerMapInteractVO>("TowerService.interact", WalkForm(cell, target, endurance, explored), reply => OnInteracted(reply, target));

    /// <param name="args">The floor's id, the foe's cell and the background.</param>
    public void GetVSInfo(params object?[] args)
    {
        VersusAnimMediator.StoreRequest(GetVSInfo, args);
        Ask<VersusVO>("TowerService.getVSInfo", Form(("floorId", (int)args[0]!), ("target", (int)args[1]!)), Open, VersusProxy.Failed);

        void Open(VersusVO reply)
        {
            if (reply.bosstower is { } foe)
                (foe.versusBg, foe.cost) = (args[2] as string, CostOf(foe));
            reply.FixData();
            SendNotification(ApplicationFacade.MODULE_VERSUS_ANIM, reply);
            SendNotification(ApplicationFacade.NOTIFICATION_BOSS_TOWER_MAP_GETVS_REPLY, reply);
        }
    }

    public void Battle(int floor, int target, string? battlebg, int deckId, Action failed)
    {
        Ask<PVEInfoVO>("TowerService.battle", BattleForm(floor, target, deckId), Play, failed);

        void Play(PVEInfoVO reply)
        {
            TakeStanding(reply.bossTowerMapInfo, battlebg);
            reply.source = "bosstower";
            SendNotification(ApplicationFacade.GET_BATTLE_INFO_OK, reply);
            SendNotification(ApplicationFacade.NOTIFICATION_BOSS_TOWER_MAP_BATTLE_REPLY, reply);
        }
    }

    public void BattleRobot(int floor, int target, string? battlebg, int deckId, Action failed)
    {
        AskMasked<PVPInfoVO>("TowerService.battle", BattleForm(floor, target, deckId), Play, failed);

        void Play(PVPInfoVO reply)
        {
            TakeStanding(reply.bossTowerMapInfo, battlebg);
            SendNotification(ApplicationFacade.GET_BATTLE_ROBOT_INFO_OK, reply);
            SendNotification(ApplicationFacade.NOTIFICATION_BOSS_TOWER_MAP_BATTLE_ROBOT_REPLY, reply);
        }
    }

    public void Exit(int endurance) =>
        AskMasked<BossTowerMapExitVO>("TowerService.exitFloor", Form(("floorId", floorId), ("endurance", endurance)), reply =>
        {
            SendNotification(ApplicationFacade.TOWER_MAP_UPDATE_STAR_COUNT, reply.starCount);
            SendNotification(ApplicationFacade.NOTIFICATION_BOSS_TOWER_MAP_EXIT_REPLY, reply);
        });

    private static int CostOf(BossTowerMapVersusVO foe)
    {
        var data = GDSProxy.Instance;
        return data.GetBossTowerMap(Tower, foe.floorId)?.map?.ElementAtOrDefault(foe.target) is { } cell
            ? data.GetBossTowerMapEvent(cell.eventID)?.cost ?? 0
            : 0;
    }

    [GoTo(ApplicationFacade.MODULE_BOSS_TOWER_MAP)]
    private static void EnterFromHome() => Instance?.Enter(FirstFloor);

    [Fights(BattleKind.TowerBoss)]
    private static void FightBoss(BattleOrder order)
    {
        var foe = order.Versus.bosstower!;
        Instance?.Battle(foe.floorId, foe.target, GDSProxy.Instance.GetBossTowerBattleBg(Tower, foe.floorId), order.DeckId, order.Failed);
    }

    [Fights(BattleKind.TowerRobot)]
    private static void FightRobot(BattleOrder order)
    {
        var foe = order.Versus.bosstower!;
        Instance?.BattleRobot(foe.floorId, foe.target, GDSProxy.Instance.GetBossTowerVSBg(Tower, foe.floorId), order.DeckId, order.Failed);
    }

    private static Dictionary<string, string?> Form(params IEnumerable<(string Name, int Value)> numbers) =>
        numbers.Select(static number => (number.Name, (string?)Utils.IntToString(number.Value))).ToDictionary();

    private static Dictionary<string, string?> BattleForm(int floor, int target, int deckId) =>
        Form(("floorId", floor), ("target", target), ("deckId", deckId));

    /// <summary>
    /// The screen is dimmed until the request has ended, in whichever way. A refusal may have opened a refill by then, whose own mask stays.
    /// </summary>
    private static void AskMasked<T>(string action, Dictionary<string, string?> parameters, Action<T> answered, Action? failed = null)
        where T : BaseVO
    {
        Dim(true);
        Ask<T>(action, parameters, OnAnswer, (() => Dim(false)) + failed);

        void OnAnswer(T reply)
        {
            Dim(false);
            answered(reply);
        }

        static void Dim(bool isDim) => MainContainer.ShowScreenMaskWithCounter(NAME, isDim, _alpha: 0.6f);
    }

    private Dictionary<string, string?> WalkForm(int cell, int? target, int endurance, uint[] explored)
    {
        SentOnlySteps = target == null;
        (string, int)[] aim = target is { } touched ? [("target", touched)] : [];
        var form = Form([("floorId", floorId), ("from", from), ("to", cell), .. aim, ("count", count), ("endurance", endurance)]);
        form["checkData"] = string.Join(',', explored);
        return form;
    }

    private void ResetMove(int playerIndex) => (from, to, count) = (playerIndex, playerIndex, 0);

    private void TakeStanding(BossTowerMapBattleVO? standing, string? background)
    {
        if (standing == null)
            return;
        standing.battleBg = background;
        ResetMove(standing.playerIndex);
    }

    private void OnInteracted(BossTowerMapInteractVO reply, int target)
    {
        ResetMove(reply.playerIndex);
        switch (reply.type)
        {
            case BossTowerMapInteractType.exit when reply.state is { } state && state.treasureNum == state.treasureNumMax
                && state.bossNum == state.bossNumMax:
                Exit(TowerMapTopBar.endurance);
                break;
            case BossTowerMapInteractType.exit:
                SendNotification(ApplicationFacade.NOTIFICATION_BOSS_TOWER_MAP_ASK_EXIT);
                break;
            case BossTowerMapInteractType.chest:
                SendNotification(ApplicationFacade.NOTIFICATION_TOWER_MAP_SHOW_EXTRA_REWARD, reply);
                break;
            case BossTowerMapInteractType.boss or BossTowerMapInteractType.robot:
                GetVSInfo(floorId, target, GDSProxy.Instance.GetBossTowerVSBg(Tower, floorId));
                break;
        }

        SendNotification(ApplicationFacade.NOTIFICATION_BOSS_TOWER_MAP_INTERACT_REPLY, reply);
    }
}
