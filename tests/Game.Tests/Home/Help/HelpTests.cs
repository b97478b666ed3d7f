using System.Text;
using TextBook = LocalServer.World.TextBook;

namespace Game.Tests.Home.Help;

public sealed class HelpTests : ClientTest
{
    [Fact]
    public void EveryFeatureHasItsPagesInEveryLanguage()
    {
        GoHome();
        TextBook[] books = [.. TextBook.Languages.Select(language => new TextBook(language))];
        foreach (var type in Enum.GetValues<HelpPages.HELP_TYPE>().Where(type => type != HelpPages.HELP_TYPE.NONE))
        {
            // A festival has pages of its own, when there is one.
            if (type == HelpPages.HELP_TYPE.FESTIVAL)
                HomeData!.festival_info = new FestivalInfo { id = 1 };
            var help = HelpPages.CreateHelpByType((int)type);
            Assert.True(help.TotalPages > 0, $"{type} has no page");
            for (int page = 1; page <= help.TotalPages; page++)
            {
                string text = $"{help.ContentPreKey}.{page}";
                string title = help.desc2TitleKey.GetValueOrDefault(text, help.TitleKey!);
                Assert.All(books, book =>
                    Assert.True(book.Find(text) != null && book.Find(title) != null, $"{type}, page {page}: no text {text} or {title}"));
            }
        }
    }

    [Fact]
    public void AFeaturesHelpIsReadPageByPage()
    {
        GoHome();
        Send(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.GVG_CLASS);
        Game.WaitFor("Your base");
        Assert.Null(Arrow("Back"));
        Game.Tap("Forward");
        Assert.Contains("The two wars", Game.Texts);
        Assert.Contains("2 / 3", Game.Texts);
        Game.Tap("Forward");
        Assert.Null(Arrow("Forward"));
        Game.Tap("Back");
        Assert.Contains("The two wars", Game.Texts);

        Game.Key(Key.Escape);
        Game.Step(0.5f);
        Assert.DoesNotContain("The two wars", Game.Texts);
        Assert.Contains("Zodiac", Game.Texts);

        static ViewObject? Arrow(string name) =>
            World.Root.GetInChildren<TowerMapHelp>()!.Object.FindDeep(name) is { Shown: true } arrow ? arrow : null;
    }

    [Fact]
    public void TheTextStandsBelowThePictureOfItsPage()
    {
        GoHome();
        GDSProxy.Instance.gdsVO!.towerMapHelpInfo = "1,0,1";
        Send(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.BOSS_TOWER);
        Game.WaitFor("1 / 3");
        var help = World.Root.GetInChildren<TowerMapHelp>()!;
        Game.WaitFor(() => help.pic.Object.Shown);
        Assert.True(Bounds.InWorld(help.content.Object).Top < Bounds.InWorld(help.pic.Object).Bottom);

        Game.Tap("Forward");
        Assert.False(help.pic.Object.Shown);
        Assert.StartsWith("\n", help.content.Text, StringComparison.Ordinal);
    }

    [Fact]
    public void TheHelpScreenRemembersTheTopic()
    {
        GoHome();
        Open(ApplicationFacade.MODULE_HELP);
        Game.WaitFor("The beginning");
        Game.Tap("Parties");
        Assert.Contains(Game.Texts, text => text.Contains("three squads", StringComparison.Ordinal));
        Assert.DoesNotContain("Help centre", World.Root.GetAll<HelpButton>(hiddenToo: true).Select(button => button.name.Text));

        Game.Tap("Home");
        Game.WaitFor("Zodiac");
        Open(ApplicationFacade.MODULE_HELP);
        Game.Step(0.5f);
        Assert.Equal("Parties", World.Root.GetInChildren<HelpView>()!.title.Text);
    }

    [Fact]
    public void TheHelpCentreLearnsWhoAsksFromASignedQuery()
    {
        string? opened = null;
        Browser.Opener = address => (opened = address.AbsoluteUri) != null;
        HelpCentre.SignToken = "0123456789abcdef0123456789abcdef";
        HelpCentre.Endpoint = "http://help.example";
        Assert.False(HelpCentre.IsOpen);
        HelpCentre.Endpoint = "https://help.example";
        GoHome();
        PlayerInfoProxy.GetPlayerInfo()!.name = "Ann&naid=1=??>>";
        Open(ApplicationFacade.MODULE_HELP);
        Game.WaitFor("The beginning");
        World.Root.GetAll<HelpButton>().Single(button => button.name.Text == "Help centre").OnClick();

        string data = opened!["https://help.example/index.php/help/index?data=".Length..];
        Assert.DoesNotContain(data, character => character is '+' or '/' or '=');
        string query =
            Encoding.UTF8.GetString(Convert.FromBase64String(data.Replace('-', '+').Replace('_', '/').PadRight((data.Length + 3) / 4 * 4, '=')));
        string[] parts = query.Split("&sign=");
        Assert.Equal(ZUtil.getMD5Hash($"{parts[0]}&token={HelpCentre.SignToken}"), parts[1]);
        Assert.Equal("Annnaid1??>>", parts[0].Split('&')
            .Single(field => field.StartsWith("player_name=", StringComparison.Ordinal))["player_name=".Length..]);
        Assert.Single(parts[0].Split('&'), field => field.StartsWith("naid=", StringComparison.Ordinal));
    }
}
