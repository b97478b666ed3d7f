using System.Globalization;
using Game.Tests.App;

namespace Game.Tests.Home.SideBar;

/// <summary>The side tool bar in the main scene, with menus made here.</summary>
public sealed class ToolBarTests : MainSceneTest
{
    private const float Slide = 0.5f;

    private static ToolBarPanelView Bar => Container.toolBarPanel!;

    private static IEnumerable<string> ShownTags => Bar.Tools.Where(tool => tool.Object.Shown).Select(tool => tool.data!.tag!);

    [Fact]
    public void TagsThatShareAPlacePushEachOtherOut()
    {
        ShowMenu(Item("normal", 0), Item("nightmare", 0), Item("boss", 1), Item("boss", 2), Item("far", 7), Item("further", 7));
        Assert.Equal(6, ShownTags.Count());

        Send(ApplicationFacade.SHOW_SIDE_TOOL_BAR_BY_TAG, "normal");
        Assert.Contains("nightmare", ShownTags);
        Send(ApplicationFacade.SHOW_SIDE_TOOL_BAR_BY_TAG, "nightmare");
        Assert.DoesNotContain("normal", ShownTags);

        // Far down there are no places to share.
        Send(ApplicationConstants.SHOW_SIDE_TOOL_BAR_BY_MULIT_TAG, new[] { "far", "further" });
        Send(ApplicationFacade.HIDE_SIDE_TOOL_BAR_BY_TAG, "boss");
        Assert.Equal(["nightmare", "far", "further"], ShownTags);

        ShowMenu(Item("normal", 0), Item("nightmare", 0));
        Send(ApplicationFacade.SHOW_SIDE_TOOL_BAR_BY_TAG, "normal");
        Assert.Equal(["normal", "nightmare"], ShownTags);
    }

    [Fact]
    public void TheArrowsScrollToTheEndsOfALongMenu()
    {
        ShowMenu([.. Enumerable.Range(0, 9).Select(place => Item($"button{place}", place))]);

        Game.Tap("moreBelow");
        Game.Step(1f);
        Assert.Equal((true, false), (Bar.moreAbove.Active, Bar.moreBelow.Active));

        Game.Tap("moreAbove");
        Game.Step(1f);
        Assert.Equal((false, true), (Bar.moreAbove.Active, Bar.moreBelow.Active));
    }

    [Fact]
    public void TheBarSlidesAwayAndTellsOnce()
    {
        ShowMenu(Item("deck", 0));
        int told = 0;
        var heard = Listen(ApplicationFacade.SIDE_BAR_HIDDEN);

        Send(ApplicationFacade.HIDE_SIDE_TOOL_BAR, new HideSideBarParam { cb = _ => told++ });
        Game.Step(0.1f);
        Assert.Equal(0, told);
        Game.Step(Slide);
        Assert.Equal(1, told);
        Assert.Single(heard);
        Assert.True(Bar.btnBuyMore.Shown);

        ShowMenu(Item("deck", 0));
        MainContainer.HideSideBar(cb: _ => told++);
        Game.Step(2);
        Assert.Equal(1, told);
        Assert.False(Bar.btnBuyMore.Shown);
        Assert.Throws<InvalidOperationException>(() => Game.Tap("button"));
    }

    [Fact]
    public void ASlideWithoutAnEndStillEnds()
    {
        ShowMenu(Item("deck", 0));
        int told = 0;
        MainContainer.MoveDownSidebar(_ => told++);
        Bar.aniBar.Stop();
        Game.Step(1.4f);
        Assert.Equal(0, told);
        Game.Step(0.2f);
        Assert.Equal(1, told);
        Assert.False(Bar.blocker.On);
    }

