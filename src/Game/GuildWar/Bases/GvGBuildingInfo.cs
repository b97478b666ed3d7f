namespace Game.GuildWar.Bases;

/// <summary>
/// A building with its attackers and defenders. On the base members take posts here; on the battleground enemies and their
/// buildings are attacked from here.
/// </summary>
public sealed class GvGBuildingInfo : DropDownItem
{
    /// <summary>Size of the list. Whoever manages the members has their button in its lowest part.</summary>
    private const float ListWidth = 640, ListHeight = 420, ManagedHeight = 340;

    public GvGBuilding building = null!;
    public Label buildingName = null!;
    public Label buildingLifepointValue = null!;
    public Label buildingStatusValue = null!;
    public Label buildingAttackValue = null!;
    public Label buildingDefendValue = null!;

    public CheckBox togAttack = null!;
    public CheckBox togDefend = null!;
    public Label lblAttack = null!;
    public Label lblDefend = null!;
    public Label lblNoAttacker = null!;
    public Label lblNoDefender = null!;
    public ScrollPanel listPanel = null!;
    public Grid listRoot = null!;
    public GvGPlayerSlot itemPrefab = null!;
    public GvGPlayerSlot enemyPrefab = null!;

    public ViewObject btnEditMembers = null!;
    public ViewObject btnAttackBuilding = null!;

    /// <summary>What an attack on an enemy or on their building takes.</summary>
    public ViewObject attackCost = null!;

    public ViewObject btnUseHealthPack = null!;
    public TimeRecoverLabel bloodBottleTip = null!;

    /// <summary>Null on the base.</summary>
    [SetByCode] public GVGBattleGroundView? BattleGround;

    private readonly List<GvGPlayerSlot> items = [];
    private GvGBuildingDetail? detail;

    /// <summary>The attackers are shown rather than the defenders.</summary>
    private bool isAttack;

    private bool IsAtHome => detail?.state == GvGBuildingDetailState.Normal;

    private bool canManage => IsAtHome && GvGProxy.Instance?.BaseVO?.IsLeader == true;

    /// <summary>After the battle enemies and their buildings can only be looked at.</summary>
    private bool canAttack => detail?.state == GvGBuildingDetailState.CombatEnemy && BattleGround?.TopBar.battleFinished != true;

    public override string GetName() => ApplicationFacade.MODULE_GVG_BUILDINFO;

    public override void SetContent(object? content)
    {
        if (content is not GvGBuildingDetail record || GDSProxy.Instance.GetGvGBuildingType(record.type) == null)
            return;
        detail = record;
        building.SetContentInNoGround(SelectedBuildingData);
        buildingName.Text = BuildingTexts.NameOf(record.type);
        buildingLifepointValue.Text = (IsAtHome ? "" : GvGProxy.wrapThousandsNum(record.lp) + "/") + GvGProxy.wrapThousandsNum(record.maxLp);
        buildingStatusValue.Text =
            DataStr.getString(record.lp < 1 ? "gvg.buildingInfo.text.newStatusDamaged" : "gvg.buildingInfo.text.newStatusNormal");
        buildingAttackValue.Text = lblAttack.Text = CountOf(record.Crew(attackers: true), record.attackSlotMax);
        buildingDefendValue.Text = lblDefend.Text = CountOf(record.Crew(attackers: false), record.defendSlotMax);
        btnEditMembers.Active = canManage;
        float height = canManage ? ManagedHeight : ListHeight;
        listPanel.ResetPosition(new Vector4(0, (ListHeight - height) / 2, ListWidth, height));
        attackCost.Active = canAttack;
        btnAttackBuilding.Active = canAttack && record.lp > 0 && GvGBuilding.GetAvailablePlayer(record.Crew(attackers: false)) == 0;
        updateHospital(record.healthPack);
        UpdateList(isAttack);
    }

    public void LoadAgain()
    {
        if (IsAtHome)
            GvGProxy.Instance?.GetBuildingInfo(detail!.index);
        else if (detail != null)
            GvGProxy.Instance?.GetBattleBuildingInfo(detail.index, IsPlayerSide: detail.state == GvGBuildingDetailState.CombatFriend);
    }

    public void updateHospital(GvGHealthPack? packs)
    {
        bloodBottleTip.SetActive(packs != null);
        btnUseHealthPack.Active = packs != null;
        if (packs != null)
            bloodBottleTip.Init(packs.healthPackNum, packs.healthPackMaxNum, packs.healthPackTimeInterval, Math.Max(0, packs.timeBucket));
    }

