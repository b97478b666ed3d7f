using LocalServer.Guild;
using LocalServer.Players;

namespace Game.Tests.Guild;

public sealed class JoiningTests : GuildClientTest
{
    [Fact]
    public void BelowTheLevelNothingIsAsked()
    {
        GoHome();
        PlayerInfoProxy.GetPlayerInfo()!.level = 9;
        Send(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_GUILD);
        Game.WaitFor("This place opens at level 10.");
        Assert.Empty(Sent("GuildService.getGuild"));
    }

    [Fact]
    public void APlayerPagesSearchesAndWalksIn()
    {
        EnterGate();
        Tap("Look around");
        var list = See<GuildList>();
        Assert.Equal(16, list.Rows.Count);
        list.dragPanel.SetDragAmount(0, 1);
        Tap("Show more");
        Assert.Equal(20, list.Rows.DistinctBy(row => row.vo.id).Count());
        string name = list.Rows.First(row => row.vo.joinType == GuildJoinType.ANYONE).vo.name!;

        Search("Nobody");
        Assert.Empty(list.Rows);
        Search(name);
        Game.Tap(list.Rows.Single());
        Game.Step(0.7f);
        Tap("Join");

        See<GuildMainView>();
        Assert.Equal(name, StoredGuild!.Name);
        Assert.Equal([ApplicationFacade.MODULE_GUILD_MAIN, ApplicationFacade.MODULE_HOME], Stack);

        void Search(string text)
        {
            See<GuildJoinView>().searchInput.Text = text;
            Tap("SearchButton");
        }
    }

    [Fact]
    public void AskingFromTheProfileModuleLeavesNoMask()
    {
        GoHome(StartingState.Rich);
        ChangePlayer(Guilds.Leave);
        int id = Server.Do(turn => Guilds.All(turn).First(guild => guild.JoinRule == JoinRule.Confirm).Id);
        Send(
            ApplicationFacade.NOTIFICATION_GUILD_OPEN_PROFILE,
            new GuildItem
            {
                id = id, joinType = GuildJoinType.CONFIRM, crestStyleId = 1, crestBaseColor = 1, crestPrimaryColor = 9, crestEmblem = 1,
            });
        See<GuildDetailInfo>();

        Tap("Ask to join");

        Assert.Single(Sent("GuildService.request"));
        Assert.Equal([ApplicationFacade.MODULE_HOME], Stack);
        Assert.False(Game.Find("screenMask")?.Shown == true);
    }

    [Theory]
    [InlineData("SaveCrest", "Cheer")]
    [InlineData("CloseEditor")]
    public void AFounderEndsInTheHallWithTheCrestThatWasShown(params string[] taps)
    {
        EnterGate();
        Tap("Create");
        var form = See<GuildCreateView>();
        form.nameInput.Text = "Tea pots";
        Tap("Approval");
        Game.Tap(form.createButton);
        Game.Step(0.7f);
        Tap("OK");
        Assert.Equal("Tea pots", form.nameInput.Text);
        Assert.Empty(Sent("GuildService.createGuild"));

        form.nameInput.Text = " Teapots ";
        Game.Tap(form.createButton);
        var shown = See<GuildEditCrestView>().crestItem.Setting;
        Tap(taps);

        See<GuildMainView>();
        Assert.Equal(("Teapots", JoinRule.Confirm), (StoredGuild!.Name, StoredGuild.JoinRule));
        Assert.Equal(
            new LocalServer.Guild.Crest(shown.crestStyleId, shown.crestBaseColor, shown.crestPrimaryColor, shown.crestEmblem), StoredGuild.Crest);
        Assert.Equal([ApplicationFacade.MODULE_GUILD_MAIN], Stack.Where(module => module.Contains("guild")));
    }
}
