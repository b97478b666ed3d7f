namespace Game.Tests.Battle;

public sealed class EffectTemplateTests
{
    /// <summary>After this time a battle takes an effect away, however far it has come.</summary>
    private const float Lifetime = 1.5f;

    private static readonly string[] Projectiles = ["Effect/eff_fireball", "Effect/eff_ice_arrow", "Effect/eff_light"];

    [Fact]
    public void EveryEffectShowsAndHasFadedBeforeItIsTakenAway()
    {
        using var host = new GameHost();
        string[] effects = [.. Resources.List("Effect").Where(path => path.Contains("/eff_"))];
        Assert.NotEmpty(effects);

        foreach (string path in effects)
        {
            var effect = host.Show(path);
            Assert.All(effect.GetAll<Sprite>(), sprite => Assert.True(Resources.Has(sprite.SpriteName), sprite.SpriteName));
            Assert.All(effect.GetAll<Particles>(), spray => Assert.True(Resources.Has(spray.SpriteName), spray.SpriteName));
            host.Step(0.3f);
            Assert.True(IsSeen(effect), $"{path} shows nothing");
            host.Step(Lifetime - 0.3f);
            Assert.True(IsSeen(effect) == Projectiles.Contains(path), $"Only projectiles last: {path}");
            effect.DestroyNow();
        }
    }

    private static bool IsSeen(ViewObject effect) =>
        effect.GetAll<Sprite>().Any(sprite => sprite.Alpha > 0.01f) || effect.GetAll<Particles>().Any(spray => spray.Count > 0);
}
