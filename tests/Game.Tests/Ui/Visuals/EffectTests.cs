using System.Numerics;

namespace Game.Tests.Ui.Visuals;

public sealed class EffectTests : UiTest
{
    [Theory]
    [InlineData("None", "Foil_cover")]
    [InlineData("Hard", "Foil_cover (AlphaClip)")]
    public void AFoiledCardHasOneShineOverAllOfIt(string clip, string shader)
    {
        var card = Show<Panel>($"""
            <Panel clip="{clip}" size="500">
              <group name="Card"><Sprite spriteName="white" size="100 200" at="10 0"/><Sprite spriteName="white" size="20" at="70 0 -5"/></group>
            </Panel>
            """).Object.Find("Card")!;

        FoilCoverEffect.AddFoilCoverEffect(card);
        FoilCoverEffect.DeleteFoilCoverEffect(card);
        var shine = FoilCoverEffect.AddFoilCoverEffect(card);

        Assert.Equal([shine], card.GetAll<FoilCoverEffect>());
        Assert.Equal((new Vector3(20, 0, -5.1f), new Vector3(120, 200, 1)), (shine.LocalPosition, shine.LocalScale));
        var material = shine.Get<Picture>()!.Material!;
        Assert.Equal((shader, 1), (material.Shader, material.GetFloat("_Switch")));
        shine.SwitchEffect(false);
        Assert.Equal(0, material.GetFloat("_Switch"));
    }

    [Fact]
    public void AGlowPlayedAgainBeginsAnew()
    {
        var glow = Show<OuterGlow>("""
            <OuterGlow>
              <Sprite field="spr_lightArea" spriteName="glow" size="100"/>
              <Sprite field="spr_lightFrames" spriteName="ring" size="100"/>
              <Particles field="_particleSystem" spriteName="spark" size="100"/>
            </OuterGlow>
            """);
        glow.Play();
        Host.Step(1.2f);
        Assert.True(glow.spr_lightFrames.LocalScale.X > 100 && glow._particleSystem!.Object.Shown);

        glow.Play();
        Host.Step(0.3f);
        Assert.Equal((100, 0, false), (glow.spr_lightFrames.LocalScale.X, glow.spr_lightFrames.Alpha, glow._particleSystem.Object.Shown));
        Assert.InRange(glow.spr_lightArea.Alpha, 0.5f, 0.8f);

        Host.Step(1.5f);
        Assert.Equal((0, 0), (glow.spr_lightFrames.Alpha, glow.spr_lightArea.Alpha));
    }

    [Fact]
    public void ABurntPictureTellsItsEnd()
    {
        var picture = Show<EXT_Texture>("<EXT_Texture texturePath='Cards/126_126/1' size='126'/>");
        Picture? burnt = null;

        DissolveShaderUtil.Dissolve(picture, 0.5f, widget => burnt = widget);
        Host.Step(0.25f);
        Assert.InRange(picture.Material!.GetFloat("_Factor"), 0.5f, 0.95f);
        Assert.Null(burnt);
        Host.Step(0.4f);

        Assert.Equal(picture, burnt);
    }

    [Fact]
    public void ParticlesOfTheWorldHaveTheirOwnCameraAndLeaveTheGameTouchable()
    {
        var clicker = Show<UIClicker>("<UIClicker touch='true' size='200'/>");
        var template = new ViewObject("Sparks");
        template.Add<Particles>().SpriteName = "spark";

        var made = WorldParticleManager.Instance.CreateParticle([template, template], false);

        var camera = WorldParticleManager.Instance.particleCamera;
        Assert.Equal([false, false], made.Select(particles => particles.Active));
        Assert.All(made, particles => Assert.Equal(camera.LayerMask, 1 << particles.Layer));
        Assert.False(Pointer.IsLocked);
        Assert.Equal(clicker.Object, Pointer.HitTest(Middle));
    }

    [Fact]
    public void FloatingThingsDontDriftAway()
    {
        var balloon = Show<Sin_upDown>("<Sin_upDown/>");
        float start = balloon.Position.Y;
        var heights = new List<float>();
        for (int i = 0; i < 3000; i++)
        {
            Host.Step();
            heights.Add(balloon.Position.Y - start);
        }

        Assert.Equal((0, 0.6f), (MathF.Round(heights.Min(), 2), MathF.Round(heights.Max(), 2)));
    }

    [Fact]
    public void OneTweenMovesAndScalesSeveralThingsFromWhereTheyAre()
    {
        var group = Show<UniformTweenPosition>("""
            <group>
              <group id="a" at="10 20"/><Sprite id="b" spriteName="white" size="40 20"/>
              <group>
                <with.UniformTweenPosition targets="a" to="0 100 0" duration="0.1"/>
                <with.UniformTweenScale targets="b" to="0.5 0.5 1" duration="0.1"/>
              </group>
            </group>
            """).Object;
        group.Get<UniformTweenPosition>()!.PlayForward();
        group.Get<UniformTweenScale>()!.PlayForward();
        Host.Step(0.2f);

        var parent = group.Parent!;
        Assert.Equal(new Vector3(10, 120, 0), parent.Find("a")!.LocalPosition);
        Assert.Equal(new Vector3(20, 10, 1), parent.Find("b")!.LocalScale);
    }
}
