namespace Game.MiniGames.SnowballFight;

/// <summary>A weapon on offer, with the cards that it takes.</summary>
public sealed class SnowballSkillView : Component
{
    public Sprite spr_skillIcon = null!;

    /// <summary>Shines while the weapon is chosen.</summary>
    public ViewObject go_leagalEff = null!;

    /// <summary>What the weapon does.</summary>
    public Label lab_name = null!;

    public List<OTA_Texture> tex_costs = [];
    public List<Label> lab_levels = [];

    public WeaponVO SkillVo { get; private set; } = new();

    /// <summary>The player has all its cards.</summary>
    public bool SkillLegal { get; private set; }

    public event Action<SnowballSkillView>? OnSkillClick;

    public void SetContent(WeaponVO weapon)
    {
        SkillVo = weapon;
        spr_skillIcon.Atlas = SnowballFightUtils.GetAtlas("SnowFightAtlas");
        spr_skillIcon.SpriteName = SnowballFightUtils.GetWeaponSpriteName(weapon.type);
        lab_name.Text = DataStr.getString($"snowfight.weapon.{Utils.IntToString(weapon.type)}");
        SkillLegal = true;
        for (int i = 0; i < tex_costs.Count; i++)
        {
            bool isAsked = i < weapon.cards?.Count;
            tex_costs[i].SetActive(isAsked);
            lab_levels[i].SetActive(isAsked);
            if (isAsked && !SetCostIcon(i, weapon.cards![i]))
                SkillLegal = false;
        }

        go_leagalEff.Active = false;
        SetStatus(SkillLegal);
    }

    /// <summary>Shows one of the cards, and says whether the player has it.</summary>
    public bool SetCostIcon(int index, int cardId)
    {
        bool isHeld = CheckCard(cardId);
        if (GDSProxy.Instance.gds_GetCard(cardId) is not { } card)
            return isHeld;
        tex_costs[index].SetLatestCardRes(Utils.IntToString(card.imgID), Card.CardSizeT.SIZE_126_126, AssetPoolId.CARD_126, bGary: !isHeld);
        lab_levels[index].Text = "T" + Utils.IntToString(card.evolveLevel);
        return isHeld;
    }

    public static bool CheckCard(int cardId) => SnowballFightProxy.Instance?.CheckCard(cardId) == true;

    public void SetStatus(bool isEnabled) => spr_skillIcon.IsGray = !isEnabled;

    public void SkillAddINAtkSequence(bool isAdded)
    {
        go_leagalEff.Active = isAdded;
        SetSkillIconColor(isAdded);
    }

    public void SetSkillIconColor(bool isConfirmed)
    {
        if (isConfirmed)
            SetStatus(true);
    }

    private void OnClick() => OnSkillClick?.Invoke(this);
}