    /// <summary>The player has drunk a potion. Only a building that hands them out counts them.</summary>
    public void ShowHealed(GvGHealthPack? packs)
    {
        if (detail == null)
            return;
        if (detail.healthPack != null)
            detail.healthPack = packs;
        if (Find(PlayerInfoProxy.OwnUid) is { } self)
            self.lifePoint = self.maxLifePoint;
        SetContent(detail);
    }

    public void SetPlayerDead(int playerId)
    {
        Find(playerId)?.lifePoint = 0;
        SetContent(detail);
    }

    /// <summary>The building takes the hit, then the dialog closes.</summary>
    public void PlayDamage(GVGBattleInfoVO result)
    {
        btnAttackBuilding.Active = false;
        building.PlayDamage(result, startPop);
    }

    public ViewObject? GetFTETarget(int index) => items.ElementAtOrDefault(index)?.texIcon.Object;

    protected override void Created() => building.clickHandler += _ => BuildingTexts.ShowTip(detail?.type ?? 0, building);

    protected override void onDropFinished()
    {
        base.onDropFinished();
        if (TutorialState.AnswersForServer)
            togAttack.IsChecked = true;
        if (IsAtHome)
            ApplicationFacade.Instance.SendNotification(
                ApplicationFacade.FTE_COMMAND_MSG, canManage ? "fte_command_gvgBaseInfo_leader" : "fte_command_gvgBaseInfo");
    }

    protected override void onPopFinished()
    {
        base.onPopFinished();
        if (BattleGround == null)
            GvGProxy.Instance?.EnterGvGBase();
    }

    private static void OnClickPlayer(int uid) => PlayerInfoProxy.Instance?.GetOtherPlayerInfo(Utils.IntToString(uid));

    private void OnClickUseHealthPack() => HealthPacks.Offer(canDrink: true);

    private string CountOf(List<GvGPlayerInfoVO> crew, int limit) =>
        IsAtHome ? BuildingTexts.Posts(crew.Count, limit) : Utils.IntToString(GvGBuilding.GetAvailablePlayer(crew));

    private GvGPlayerInfoVO? Find(int uid) =>
        detail?.Crew(attackers: true).Concat(detail.Crew(attackers: false)).FirstOrDefault(player => player.uid == uid);

    private void UpdateList(bool showsAttackers)
    {
        isAttack = showsAttackers;
        if (detail == null)
            return;
        var crew = detail.Crew(isAttack);
        lblNoAttacker.SetActive(isAttack && !IsAtHome && crew.Count == 0);
        lblNoDefender.SetActive(!isAttack && !IsAtHome && crew.Count == 0);

        int limit = isAttack ? detail.attackSlotMax : detail.defendSlotMax;
        bool offersPosts = IsAtHome && !crew.Exists(player => player.uid == PlayerInfoProxy.OwnUid);
        int slots = !offersPosts ? crew.Count : limit == -1 ? crew.Count + 1 : Math.Max(limit, crew.Count);
        Action<int> clicked = canAttack ? OnClickEnemyPlayer : OnClickPlayer;
        Action<int>? remove = canManage && (!isAttack || limit != -1) ? uid => Adjust(uid, isAdd: false) : null;

        listRoot.Object.DestroyChildren();
        items.Clear();
        for (int i = 0; i < slots; i++)
        {
            var slot = (canAttack ? enemyPrefab : itemPrefab).Copy(listRoot.Object);
            items.Add(slot);
            if (i < crew.Count)
                slot.SetContent(crew[i], clicked, remove);
            else
                slot.Offer(() => Adjust(PlayerInfoProxy.OwnUid, isAdd: true));
        }

        listRoot.Reposition();
        listPanel.ResetPosition();
    }

    private void Adjust(int uid, bool isAdd) => GvGProxy.Instance?.AdjustBuildingPlayers(detail!.index, uid, isAttack, isAdd);

    private void OnTabAttackSelect(bool isOn)
    {
        if (isOn)
            UpdateList(showsAttackers: true);
    }

    private void OnTabDefendSelect(bool isOn)
    {
        if (isOn)
            UpdateList(showsAttackers: false);
    }

    private void OnClickEditMembers() => GvGProxy.Instance?.GvGGetGuildMembers(detail!.index, isAttack ? 0 : 1);

    private void OnClickEnemyPlayer(int uid) =>
        BattleGround?.CaptureBattleGround(() => GvGProxy.Instance?.GvGEnterVersusPlayer(Utils.IntToString(uid)));

    private void OnClickAttackBuilding()
    {
        GvGProxy.Instance?.GvGAttackBuilding(detail!.index);
        SoundHelper.PlaySFX(SoundName.GVG_ATTACK_BUILDING);
    }
}
