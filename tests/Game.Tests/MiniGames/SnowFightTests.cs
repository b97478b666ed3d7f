using LocalServer.MiniGames.Snow;
using LocalServer.Players;

namespace Game.Tests.MiniGames;

public class SnowFightTests : ClientTest
{
    [Fact]
    public void Blast()
    {
        GoHomeAt(SnowFight.Line);
        Send(SnowFightMediator.ENTER);
        Game.Step(3);
        var manager = new SnowFightEffectManager();
        Assert.Equal(3, manager.DeadSkillEffects.Length);
        manager.PlayEffect(2, null);
        Game.Step(0.3f);
        var p = manager.DeadSkillEffects[2].GetInChildren<Particles>()!;
        Game.Shot("/tmp/blast.png");
        Assert.Fail($"{p.Count} {p.Position} {p.Object.Shown} {p.Object.Layer} {p.LocalScale} cam {WorldParticleManager.Instance.particleCamera.LayerMask} {WorldParticleManager.Instance.particleCamera.IsRunning} {WorldParticleManager.Instance.particleCamera.Position} {p.IsRunning}");
    }
}
