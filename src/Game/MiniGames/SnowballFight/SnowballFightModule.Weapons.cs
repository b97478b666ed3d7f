namespace Game.MiniGames.SnowballFight;

// The weapons on offer, and the three that the player has chosen.
public partial class SnowballFightModule
{
    private const int SkillStep = 90;

    // The panel with the weapons, and the board's width and right edge from the screen's middle.
    private const float DetailWidth = 310, BoardWidth = 780, BoardEdge = 330;

    private const float DetailSeconds = 0.25f;

    public SnowballSkillView skillPrefab = null!;
    public ViewObject go_skillPreviewContainer = null!;
    public List<Sprite> spr_skills = [];
    public TweenPosition tween_skillDetail = null!;
    public ViewObject go_mask = null!;

    /// <summary>All that lies on the snow.</summary>
    public ViewObject board = null!;

    private readonly List<SnowballSkillView> arr_skills = [];

    /// <summary>The ids of those chosen, with the offset for those that are to be bought.</summary>
    private readonly int[] atkWeapons = new int[MaxAtkSequenceCount];

    /// <summary>What the player has agreed to buy since the last round.</summary>
    private readonly HashSet<int> alreadyCofirmSkill = [];

    private TimeWatcher? timeWathcer_dontShow;

    /// <summary>The panel with the weapons is out.</summary>
    private bool bShowSkillDetail;

    /// <summary>What a tap beside the panel does.</summary>
    public Action? MaskClickEvent { get; private set; }

    private void BindSkills()
    {
        for (int i = 0; i < spr_skills.Count; i++)
        {
            int slot = i;
            TouchEvents.Of(spr_skills[i]).Click = _ => RemoveSelectedSkill(slot);
        }
    }

    private void ShowWeapons()
    {
        while (arr_skills.Count < MaxSkillPreviewCount)
        {
            var view = skillPrefab.Copy(go_skillPreviewContainer, new Vector3(0, -SkillStep * arr_skills.Count, -5));
            view.OnSkillClick += SkillSelectedHandler;
            arr_skills.Add(view);
        }

        foreach ((int i, var view) in arr_skills.Index())
        {
            var weapon = data?.weapons?.ElementAtOrDefault(i);
            view.SetActive(weapon != null);
            if (weapon == null)
                continue;
            view.SetContent(weapon);
            view.SkillAddINAtkSequence(SlotOf(weapon.id) >= 0);
            view.SetSkillIconColor(alreadyCofirmSkill.Contains(weapon.id));
        }
    }

    private void SkillSelectedHandler(SnowballSkillView view)
    {
        int id = view.SkillVo.id;
        if (!bShowSkillDetail)
            ShowSkillDetailPanel(true);
        else if (IsAllFinished())
            return;
        else if (SlotOf(id) is >= 0 and int slot)
            RemoveSelectedSkill(slot);
        else if (!atkWeapons.Contains(SnowballFightUtils.NoWeapons))
            ConfirmationExtension.Tell("error.10942");
        else if (view.SkillLegal || alreadyCofirmSkill.Contains(id) || !timeWathcer_dontShow.IsTimesUp())
            Choose(view);
        else
            AskToBuy(view);
    }

    /// <summary>Where the weapon lies among those chosen, or -1.</summary>
    private int SlotOf(int id) => Array.FindIndex(atkWeapons, weapon => SnowballFightUtils.RemoveWeaponIdOffset(weapon) == id);

    /// <summary>Whether another board has the same weapons for the player. Some are gone when the answer to a round got lost.</summary>
    private bool CanStillBeThrown(SnowballFightVO? board) =>
        Json.Write(board?.weapons) == Json.Write(data?.weapons) && Json.Write(board?.usefulCards) == Json.Write(data?.usefulCards);

    private void AskToBuy(SnowballSkillView view) => ConfirmationExtension
        .GetConfirmationVO("snowfight.hint.buycombo", Utils.IntToString(data!.weaponPrice))
        .SetShowToggle(true)
        .SetConfirmCallBack((dialog, isYes) =>
        {
            if (!isYes)
                return;
            alreadyCofirmSkill.Add(view.SkillVo.id);
            Choose(view);
            if (dialog is ConfirmDialogView { IsToggleChecked: true })
                timeWathcer_dontShow = new TimeWatcher();
        })
        .ShowConfirmView();

    private void Choose(SnowballSkillView view)
    {
        SetAtkSequence(view.SkillVo.type, view.SkillVo.id, isBought: !view.SkillLegal);
        view.SkillAddINAtkSequence(true);
    }

    private void SetAtkSequence(int type, int id, bool isBought)
    {
        int slot = Array.IndexOf(atkWeapons, SnowballFightUtils.NoWeapons);
        if (slot < 0)
            return;
        spr_skills[slot].Atlas = SnowballFightUtils.GetAtlas("SnowFightAtlas");
        spr_skills[slot].SpriteName = SnowballFightUtils.GetWeaponSpriteName(type);
        spr_skills[slot].SetActive(true);
        atkWeapons[slot] = isBought ? id + SnowballFightUtils.BuyWeaponsOffset : id;
    }

    private void RemoveSelectedSkill(int slot)
    {
        spr_skills[slot].SetActive(false);
        int id = SnowballFightUtils.RemoveWeaponIdOffset(atkWeapons[slot]);
        atkWeapons[slot] = SnowballFightUtils.NoWeapons;
        if (id != SnowballFightUtils.NoWeapons)
            arr_skills.Find(view => view.SkillVo.id == id)?.SkillAddINAtkSequence(false);
    }

    private void RemoveAllSkills()
    {
        for (int slot = 0; slot < MaxAtkSequenceCount; slot++)
            RemoveSelectedSkill(slot);
    }

    private void ShowSkillDetailPanel(bool isShown)
    {
        bShowSkillDetail = isShown;
        ShowMask(isShown, () => ShowSkillDetailPanel(false));
        tween_skillDetail.Play(isShown);
        MakeRoom(isShown);
    }

    /// <summary>On a narrow screen the board gets smaller beside the weapons, so that all its columns are seen while one chooses.</summary>
    private void MakeRoom(bool isNeeded)
    {
        const float margin = 10;
        float room = Screen.Width - DetailWidth;
        float size = isNeeded ? MathF.Min(1, (room - 2 * margin) / BoardWidth) : 1;
        float aside = isNeeded ? MathF.Min(0, room - (size < 1 ? margin : 0) - Screen.Width / 2f - BoardEdge * size) : 0;
        Tween.Scale(board, new Vector3(size, size, 1), DetailSeconds);
        Tween.Move(board, board.LocalPosition with { X = Screen.Width / 2f + aside }, DetailSeconds);
    }

    private void ShowMask(bool isShown, Action? tapped = null)
    {
        go_mask.Active = isShown;
        MaskClickEvent = isShown ? tapped : null;
    }

    private void ShowSillDetailPanel() => ShowSkillDetailPanel(!bShowSkillDetail);

    private void OnMaskClick() => MaskClickEvent?.Invoke();

    private void FocusOut() => MaskClickEvent?.Invoke();

    private void OnAttackClick()
    {
        if (SnowballFightUtils.CalculateWeaponsCount(atkWeapons) < MaxAtkSequenceCount)
            ShowSkillDetailPanel(true);
        else
            Model.Attack(AttackColumn, atkWeapons);
    }
}
