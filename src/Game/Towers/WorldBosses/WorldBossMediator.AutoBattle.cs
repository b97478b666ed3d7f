namespace Game.Towers.WorldBosses;

// Several battles in a row against one boss, each after a count-down and none played back.
public partial class WorldBossMediator
{
    private const int SecondsBeforeBattle = 5;

    /// <summary>The boss whose button was pressed last.</summary>
    private WorldBossItemVO? m_autoBattleData;

    /// <summary>The boss of the auto battle, while one runs.</summary>
    private WorldBossItemVO? m_data;

    /// <summary>Battles to come after the present one.</summary>
    private int m_autoProcessTimes;

    private void HandleBattles(INotification notification)
    {
        switch (notification.Name, notification.Body)
        {
            case (ApplicationConstants.WORLD_BOSS_FIGHT_CLICK, WorldBossItemVO boss):
                m_autoBattleData = boss;
                view.ShowAutoBattle(true);
                break;
            case (ApplicationConstants.WORLD_BOSS_AUTO_BATTLE_UPDATE, PVEInfoVO { battle.IsWon: false }):
                view.topInfo.SetContent(isArena: false, bShowTicket: false);
                AutoBattleProcess(m_autoProcessTimes);
                break;
            case (ApplicationConstants.WORLD_BOSS_AUTO_BATTLE_UPDATE, _):
                HideAutoBattleProcess();
                break;
        }
    }

    private void OnEnterBattle(int times)
    {
        if (m_autoBattleData == null)
            return;
        if (times <= 1)
        {
            Meet(m_autoBattleData.battleId);
            return;
        }

        m_data = m_autoBattleData;
        view.ShowAutoBattleProcess(m_data);
        AutoBattleProcess(times);
    }

    private void AutoBattleProcess(int times)
    {
        if (m_data == null || times < 1)
        {
            HideAutoBattleProcess();
            return;
        }

        view.SetAutoProcessTimes(times);
        SendNotification("count_down_show", new CountDownVO(SecondsBeforeBattle, () => BattleCore(times)));
    }

    private void BattleCore(int times)
    {
        m_autoProcessTimes = times - 1;
        ItemProxy items = CommonProxyProvider.ItemProxy!;
        PlayerInfo player = PlayerInfoProxy.GetPlayerInfo()!;

        // Ordinary mana is spent first, and no flask is opened while it lasts.
        int cost = BattleCost.ManaFor(player.totalCost, m_data?.costLimit ?? 0);
        if (RecoveringPoints.ManaOf(player, QuestMode.EQM_Normal).Points >= cost)
        {
            Fight(hasMana: true);
            return;
        }

        bool canGoOn = player.curNBP >= cost || items.GetItemCount(UseItemConfirmationVO.nbpItemID) > 0;
        items.BuyAndUseBP(true, Fight, cost);
        if (!canGoOn)
            HideAutoBattleProcess();

        void Fight(bool hasMana)
        {
            if (hasMana && m_data != null)
                Bosses.DirectBattle(m_data, VersusAnimMediator.currentDeckId);
        }
    }

    private void HideAutoBattleProcess()
    {
        EndAutoBattle();
        if (isActive)
            SendNotification(ApplicationFacade.WORLD_BOSS_REFRESH);
    }

    private void EndAutoBattle()
    {
        if (m_data == null)
            return;
        (m_data, m_autoProcessTimes) = (null, 0);
        SendNotification("count_down_stop");
        view.ShowAutoBattleProcess(null);
    }
}
