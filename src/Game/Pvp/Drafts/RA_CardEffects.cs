namespace Game.Pvp.Drafts;

/// <summary>Lets the things that were not picked vanish in a glow.</summary>
public sealed class RA_CardEffects : Component
{
    public RA_SelectController selectController = null!;
    public OuterGlow[] effects = [];

    protected override void Created() => selectController.OnClanSelected += Dismiss;

    private void Dismiss(int picked)
    {
        foreach (var (item, glow) in selectController.clans.Where((_, index) => index != picked).Zip(effects))
        {
            glow.LocalPosition = item.LocalPosition with { Z = glow.LocalPosition.Z };
            item.Active = false;
            glow.Play();
        }
    }
}
