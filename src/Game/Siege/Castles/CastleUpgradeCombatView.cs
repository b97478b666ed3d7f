using Use = Game.Siege.Castles.CastleDefenseItemView.Use;

namespace Game.Siege.Castles;

/// <summary>A castle's defences as its owners build them, as its defenders watch them, and as attackers meet them wave by wave.</summary>
public sealed class CastleUpgradeCombatView : Component
{
    /// <summary>A combat whose time is up is asked for again no sooner than this.</summary>
    private const int ShortestWait = 5;

    /// <summary>Wall, gate and troops.</summary>
    public List<CastleDefenseItemView> defenseItems = [];

    public CastleDefenseItemView garrisonView = null!;
    public CastleDefenseItemView bossFight = null!;
    public ViewObject waveBanner = null!;
    public Label waveTitle = null!;
    public CountDown stateTimer = null!;

    /// <summary>The attack that the player has watched last, unless they were told of its end.</summary>
    private (int CastleId, int Wave) watched;

    public event Action<DefenseItemType>? Tapped;
    public event Action? TimeUp;

    public void ShowUpgradeView(CastleInfoVO castle)
    {
        Begin(castle, "castle.view.garrison", Use.Upgrade);
        if (castle.ownGuild != 0 && castle.ownGuild == castle.playerGuildId)
            ShowItems(castle, _ => Use.Upgrade);
    }

    public void ShowMyselfCombatStatusView(CastleInfoVO castle)
    {
        Begin(castle, "castle.view.guard", castle.curCombatLevel == 1 ? Use.Upgrade : Use.Barred);
        ShowItems(castle, _ => Use.None);
        bossFight.Show(Use.None);
        bossFight.ShowHealth(castle.defenseVo.bossCurHp, castle.defenseVo.bossMaxHp);
    }

    public void ShowCombatView(CastleInfoVO castle)
    {
        int wave = Math.Clamp(castle.curCombatLevel, 1, 3);
        watched = (castle.castleId, wave);
        Begin(castle, "castle.view.guard", wave == 2 ? Use.Attack : Use.Barred);
        garrisonView.SetActive(wave == 2 || (wave == 1 && castle.defenseVo.garrisonTroopNum >= 1));
        bossFight.Show(wave == 3 ? Use.Attack : Use.Barred);
        if (wave == 1)
            ShowItems(castle, item => item.curHP < 1 ? Use.Beaten : Use.Attack);
        if (wave == 3)
            bossFight.ShowHealth(castle.defenseVo.bossCurHp, castle.defenseVo.bossMaxHp);

        waveBanner.Active = true;
        waveTitle.Text = DataStr.getString("castle.mfte.battleWave" + Utils.IntToString(wave));
        stateTimer.SetCountDown(Math.Max(ShortestWait, castle.nextStatusLeftSecs + 1), _ => TimeUp?.Invoke());
    }

    /// <summary>Says once that the attack which the player has watched on this castle has failed.</summary>
    public void ShowFailedNotice(int castleId)
    {
        if (watched.CastleId != castleId)
            return;
        int wave = watched.Wave;
        watched = default;
        ConfirmationExtension.GetConfirmationVOWithOneButton("castle.mfte.loseWave" + Utils.IntToString(wave))
            .SetOkClickHandler(static () => ApplicationFacade.Instance.SendNotification(ApplicationFacade.NOTIFICATION_Back_CASTLE_MINI_MAP))
            .ShowConfirmView();
    }

    protected override void Created()
    {
        foreach (var item in (CastleDefenseItemView[])[.. defenseItems, garrisonView, bossFight])
            item.Tapped += type => Tapped?.Invoke(type);
    }

    /// <summary>Leaves only the garrison standing.</summary>
    private void Begin(CastleInfoVO castle, string garrisonTip, Use garrisonUse)
    {
        SetActive(true);
        waveBanner.Active = false;
        bossFight.SetActive(false);
        defenseItems.ForEach(item => item.SetActive(false));
        garrisonView.Show(garrisonUse, Utils.IntToString(castle.defenseVo.garrisonTroopNum));
        garrisonView.caption.Text = DataStr.getString(garrisonTip);
    }

    private void ShowItems(CastleInfoVO castle, Func<CastleDefenseItemVO, Use> useOf)
    {
        foreach (var (view, item) in defenseItems.Zip(castle.defenseVo.itemVO ?? []))
        {
            view.Show(useOf(item), CastleNames.Level(item.curLevel));
            if (castle.Status == CastleStatus.COMBAT)
                view.ShowHealth(item.curHP, item.curLevelHp);
        }
    }
}
