using LocalServer.Cards;
using LocalServer.Players;
using LocalServer.Requests;

namespace Game.Tests.Cards;

/// <summary>The catalog of a player who has had every card and claimed nothing.</summary>
public sealed class CatalogTests : ClientTest
{
    private const string Claim = "CardService.getCardHandbookReward";

    private static MergeProxy Catalog => Model<MergeProxy>()!;

    private string[] Claimed => [.. Sent(Claim).Select(form => $"{form["rewardType"]} {form["rewardIds"]}")];

    [Fact]
    public void ATapClaimsOneRewardAndAnotherTapNoMore()
    {
        OpenCatalog();
        var grid = World.FindComponent<CatalogView>()!.picker;
        grid.SetCurrentPage(2);
        Game.Step(1);
        List<UICardPageItem> waiting = [.. World.Root.GetAll<UICardPageItem>().Where(tile => tile.SpriteRedObj!.Active)];
        var tile = waiting.First(tile => Pointer.HitTest(PlaceOf(tile)) == tile.Object);
        int gems = PlayerInfoProxy.GetPlayerInfo()!.gems;

        Game.Tap(PlaceOf(tile));
        Game.Step(1);
        Assert.Equal([$"cards {tile.GetInnerData()!.baseId},"], Claimed);
        Assert.True(PlayerInfoProxy.GetPlayerInfo()!.gems > gems);
        OpenGift();
        Game.WaitFor("Tap to go on");
        Game.Key(Key.Escape);
        Game.Step(1);
        Assert.Equal(2, grid.GetCurPage());
        Assert.Equal(waiting.Where(other => other != tile), World.Root.GetAll<UICardPageItem>().Where(other => other.SpriteRedObj!.Active));

        Game.Tap(PlaceOf(tile));
        Game.Step(1);
        Assert.Single(Claimed);
    }

    [Theory]
    [InlineData(ApplicationFacade.CATALOG_REWARD)]
    [InlineData(ApplicationFacade.CATALOG_GROUP_REWARD)]
    public void RewardsAreClaimedOnlyOnceTheServerHasPaid(string claimAll)
    {
        OpenCatalog();
        Open(ApplicationFacade.MODULE_CATALOG_GROUP);
        int[] Waiting() => claimAll == ApplicationFacade.CATALOG_REWARD ? Catalog.GetCatalogRewardId() : Catalog.GetCatalogGroupRewardId();
        int[] all = Waiting();
        Assert.True(all.Length > 1);

        Server.Trouble.Fail(Claim, ErrorCode.AlreadyClaimed, times: 1);
        Send(claimAll);
        Game.Step(1);
        Assert.Equal(all, Waiting());

        Send(claimAll);
        Game.Step(1);
        Assert.Empty(Waiting());
        Assert.EndsWith($" {string.Join(',', all)},", Claimed[^1]);

        Send(claimAll);
        Game.WaitFor("There is nothing to claim here.");
        Assert.Equal(2, Claimed.Length);
    }

    [Fact]
    public void TheClaimButtonIsStillMarkedAfterAReturn()
    {
        OpenCatalog();
        Open(ApplicationFacade.MODULE_CATALOG_GROUP);
        Game.Key(Key.Escape);
        Game.Step(1);
        Assert.True(World.FindComponent<CatalogView>()!.Object.Shown);
        Assert.True(IsMarked(ApplicationFacade.CATALOG_REWARD));
    }

    [Fact]
    public void TheWayToAWaitingRewardIsMarkedFromHomeOn()
    {
        GoHome(StartingState.Rich);
        ChangePlayer(player =>
        {
            var handbook = player.Section<Handbook>();
            handbook.PaidCards.UnionWith(handbook.Cards);
            handbook.PaidGroups.UnionWith(player.World.Skills.Select(skill => skill.Id));
        });
        Restart();
        WaitForHome();
        Game.Step(1);
        Assert.False(IsMarked("catalog"));

        Open(ApplicationFacade.MODULE_CATALOG);
        Game.Step(1);
        Assert.False(IsMarked("catalog_group"));
        ChangePlayer(player => player.Section<Handbook>().PaidGroups.Remove(111));
        Open(ApplicationFacade.MODULE_HOME);
        Game.Step(2);
        Assert.True(IsMarked("catalog"));

        Open(ApplicationFacade.MODULE_CATALOG);
        Game.Step(1);
        Assert.Equal((false, true), (IsMarked(ApplicationFacade.CATALOG_REWARD), IsMarked("catalog_group")));
    }

    private static bool IsMarked(string tag) =>
        MainContainer.instance!.toolBarPanel!.Tools.Single(tool => tool.data!.tag == tag).GetInChildren<NumberTip>() != null;

    private static System.Numerics.Vector2 PlaceOf(Component thing) => Pointer.Camera!.ToScreen(thing.Position);

    private void OpenCatalog()
    {
        GoHome(StartingState.Rich);
        Open(ApplicationFacade.MODULE_CATALOG);
        Game.WaitFor(() => MergeProxy.cards != null);
        Game.Step(1);
    }
}