    [Fact]
    public void AClickGoesWhereTheItemSays()
    {
        // Nobody would answer the request that leads home.
        DServerConnection.connectionEnabled = false;
        var heard = Listen(ApplicationFacade.SIDE_BAR_CLICK);
        Listen("module_deck", "module_lion");
        var lion = Item("lion", 1);
        lion.moduleParam = "5";
        ShowMenu(Item("deck", 0), lion, new ToolBarItemVO { tag = "back", position = 2, isEscapeResponse = true });

        Tap("deck");
        Tap("lion");
        Game.Key(Key.Escape);
        Assert.Equal(["sideBarClick module_deck", $"sideBarClick {typeof(OpenModuleWithParameterVO)}", "sideBarClick module_home"], heard);

        int own = 0;
        Send(ApplicationConstants.REGIST_SIDE_TOOL_BAR_CLICK_BY_TAG, new SideButtonClickHandlerVO { tag = "deck", clickHandler = (_, _) => own++ });
        heard.Clear();
        Tap("deck");
        Assert.Equal(1, own);
        Assert.Empty(heard);
        ShowMenu(Item("deck", 0));
        Tap("deck");
        Assert.Equal(["sideBarClick module_deck"], heard);
    }

    [Fact]
    public void AGreyButtonIsDead()
    {
        Listen("module_deck");
        var item = Item("deck", 0);
        item.isEscapeResponse = true;
        ShowMenu(item);
        var deck = Bar.FindToolBarItemByTag("deck")!;
        var heard = Listen(ApplicationFacade.SIDE_BAR_CLICK);

        MainContainer.EnableSideButtonByTag("deck", false);
        MainContainer.EnableSideButtonByTag("deck", false);
        Assert.Equal("common_sprite_deck_grey", deck.icon.SpriteName);
        Assert.True(deck.icon.IsValid);
        Assert.Throws<InvalidOperationException>(() => Tap("deck"));
        Game.Key(Key.Escape);
        Assert.Empty(heard);

        MainContainer.EnableSideButtonByTag("deck");
        Assert.Equal("common_sprite_deck", deck.icon.SpriteName);
        Tap("deck");
        Assert.Single(heard);
    }

    [Theory]
    [InlineData(0, null), InlineData(3, "3"), InlineData(14, "14"), InlineData(-1, "NEW")]
    public void BadgesTellHowMuchWaits(int points, string? shown)
    {
        ShowMenu(Item("guild", 0), Item("deck", 1));
        Send(ApplicationFacade.SET_SIDE_BAR_TIP, new SideButtonTipVO("guild", 5));
        Send(ApplicationFacade.SET_SIDE_BAR_TIP, new SideButtonTipVO("guild", points));
        Assert.Equal(shown, Bar.Tools[0].GetInChildren<NumberTip>()?.number.Text);
        Assert.Null(Bar.Tools[1].GetInChildren<NumberTip>());

        Send(ApplicationFacade.HIDE_SIDE_TOOL_BAR_TIP);
        Assert.Null(Bar.Tools[0].GetInChildren<NumberTip>());
    }

    [Theory]
    [InlineData(14, false), InlineData(15, true)]
    public void FoilsComeWithTheirLevelAndAreNewAtFirst(int level, bool shown)
    {
        Send(ApplicationFacade.USER_INFO_UPDATE, new PlayerInfo { level = level });
        ShowMenu(new ToolBarItemVO { tag = "foil", moduleName = ApplicationFacade.MODULE_CARD_FOIL, needTip = 1 });
        Assert.Equal(shown, ShownTags.Contains("foil"));
        Assert.Equal("NEW", Bar.Tools[0].GetInChildren<NumberTip>(hiddenToo: true)!.number.Text);
    }

