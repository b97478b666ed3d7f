using System.Numerics;
using LocalServer.GuildWar.Classes;
using LocalServer.Players;

namespace Game.Tests.GuildWar.Classes;

public sealed class ClassScreenTests : ClientTest
{
    private const int QuickStudy = 2;
    private const int Haggler = 5;

    private ClassView View => World.Root.GetAll<ClassView>()[0];

    [Fact]
    public void TheScreenOpensOnTheOwnClassAndAnotherIsChosen()
    {
        GoHome(StartingState.Rich);
        ChangePlayer(player => PlayerClasses.Switch(player, 3));
        Open(ApplicationFacade.MODULE_CLASS_VIEW);
        Game.WaitFor("Your class");
        Assert.Equal(("Ranger", false), (View.classNameLabel.Text, View.selectBtn.isEnabled));

        Game.Tap("Next");
        Game.WaitFor("Warm Broth");
        Assert.False(View.rightBtn.Active);
        Game.Tap("Choose");
        Game.WaitFor("Your class");

        Assert.Equal("Monk", View.classNameLabel.Text);
        ChangePlayer(player => Assert.Equal(4, PlayerClasses.Of(player)));
    }

    /// <summary>The carousel turns back from where it was left.</summary>
    [Fact]
    public void WhoComesBackReadsTheirOwnClassAtOnce()
    {
        GoHome(StartingState.Rich);
        ChangePlayer(player => PlayerClasses.Switch(player, 1));
        Open(ApplicationFacade.MODULE_CLASS_VIEW);
        Game.WaitFor("Your class");
        Game.Tap("Next");
        Game.Step(2);
        Game.Key(Key.Escape);
        Game.Step(1);

        Open(ApplicationFacade.MODULE_CLASS_VIEW);
        Game.WaitFor(() => World.FindComponent<ClassView>() != null);
        Game.Step(0.1f);

        Assert.Equal(("Warrior", false), (View.classNameLabel.Text, View.selectBtn.isEnabled));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AQuickHandChoosesTheClassThatComes(bool swipes)
    {
        GoHome(StartingState.Rich);
        ChangePlayer(player => PlayerClasses.Switch(player, 1));
        Open(ApplicationFacade.MODULE_CLASS_VIEW);
        Game.WaitFor("Your class");
        Game.Tap("Next");
        Game.Step(2);

        if (swipes)
            Game.Drag(View.m_DragPanel, new Vector2(-250, 0));
        else
            Game.Tap("Next");
        Assert.Equal(ClassesMediator.GetClassName(3), View.classNameLabel.Text);
        Game.Tap("Choose");

        Assert.Equal("3", Sent("UserClassService.switchToClass")[0]["classId"]);
        Assert.Equal(ClassesMediator.GetClassName(3), View.classNameLabel.Text);
    }

    [Fact]
    public void AnUpgradeThatEndsOnAnotherTabStillCountsAndLowersWhatTheServerCharges()
    {
        GoHome(StartingState.Rich);
        ChangePlayer(player => player.Section<Schooling>().Lessons[Haggler] = new Schooling.Lesson(3, player.Now, player.Now + 5));
        Open(ApplicationFacade.MODULE_CLASS_VIEW);
        Game.WaitFor(() => Sent("UserClassService.getClassInfo").Count == 2);
        Game.Tap("Shared");
        Assert.Equal("Level 3/10", Game.Get<ClassTalentItem>("item0005").lvLabel.Text);
        Assert.Equal("45", Game.Get<ClassTalentItem>("item0001").costLabel.Text);

        Game.Tap(Game.Get<ClassTalentItem>("item0001").btnEvent);
        Game.Tap("OK");
        Game.WaitFor("Learning");

        Assert.Equal("9954", View.classesCoinLabel.Text);
    }

    [Fact]
    public void TheLevelAfterAnUpgradeIsOnlyOfferedToWhoCanPayIt()
    {
        GoHome(StartingState.Rich);
        ChangePlayer(player =>
        {
            player.Pay(Goods.Item(PlayerClasses.CoinItem, player.Section<Backpack>()[PlayerClasses.CoinItem] - 100));
            player.Section<Schooling>().Lessons[QuickStudy] = new(1, player.Now, player.Now + 5);
        });
        Open(ApplicationFacade.MODULE_CLASS_VIEW);
        Game.Tap("Shared");
        Game.WaitFor(() => Game.Get<ClassTalentItem>("item0002").lvLabel.Text == "Level 1/10");

        var row = Game.Get<ClassTalentItem>("item0002");
        Assert.Equal(("200", false), (row.costLabel.Text, row.btnEvent.isEnabled));
    }

    [Fact]
    public void WhileTheMachineSleepsAnUpgradeEnds()
    {
        GoHome(StartingState.Rich);
        ChangePlayer(player =>
        {
            var lessons = player.Section<Schooling>().Lessons;
            lessons[QuickStudy] = new(1, player.Now, player.Now + 7200);
            lessons[Haggler] = new(3, player.Now, player.Now + 3600);
        });
        Open(ApplicationFacade.MODULE_CLASS_VIEW);
        Game.Tap("Shared");
        Game.WaitFor("Learning");
        // Of the first, like the picture beside it.
        Assert.StartsWith("1H59M", View.progressLeftTimeLabel.Text);

        Game.Time.Pass(3600);
        Game.Step();

        Assert.Equal("Level 3/10", Game.Get<ClassTalentItem>("item0005").lvLabel.Text);
        Assert.Equal("45", Game.Get<ClassTalentItem>("item0001").costLabel.Text);
    }

    [Theory]
    [InlineData(33, 100, 66)]
    [InlineData(9, 500, 454)]
    [InlineData(100, 500, 0)]
    public void ReductionsAreRoundedDownInSinglePrecision(int percent, int cost, int reduced)
    {
        GoHome();
        TalentUtils.Row(Haggler, 3).num1 = percent;
        TalentUtils.Row(1, 1).classCoinCost = cost;
        List<TalentVO> own = [new() { talentId = Haggler, level = 1 }, new() { talentId = Haggler, level = 3 }];

        Assert.Equal(reduced, TalentUtils.CalculateGvGClassTalentByType(1, 1, own, TalentType.Gift_Up_Cost));
    }
}
