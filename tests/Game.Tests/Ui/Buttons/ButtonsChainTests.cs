using System.Numerics;

namespace Game.Tests.Ui.Buttons;

public sealed class ButtonsChainTests : UiTest
{
    private readonly ButtonsChain chain;

    public ButtonsChainTests() => chain = Show<ButtonsChain>("""
        <ButtonsChain headSpace="40" tailSpace="30" buttonsDistance="90" isFixedVelocity="true" openVelocityOrTime="500" restLengthAfterClosed="60">
          <group field="ChainPrefab" template="true"><with.TouchBox size="25 25 0"/></group>
          <group field="DefaultButtonsPrefabs" template="true"/>
          <group field="DefaultButtonsPrefabs" template="true"/>
          <group field="DefaultButtonsPrefabs" template="true"/>
          <Panel name="__CLIP_PANEL"><group name="__BODY"><group name="__CHAINS"/><group name="__ATTACHED_BUTTONS"/></group></Panel>
          <group name="__NOTICE_INDICATOR" at="10 0" size="60" touch="true"/>
        </ButtonsChain>
        """);

    private float Handle => chain.NoticeIndicator!.LocalPosition.X;

    private float Body => chain.Object.Find("__CLIP_PANEL/__BODY")!.LocalPosition.X;

    [Fact]
    public void TheChainIsAsLongAsItsButtonsNeedAndOpensByItself()
    {
        var buttons = chain.Object.Find("__CLIP_PANEL/__BODY/__ATTACHED_BUTTONS")!;
        Assert.Equal([130, 220, 310], buttons.Children.Select(button => button.LocalPosition.X));
        Assert.Equal(350, chain.ChainLength);
        Assert.Equal(EButtonsChainStatus.EBCS_Closed, chain.Status);
        Assert.Equal((-290, 70), (Body, Handle));

        Host.Step(1.5f + 0.6f);

        Assert.Equal(EButtonsChainStatus.EBCS_Opened, chain.Status);
        Assert.Equal((0, 360), (Body, Handle));
    }

    [Fact]
    public void TappedHalfWayTheChainGoesBackAsLongAsItCame()
    {
        chain.Open();
        Frames(9);
        Assert.InRange(Body, -150, -130);

        Host.Tap(Middle + new Vector2(Handle, 0));
        Frames(10);

        Assert.Equal(EButtonsChainStatus.EBCS_Closed, chain.Status);
        chain.Open();
        Host.Step(0.6f);
        Assert.Equal((0, 360), (Body, Handle));
    }

    [Fact]
    public void AButtonAddedToAClosedChainStaysHidden()
    {
        chain.AttachButtonPrefab(new ViewObject("New"), out var button, true);

        Assert.Equal(400, button.LocalPosition.X);
        Assert.Equal(450, chain.ChainLength);
        Assert.Equal((-390, 70), (Body, Handle));
    }
}