    /// <summary>What a button shows before its time is up and after.</summary>
    [Theory]
    [InlineData(true, false, false, "00:00:02 ring", "-")]
    [InlineData(true, true, false, "00:00:02 fire", "-")]
    [InlineData(false, false, false, "00:00:02", "-")]
    [InlineData(true, true, true, "00:00:02 fire", "00:00:00 ring")]
    public void ACountDownEnds(bool ring, bool fire, bool always, string before, string after)
    {
        ShowMenu(Item("guild", 0));
        var guild = Bar.Tools[0];
        Send(ApplicationFacade.SET_SIDE_BAR_COUNTDOWN, new SideButtonCountdownVO("guild", 3, ring, fire, "War ends", "tag_guild", always));
        Game.Step(1);
        Assert.Equal(before, Read());
        Game.Step(2.5f);
        Assert.Equal(after, Read());

        string Read()
        {
            string time = guild.countDownNode.Shown ? guild.countDown.Text : "-";
            return time + (guild.ringEffect.Shown ? " ring" : "") + (guild.fireEffect!.Shown ? " fire" : "");
        }
    }

    [Fact]
    public void ACountDownStaysWithItsTag()
    {
        ShowMenu(Item("guild", 0));
        Send(ApplicationFacade.SET_SIDE_BAR_COUNTDOWN, new SideButtonCountdownVO("guild", 90_061, false, false, "", "", false));
        ShowMenu(Item("guild", 0));
        Assert.StartsWith("25:01:0", Bar.Tools[0].countDown.Text, StringComparison.Ordinal);
        Assert.True(Bar.Tools[0].countDownNode.Shown);
        ShowMenu(Item("deck", 0));
        Assert.False(Bar.Tools[0].countDownNode.Shown);
    }

    [Theory]
    [InlineData(2.5f, 0), InlineData(4, 1.5f), InlineData(9, 6.5f)]
    public void TheTutorialFindsButtonsFarDown(float position, float steps)
    {
        ShowMenu([.. Enumerable.Range(0, 10).Select(place => Item($"tool{place}", place)), Item("goal", position)]);
        float start = Bar.train.LocalPosition.Y;
        var heard = Listen(ApplicationFacade.FTE_PONG_HINT_OBJECT);
        Send(ApplicationFacade.FTE_PING_HINT_OBJECT, "module_goal");
        Send(ApplicationFacade.FTE_PING_HINT_OBJECT, "module_nowhere");
        Assert.Single(heard);
        Assert.Equal(steps * Bar.spacing, Bar.train.LocalPosition.Y - start, 0.1f);

        ShowMenu(Item("deck", 0));
        Send(ApplicationFacade.FTE_PING_HINT_OBJECT, "module_goal");
        Assert.Single(heard);
    }

    [Fact]
    public void GemsCountUpUnlessTheyHaveToWait()
    {
        ShowMenu();
        var gems = Bar.userGems.label;
        SetGems(99);
        Assert.Equal("99", gems.Text);
        SetGems(1099);
        Game.Step(0.5f);
        Assert.InRange(int.Parse(gems.Text, CultureInfo.InvariantCulture), 500, 700);
        Game.Step(0.6f);
        Assert.Equal("1099", gems.Text);

        Send(ApplicationConstants.TOOL_BAR_PANEL_STOP_UPDATE_GEMS);
        SetGems(50);
        SetGems(1100);
        Assert.Equal("1099", gems.Text);
        Send(ApplicationConstants.TOOL_BAR_PANEL_RESTORE_GEMS);
        Game.Step(1.1f);
        Assert.Equal("1100", gems.Text);

        void SetGems(int count)
        {
            Send(ApplicationFacade.USER_INFO_UPDATE, new PlayerInfo { gems = count });
            Game.Step(Clock.NominalFrame);
        }
    }

    private static ToolBarItemVO Item(string tag, float position) => new()
    {
        tag = tag,
        position = position,
        moduleName = "module_" + tag,
        iconSprite = "common_sprite_deck",
        needTip = tag == "deck" ? 0 : 1,
    };

    private void ShowMenu(params ToolBarItemVO[] items)
    {
        ToolBarPanelHelper.SetToolBarPanel(new MenuVO { menu = [.. items] });
        Game.Step(Slide);
    }

    private void Tap(string tag)
    {
        var button = Bar.FindToolBarItemByTag(tag)!.button.Object;
        button.Name = "button of " + tag;
        Game.Tap(button.Name);
    }
}
