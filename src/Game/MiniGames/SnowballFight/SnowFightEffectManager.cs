namespace Game.MiniGames.SnowballFight;

/// <summary>The blasts with which monsters hit the player, the smallest first.</summary>
public sealed class SnowFightEffectManager
{
    private const string Folder = "Atlas/SnowFight/VYR_effect";
    private const int BlastMs = 1000;

    public ViewObject[] DeadSkillEffects { get; } = WorldParticleManager.Instance is { } particles
        ? particles.CreateParticle([.. Resources.List(Folder).Select(Resources.Template).OfType<ViewObject>()], show: false)
        : [];

    /// <summary>Not used by the fight.</summary>
    public BaseEffect? monsterEffect { get; set; }

    public void PlayEffect(int index, Action? callback)
    {
        if (DeadSkillEffects.ElementAtOrDefault(index) is not { } blast || !blast.IsAlive())
            return;
        blast.Active = false;
        blast.Active = true;
        FPSDisplay.SetTimeout(BlastMs, () =>
        {
            if (blast.IsAlive())
                blast.Active = false;
            callback?.Invoke();
        });
    }
}
