namespace Game.Siege.Attacks;

/// <summary>A defence that is about to be attacked: its health, how it is mended, and three difficulties.</summary>
[StartupView(79, ApplicationFacade.MODULE_CASTLE_ENTER_SELECT_DIFFICULTY)]
public sealed class CastleSelectDifficultView : Component
{
    public Sprite picture = null!;
    public Sprite troopSprite = null!;
    public Label nameLabel = null!;
    public Label levelLabel = null!;
    public Slider hpSlider = null!;
    public Label hpLabel = null!;
    public Label description = null!;
    public CountDown recoverTimeLabel = null!;

    private DefenseItemType type;

    public event Action<int>? Chosen;

    /// <summary>The time of its next repair has come.</summary>
    public event Action? Mended;

    public void SetContent(CastleInfoVO castle, DefenseItemType attacked)
    {
        type = attacked;
        var item = castle.defenseVo.Find(type) ?? new();
        picture.SpriteName = CastleNames.GetDefenseSprite(type);
        nameLabel.Text = CastleNames.GetDefenseName(type);
        levelLabel.Text = CastleNames.Level(item.curLevel);
        hpSlider.Value = item.curLevelHp > 0 ? item.curHP / (float)item.curLevelHp : 0;
        hpLabel.Text = $"{Utils.IntToString(item.curHP)}/{Utils.IntToString(item.curLevelHp)}";

        bool isTroops = type == DefenseItemType.TROOPS;
        // Once the troops are beaten, no repair is to come.
        bool isMended = item.HPRecoverLeftSecs > 0;
        troopSprite.SetActive(!isTroops);
        troopSprite.IsGray = !isMended;
        string troops = CastleNames.GetDefenseName(DefenseItemType.TROOPS);
        string minutes = CastleNames.Minutes(castle.defenseVo.Find(DefenseItemType.TROOPS)?.curLevelHPRecoverSecs ?? 0);
        description.Text = isTroops
            ? DataStr.getString(
                "castle.attack.recovery_tip_troop", CastleNames.GetDefenseName(DefenseItemType.WALL),
                CastleNames.GetDefenseName(DefenseItemType.GATE), minutes, troops)
            : DataStr.getString(isMended ? "castle.attack.recovery_tip" : "castle.attack.recovery_tip_over", troops, nameLabel.Text, minutes);

        recoverTimeLabel.prefix = DataStr.getString("castle.attack.recovery") + " ";
        recoverTimeLabel.Begin(isTroops ? 0 : item.HPRecoverLeftSecs, _ => Mended?.Invoke());
    }

    private void Difficult(int difficulty)
    {
        SoundHelper.PlaySFX(type switch
        {
            DefenseItemType.WALL => SoundName.ON_SIEGE_ATTACK_WALL,
            DefenseItemType.GATE => SoundName.ON_SIEGE_ATTACK_GATE,
            _ => SoundName.ON_SIEGE_ATTACK_TROOPS,
        });
        Chosen?.Invoke(difficulty);
    }
}
