namespace Game.Towers.WorldBosses;

// The ways into battle: one to watch, several in a row that run by themselves, and the abyss with its price.
public partial class WorldBossMediator
{
    private const int SecondsBeforeBattle = 5;

    [Hears(ApplicationConstants.WORLD_BOSS_FIGHT_CLICK)]
    private void AskForNumber(WorldBossItemVO boss) => ProxyManager.GetProxy<VersusProxy>()?.PriceChosenParty(boss.battleId, () =>
    {
        Undertake(new Choice(boss));
        view.ShowBattleCost(ManaFor(boss));
        view.ShowAutoBattle(true);
    });

    private void OnEnterBattle(int times)
    {
        if (undertaking is not Choice { Boss: var boss })
            return;
        if (times > 1)
        {
            CloseSearch();
            CountDown(new Series(boss, times));
        }
        else
        {
            Meet(boss.battleId);
        }
    }

    /// <summary>After a battle it would go on showing the boss as it was before.</summary>
    private void CloseSearch() => view.searchView.SetActive(false);

    private void CountDown(Series series)
    {
        Undertake(series);
        view.SetAutoProcessTimes(series.Left);
        SendNotification(ApplicationConstants.COUNT_DOWN_SHOW, new CountDownVO(SecondsBeforeBattle, FightNext));
    }

    private void FightNext()
    {
        if (undertaking is not Series series)
            return;
        Undertake(series with { Left = series.Left - 1 });
        var items = CommonProxyProvider.ItemProxy!;
        var player = PlayerInfoProxy.GetPlayerInfo()!;

        // Ordinary mana is spent first, and no flask is opened while it lasts.
        int cost = ManaFor(series.Boss);
        if (RecoveringPoints.ManaOf(player, QuestMode.EQM_Normal).Points >= cost)
        {
            Fight(hasMana: true);
            return;
        }

        bool canGoOn = RecoveringPoints.ManaOf(player, QuestMode.EQM_Nightmare).Points >= cost
            || items.GetItemCount(UseItemConfirmationVO.nbpItemID) > 0;
        items.BuyAndUseBP(true, Fight, cost);
        if (!canGoOn)
            EndSeries();

        void Fight(bool hasMana)
        {
            if (hasMana && undertaking is Series { Boss: var boss })
                Bosses.DirectBattle(boss, VersusAnimMediator.currentDeckId);
        }
    }

    /// <param name="reply">Null when there was no battle.</param>
    [Hears(ApplicationConstants.WORLD_BOSS_AUTO_BATTLE_UPDATE)]
    private void OnBattleOver(PVEInfoVO? reply)
    {
        bool isBeaten = reply is not { battle.IsWon: false };
        if (!isBeaten)
            view.topInfo.SetContent(isArena: false, bShowTicket: false);
        if (!isBeaten && undertaking is Series { Left: > 0 } series)
            CountDown(series);
        else
            EndSeries();
    }

    private void EndSeries()
    {
        if (undertaking is Series)
            Undertake(null);
        if (isActive)
            SendNotification(ApplicationFacade.WORLD_BOSS_REFRESH);
    }

    [Hears(ApplicationFacade.WORLD_BOSS_ABYSS)]
    private void AskForAbyss() => Bosses.GetAbyssBosses();

    [Hears(ApplicationFacade.WORLD_BOSS_ABYSS_OK)]
    private void ListAbyss(AbyssBossGetVO reply) => view.ShowList(WorldBossTab.Abyss, reply.boss);

    [Hears(ApplicationFacade.WORLD_BOSS_ABYSS_ENTER)]
    private void EnterAbyss(AbyssBossItemVO boss)
    {
        Undertake(new Descent(boss));
        if (MissingTickets(boss) > 0)
            new UseItemConfirmationVO("", boss.ticketId, boss.ticketCnt, bItemCanUse: false, BuyMissingTickets, UseItemType.NormalType).Ask();
        else
            SendNotification(ApplicationFacade.WORLD_BOSS_ABYSS_CHALLENGE);
    }

    // The prompt has named the price of the missing tickets only.
    private void BuyMissingTickets(bool buy)
    {
        if (buy && undertaking is Descent { Boss: var boss })
            CommonProxyProvider.ItemProxy!.BuyItems(
                boss.ticketId, MissingTickets(boss), ShopIndex.Items, ApplicationFacade.WORLD_BOSS_ABYSS_CHALLENGE);
    }

    [Hears(ApplicationFacade.WORLD_BOSS_ABYSS_CHALLENGE)]
    private void ChallengeAbyss()
    {
        if (undertaking is not Descent { Boss: var boss })
            return;
        view.UpdateTicket(known.ticketId);
        Bosses.AbyssBossChallenge(boss.worldBossId);
    }

    [Hears(ApplicationFacade.WORLD_BOSS_ABYSS_VS)]
    private void MeetInAbyss(AbyssBossChallengeVO reply) => Meet(reply.battleId);

    private static int MissingTickets(AbyssBossItemVO boss) => boss.ticketCnt - CommonProxyProvider.ItemProxy!.GetItemCount(boss.ticketId);

    /// <summary>A series sends the party that was chosen last for a battle.</summary>
    private static int ManaFor(WorldBossItemVO boss) => BattleCost.ManaFor(VersusAnimMediator.ChosenPartyCost, boss.costLimit);

    private void Meet(int battleId)
    {
        isOutdated = true;
        ProxyManager.GetProxy<VersusProxy>()?.EnterVersusBoss(battleId, VersusSource);
    }

    /// <summary>The overlay of a series shows and goes with it, and so does its count-down.</summary>
    private void Undertake(Undertaking? next)
    {
        (var last, undertaking) = (undertaking, next);
        if (next is Series series && last is not Series)
            view.ShowAutoBattleProcess(series.Boss);
        if (last is not Series || next is Series)
            return;
        SendNotification(ApplicationConstants.COUNT_DOWN_STOP);
        view.ShowAutoBattleProcess(null);
    }

    /// <summary>What the player is about to do with a boss.</summary>
    private abstract record Undertaking;

    /// <summary>The player is asked how many battles to fight.</summary>
    private sealed record Choice(WorldBossItemVO Boss) : Undertaking;

    /// <summary>Battles that run by themselves, each after a count-down and none played back.</summary>
    /// <param name="Left">Battles to come after the present one; during a count-down, with the next one.</param>
    private sealed record Series(WorldBossItemVO Boss, int Left) : Undertaking;

    /// <summary>A battle in the abyss, which may need more tickets first.</summary>
    private sealed record Descent(AbyssBossItemVO Boss) : Undertaking;
}
