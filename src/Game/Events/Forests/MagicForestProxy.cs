namespace Game.Events.Forests;

/// <summary>The magic forest: its party, the exploration and the raids on others who explore.</summary>
[StartupModel(77)]
public sealed class MagicForestProxy : BaseModuleProxy
{
    public const string FOREST_ONE = "forestOne", FOREST_TWO = "forestTwo", FOREST_THREE = "forestThree", FOREST_FOUR = "forestFour";

    private const int Minute = 60;

    private static readonly string[] forestTypeMap = [FOREST_ONE, FOREST_TWO, FOREST_THREE, FOREST_FOUR];

    public static MagicForestProxy Instance => ProxyManager.GetProxy<MagicForestProxy>()!;

    public MagicForestEntranceVO EntranceVO { get; private set; } = new();

    public ForestEnemiesVO PredatorVO { get; private set; } = new();

    public ForestExploreVO? CurForest => EntranceVO.CurrentForestPlayerInfo;

    public bool IsExploreFinished => CurForest?.FinishedTime < ApplicationProxy.GameTime;

    public bool IsPartyNotSaved => EntranceVO.isPartyNotSaved == 1;

    public bool IsTicketEnough => Ticket is not { IsItem: true } ticket || ItemProxy.IsItemEnough(ticket.subtype, ticket.count, showBuy: false);

    private BaseItemVO? Ticket => ItemHelper.GetBaseItemVoFromString(EntranceVO.config.ticket);

    private int RecoverySeconds => EntranceVO.config.timesRecoveryTime * Minute;

    /// <summary>The raids that are left.</summary>
    public int GetPredatorTimes() => EntranceVO.config.predatoryTimes - PredatorVO.forestBattle.total;

    /// <summary>The seconds until the next raid recovers.</summary>
    public long GetRefreshPredatorTime() => PredatorVO.forestBattle.recoverNumberTime + RecoverySeconds - ApplicationProxy.GameTime;

    public int GetBuyPredatorTimesGemsCount() => PredatorVO.nextSpendGem;

    public void ReqEnter() => Ask<MagicForestEntranceVO>(
        "ForestCollectService.getcollectInfo", [], EnterHandler, ModuleTransitionView.Hide);

    /// <summary>The party has come back, with more than it had found when it was last looked at.</summary>
    public void LoadExploration() => Ask<MagicForestEntranceVO>("ForestCollectService.getcollectInfo", [], reply =>
    {
        Take(reply);
        SendNotification(ApplicationConstants.MAGICFOREST_EXPLORE_ENTER, CurForest);
    });

    public void ReqRefreshExplore() => Ask<MagicForestEntranceVO>(
        "ForestCollectService.getcollectInfo", [], reply => SendNotification(ApplicationConstants.MAGICFOREST_TOTAL_REWARDS, reply));

    public void ReqEnterTheForest(int forest)
    {
        if (!IsTicketEnough)
            ConfirmationExtension.Tell("error.10965");
        else if (!CheckPartyInfo())
            Confirm("enchanted_forest.description.14", null, () => Explore(forestTypeMap[forest]));
    }

    public void ReqClaimReward() => Ask<BaseRewardsVO>("ForestCollectService.claimReward", InForest(), ClaimRewardHandler);

    public void ReqFindEnemies()
    {
        if (IsExploreFinished)
            ConfirmationExtension.Tell("error.10966");
        else
            Ask<ForestEnemiesVO>("ForestCollectService.enterBattle", InForest(), reply => FindEnemiesHandler(reply, rebuild: true));
    }

    public void ReqAttackTarget(string rivalId)
    {
        if (GetPredatorTimes() < 1)
        {
            ReqBuyPredatorTimes();
            return;
        }

        var raid = new Dictionary<string, string?>
        {
            ["rivalUid"] = rivalId, ["selfUid"] = ApplicationVO.uid, ["forestType"] = CurForest?.forestType,
        };
        Ask<MagicForestBattleResultVO>("ForestCollectService.battle", raid, reply =>
        {
            SendNotification(ApplicationConstants.MAGICFOREST_PREDATOR_REWARDS, reply.reward);
            SendNotification(ApplicationFacade.GET_PVP_BATTLE_INFO_OK, new PVPInfoVO { success = true, battle = reply.battle });
        });
    }

