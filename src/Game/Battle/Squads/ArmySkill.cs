namespace Game.Battle.Squads;

/// <summary>A banner that opens to tell a skill's name and effect, and closes by itself.</summary>
public sealed class ArmySkill : Component
{
    private const float StripSpeed = 2;

    /// <summary>Combos' banners have none.</summary>
    public Label? lb_name;
    public Label lb_effect = null!;

    /// <summary>The ground; with a <see cref="ResizeUtil"/> it follows the text.</summary>
    public ViewObject go_blackTape = null!;

    /// <summary>Opens and closes its own object.</summary>
    public ClipPlayer ani_blackTape = null!;

    /// <param name="combo">A combo's banner is small and gives the effect only.</param>
    public void ShowSkill(PkSkill skill, string actor, bool combo)
    {
        string effect = DataStr.getString("skill.effect." + Utils.IntToString(skill.skill));
        lb_effect.Text = combo ? effect : DataStr.getString("fight.skill.effect", effect);
        if (!combo)
            lb_name?.Text = DataStr.getString("fight.skill.name", Names.OfSkill(skill.skill));
        go_blackTape.Get<ResizeUtil>()?.Resize();
        ani_blackTape.SetActive(true);
        ani_blackTape.Play();
    }

    public void Collapse()
    {
        ani_blackTape.Stop();
        ani_blackTape.SetActive(false);
    }

    /// <summary>The end of the clip.</summary>
    public void OnShowOver() => Collapse();

    protected override void Created() => ani_blackTape.SetSpeed(StripSpeed);

    protected override void Disabled() => Collapse();
}
