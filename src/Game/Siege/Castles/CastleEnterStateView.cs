using System.Collections;

namespace Game.Siege.Castles;

/// <summary>A castle from close by. What it offers depends on its state and on whose side the player is.</summary>
[StartupView(78, ApplicationFacade.MODULE_CASTLE_ENTER_STATE)]
public sealed class CastleEnterStateView : Component
{
    public const string AC_CLAIM = "ac_claim";
    public const string AC_DECLARE = "ac_declare";
    public const string AC_UPDATE_STATUS = "ac_update_status";

    /// <summary>Comes with the <see cref="DefenseItemType"/> that is attacked.</summary>
    public const string AC_FIGHT = "ac_fight";

    /// <summary>Comrades follow the player's vote within that time.</summary>
    private const float VotingSeconds = 60;

    public CastleInfo castleBaseInfo = null!;
    public CastleSiegePvPInfo pvpInfo = null!;
    public ViewObject resources = null!;
    public Label gold = null!;
    public Label stone = null!;
    public Label wood = null!;
    public ViewObject dialogObj = null!;
    public Label dialogLabel = null!;
    public ViewObject declareView = null!;
    public CastleClaimView claimView = null!;
    public CastleUpgradeCombatView upgradeCombatView = null!;
    public CastleEnterUpgradeInfoView upgradeInfoView = null!;
    public CastleGarrisonInfoView garrisonInfoView = null!;
    public FlyingDrops pvpAni = null!;

    [SetByCode] public IActionHandler? actionHandler;

    private CastleInfoVO data = new();

    public void SetContent(CastleInfoVO castle)
    {
        data = castle;
        var player = PlayerInfoProxy.GetPlayerInfo()!;
        resources.Active = castle.friendly;
        MainContainer.ActiveApBp(!castle.friendly);
        ShowPvp(player.pvp, castle.eventLeftSecs);
        castleBaseInfo.SetContent(castle.Summary());
        PlayMusic();

        dialogObj.Active = castle is { friendly: false, Status: CastleStatus.DEFAULT or CastleStatus.PREPARE };
        declareView.Active = castle is { friendly: false, Status: CastleStatus.DEFAULT };
        bool isOpenToClaims = castle.friendly ? castle.Status != CastleStatus.COMBAT : castle.Status == CastleStatus.CLAIMING;
        claimView.SetActive(isOpenToClaims && castle.ownGuild == 0);
        claimView.ShowView(castle);
        StopRoutines();
        if (castle.isClaimed)
            StartRoutine(AwaitVotes());
        if (castle.friendly)
            ShowFriendly();
        else
            ShowHostile();
    }

    public void ClosePanels()
    {
        upgradeInfoView.SetActive(false);
        garrisonInfoView.SetActive(false);
    }

    protected override void Created()
    {
        Follow(PlayerInfoProxy.GetPlayerInfo, ShowResources);
        pvpInfo.Awaits = () => pvpAni.AreLeft;
        castleBaseInfo.TimeUp += UpdateStatus;
        upgradeCombatView.TimeUp += UpdateStatus;
        upgradeCombatView.Tapped += OnDefenseTapped;
    }

    private void ShowResources(PlayerInfo? player)
    {
        Utils.SetLabel(gold, player?.gold ?? 0);
        Utils.SetLabel(stone, player?.stone ?? 0);
        Utils.SetLabel(wood, player?.wood ?? 0);
    }

    private void PlayMusic()
    {
        if (data is { Status: CastleStatus.COMBAT } or { friendly: true, Status: CastleStatus.PREPARE })
            SoundHelper.PlayBG(SoundName.BG_SIEGE_CASTLEVIEW_COMBAT);
        else if (data.friendly)
            SoundHelper.PlayBG(SoundName.BG_SIEGE_CASTLEVIEW_PEACE);
    }

    /// <summary>Points that building has just earned fly to their counter.</summary>
    private void ShowPvp(int points, int eventLeftSecs)
    {
        pvpInfo.SetContent(eventLeftSecs);
        pvpAni.Clear();
        if (points <= pvpInfo.Points || !upgradeInfoView.Object.Active)
            return;

        pvpAni.Add(new Gain(Gain.Plus(points - pvpInfo.Points))
        {
            Sprite = "castle_pvp_point",
            Target = "anim_target_pvp",
            AppearSound = SoundName.ON_QUEST_APPEAR_EXPERIENCE,
            LandingSound = SoundName.ON_QUEST_EXPERIENCE,
        });
        pvpAni.Play(static () => { });
    }

    private void ShowFriendly()
    {
        if (data.Status == CastleStatus.COMBAT)
            upgradeCombatView.ShowMyselfCombatStatusView(data);
        else
            upgradeCombatView.ShowUpgradeView(data);

        if (upgradeInfoView.Object.Active)
            upgradeInfoView.SetContent(data, upgradeInfoView.itemType);
        if (garrisonInfoView.Object.Active)
            garrisonInfoView.SetContent(data);
    }

    private void ShowHostile()
    {
        ClosePanels();
        dialogLabel.Text =
            DataStr.getString("castle.passEnemy.default", CastleNames.GetCastleName(data.castleId), CastleNames.GetFactionName(data.ownClan))
            + DataStr.getString("castle.intro.tip_04");
        if (data.Status == CastleStatus.COMBAT)
            upgradeCombatView.ShowCombatView(data);
        else
            upgradeCombatView.SetActive(false);
        if (data.Status == CastleStatus.RECOVER)
            upgradeCombatView.ShowFailedNotice(data.castleId);
    }

    private void OnDefenseTapped(DefenseItemType type)
    {
        SoundHelper.PlaySFX((type, data.friendly) switch
        {
            (DefenseItemType.GARRISON or DefenseItemType.LORD, _) => SoundName.ON_SIEGE_CASTLEVIEW_GATEOPEN,
            (DefenseItemType.WALL, true) => SoundName.ON_SIEGE_CASTLEVIEW_UPGRADE_WALL,
            (DefenseItemType.GATE, true) => SoundName.ON_SIEGE_CASTLEVIEW_UPGRADE_GATE,
            (_, true) => SoundName.ON_SIEGE_CASTLEVIEW_UPGRADE_TROOPS,
            (DefenseItemType.TROOPS, false) => SoundName.ON_SIEGE_CASTLEVIEW_LADDERLAID,
            _ => SoundName.ON_SIEGE_CASTLEVIEW_CATAPULTMOVE,
        });
        if (!data.friendly)
            actionHandler?.handleAction(AC_FIGHT, type, this);
        else if (type == DefenseItemType.GARRISON)
            garrisonInfoView.SetContent(data);
        else
            upgradeInfoView.SetContent(data, type);
    }

    /// <summary>In most states no time runs out that would show how the vote has ended.</summary>
    private IEnumerator AwaitVotes()
    {
        yield return Wait.Seconds(VotingSeconds);
        UpdateStatus();
    }

    private void UpdateStatus() => actionHandler?.handleAction(AC_UPDATE_STATUS, sender: this);

    private void Claim() => actionHandler?.handleAction(AC_CLAIM, sender: this);

    private void Declare() => actionHandler?.handleAction(AC_DECLARE, sender: this);

    private void DealShowStory() => MainContainer.ShowCastleStory();
}
