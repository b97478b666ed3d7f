using System.Numerics;

namespace Game.Tests.Ui.Motion;

public sealed class FlyingItemTests : UiTest
{
    private const string Shower = "<ItemFlyControl><ItemFly field='prefab_itemFly' template='true'>"
        + "<icon field='spr_icon' of='icon_coin' size='32'/></ItemFly></ItemFlyControl>";

    private static readonly Vector3 Target = new(0.5f, 0.5f, 0);

    [Theory]
    [InlineData(9, 4, false)]
    [InlineData(10, 4, true)]
    [InlineData(100, 4, true)]
    [InlineData(250, 4, true)]
    [InlineData(50, 0.5f, true)]
    public void TheEndIsToldOnceHoweverManyFly(int count, float secondsBefore, bool flies)
    {
        var shower = Show<ItemFlyControl>(Shower);
        int finished = 0;
        Host.Step(secondsBefore);

        Assert.Equal(flies, shower.ShowRewardItemFly(count, Target, () => finished++));
        Host.Step(10);
        Assert.Equal(flies ? 1 : 0, finished);

        // A later flight, in which the same item isn't the last, has nothing more to tell of it.
        shower.ShowRewardItemFly(100, Target, null);
        Host.Step(10);
        Assert.Equal(flies ? 1 : 0, finished);
        Assert.All(shower.Object.GetAll<ItemFly>(), item => Assert.False(item.spr_icon!.On));
    }

    [Fact]
    public void TheCurtainsLeaveAndCallBackOnceThoughStartedTwice()
    {
        var stage = Show<CurtainContainer>("<part view='Views/CurtainContainer'/>");
        var told = new List<string>();
        stage.ShowAnimation(() => told.Add("first"));
        Host.Step(1);
        stage.ShowAnimation(() => told.Add("second"));
        Host.Step(1.5f);
        Assert.Equal(stage.centerPoint.LocalPosition.X, stage.leftCurtain.LocalPosition.X, 1f);
        Host.Step(3);

        Assert.Equal(["second"], told);
        Assert.False(stage.Object.Active);
    }
}