    public void ReqBuyPredatorTimes()
    {
        if (GetPredatorTimes() > 0)
            ConfirmationExtension.Tell("error.10959");
        else
            Confirm("error.10967", Utils.IntToString(GetBuyPredatorTimesGemsCount()), BuyRaid);
    }

    /// <param name="followUp">Where the player goes next; by default to the forest.</param>
    public void ReqSaveParty(string? deck, string? followUp) => Ask<BaseVO>("ForestCollectService.editParty", new() { ["deck"] = deck }, _ =>
    {
        EntranceVO.isPartyNotSaved = 0;
        if (followUp == null)
            EnterHandler(EntranceVO);
        else
            SendNotification(ApplicationFacade.SIDE_BAR_CLICK, followUp);
    });

    /// <summary>Opens the party screen on the forest's party, once the player's cards are loaded.</summary>
    public void ReqGetDeck() => Ask<GetCardsVO>("ForestCollectService.getForestCards", [], reply =>
    {
        CommonProxyProvider.DeckProxy?.FillSlots(reply.deck ?? []);
        SendNotification(ApplicationFacade.GET_DECK_FOREST);
    });

    /// <summary>Opens the party screen if no party is saved yet, and tells whether it did.</summary>
    public bool CheckPartyInfo()
    {
        if (!IsPartyNotSaved)
            return false;
        SendNotification(ApplicationConstants.MAGCIFOREST_EDIT_PARTY);
        return true;
    }

    /// <summary>Gives one raid back by the server's rule, without asking it.</summary>
    public void PredatorRefreshTimeUp()
    {
        if (PredatorVO.forestBattle is not { total: > 0 } raids)
            return;
        if (--raids.total > 0)
            raids.recoverNumberTime += RecoverySeconds;
        FindEnemiesHandler(PredatorVO, rebuild: false);
    }

    private static void Confirm(string key, string? parameter, Action agreed) =>
        ConfirmationExtension.GetConfirmationVO(key, parameter).SetOkClickHandler(agreed).ShowConfirmView();

    private Dictionary<string, string?> InForest(string? type = null) => new() { ["forestType"] = type ?? CurForest?.forestType };

    private void Explore(string type) => Ask<MagicForestEntranceVO>("ForestCollectService.setCollectInfo", InForest(type), reply =>
    {
        SoundHelper.PlaySFX(SoundName.FOREST_SETOUT);
        EntranceVO.forestPlayerInfo = reply.forestPlayerInfo;
        EnterHandler(EntranceVO);
    });

    private void BuyRaid() => Ask<ForestEnemiesVO>("ForestCollectService.spendGemTimes", [], reply =>
    {
        PredatorVO.forestBattle.total--;
        PredatorVO.nextSpendGem = reply.nextSpendGem;
        FindEnemiesHandler(PredatorVO, rebuild: false);
    });

    private void EnterHandler(MagicForestEntranceVO entrance)
    {
        Take(entrance);
        SendNotification(ApplicationConstants.MAGICFOREST_ENTER, entrance);
    }

    private void Take(MagicForestEntranceVO entrance)
    {
        entrance.Init();
        EntranceVO = entrance;
        if (CurForest is { } exploration)
            exploration.FinishedTime = exploration.updateStatuesTime + (entrance.config.collectTime + entrance.config.outputInterval) * Minute;
    }

    private void FindEnemiesHandler(ForestEnemiesVO rivals, bool rebuild)
    {
        PredatorVO = rivals;
        if (rebuild)
            rivals.Init();
        SendNotification(ApplicationConstants.MAGICFOREST_FIND_ENEMYS, rivals);
    }

    private void ClaimRewardHandler(BaseRewardsVO reply) => new GiftVO(ItemHelper.ConvertToBaseItemVoArray(reply.reward, merge: true) ?? [])
    {
        OnFinished = () =>
        {
            EntranceVO.forestPlayerInfo = null;
            EnterHandler(EntranceVO);
        },
    }.Show("home.event.3");
}
