using System.Numerics;
using LocalServer.Players;

namespace Game.Tests.Home.Flags;

public sealed class FlagTests : ClientTest
{
    private const string Save = "FlagService.setFlag";

    private static FlagView View => World.Root.GetInChildren<FlagView>()!;

    [Fact]
    public void AChosenFlagFliesBesideThePlayersName()
    {
        GoHome();
        Game.Step(2.5f);
        Game.Tap("__ATTACHED_BUTTONS/Flag");
        Game.WaitFor("Choose your flag");
        Game.Step(0.5f);
        Game.Drag(CentreOf(10), new Vector2(-400, 0));
        Game.Step(0.5f);
        Game.Tap(CentreOf(30));
        Game.Step(0.5f);
        Assert.Equal(30, View.preview.flagId);

        Game.Tap("Raise it");
        Game.WaitFor("Zodiac");
        Game.Step(0.5f);
        Assert.Equal("30", Assert.Single(Sent(Save))["id"]);
        Assert.Null(World.Root.GetInChildren<FlagView>());
        Assert.Equal(30, PlayerInfoProxy.GetPlayerInfo()!.flagId);
        ChangePlayer(player => Assert.Equal(30, player.Section<Profile>().Flag));
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(50, 50)]
    [InlineData(77, 50)]
    public void TheChoiceBeginsWithTheFlagSoFar(int flag, int chosen)
    {
        GoHome();
        GDSProxy.Instance.gdsVO!.Flag = 50;
        Send(ApplicationFacade.MODULE_FLAG, new FlagVO { id = flag });
        Game.Step(0.5f);
        Assert.Equal(chosen, View.preview.flagId);
        View.draggablePages.SetCurrentPage((chosen - 1) / FlagPage.MAX_COUNT);
        Assert.Equal(chosen, Assert.Single(View.draggablePages.Object.GetAll<FlagItem>(), item => item.highlight!.Alpha > 0).flagId);

        // The last page has two flags, and the places behind them can't be touched.
        FlagItem[] last = [.. View.draggablePages.Object.GetAll<FlagItem>().Where(item => item.flagId is > 48 or FlagItem.None)];
        if (chosen == 50)
            Assert.Equal([true, true, .. Enumerable.Repeat(false, 22)], last.Select(item => item.Get<TouchBox>()!.On));
    }

    [Fact]
    public void PagesAreAlsoTurnedBetweenTheFlags()
    {
        GoHome();
        Game.Step(2.5f);
        Game.Tap("__ATTACHED_BUTTONS/Flag");
        Game.WaitFor("Choose your flag");
        Game.Step(0.5f);
        var gap = (CentreOf(8) + CentreOf(15)) / 2;
        Game.Drag(gap, new Vector2(-300, 0));
        Game.Step(0.5f);
        Assert.Equal(1, View.draggablePages.CurrentPage);
    }

    [Fact]
    public void WithoutAChangeNothingIsSaved()
    {
        GoHome();
        Game.Step(2.5f);
        Game.Tap("__ATTACHED_BUTTONS/Flag");
        Game.WaitFor("Choose your flag");
        Game.Tap("Raise it");
        Game.Step(0.5f);
        Assert.Null(World.Root.GetInChildren<FlagView>());
        Assert.Empty(Sent(Save));
    }

    private static Vector2 CentreOf(int flag)
    {
        var item = View.draggablePages.Object.GetAll<FlagItem>().Single(item => item.flagId == flag).Object;
        return MainContainer.instance!.rootCamera.ToScreen(item.Position);
    }
}
