using LocalServer.Chat;
using LocalServer.Guild;

namespace Game.Tests.Social;

public sealed class ChatTests : ClientTest
{
    private static ZFChatProxy Chat => ZFChatProxy.Instance!;

    private static ZFChatPanel Panel => (ZFChatPanel)MainContainer.GetViewByName(ApplicationFacade.MODULE_CHAT)!;

    [Fact]
    public void LinesOfOneFrameAllGoOutInOrderAndShowAsTheyWereTyped()
    {
        OpenChat();
        Game.Type("[url=https://example.org]first[/url]");
        TextField.Selected!.Submit();
        Panel.SendChatMessage("second");
        Panel.SendChatMessage("   ");
        Panel.SendChatMessage("third");
        Game.Step(3);

        Assert.Equal(["[url=https://example.org]first[/url]", "second", "third"], Rows(Panel.msgFeedGlobal).TakeLast(3));
        Assert.Contains("[url=https://example.org]first[/url]", Game.Texts);
        Assert.Equal(["0", "0", "0"], Sent("BIService.chat").Select(form => form["useGem"]));

        Panel.SendChatMessage("[FF0000]" + new string('w', 100));
        Game.Key(Key.Escape);
        Game.Step(2);
        Assert.False(Panel.showed);
        Assert.Contains("Wanderer 1 : third", Game.Texts);
        Assert.Contains(Game.Texts, text => text.StartsWith("Wanderer 1 : [FF0000]www") && text.TrimEnd().EndsWith("w..."));
    }

    [Fact]
    public void EscapeIsForTheFieldOnlyWhileALineStandsThere()
    {
        OpenChat();
        Game.Type("half a line");
        Assert.True(TextInput.Key(EditKey.Escape));
        Game.Tap("ChatInput");
        TextInput.Key(EditKey.SelectAll);
        TextInput.Key(EditKey.Delete);
        Assert.False(TextInput.Key(EditKey.Escape));
        Assert.Null(TextField.Selected);
    }

    [Fact]
    public void TheWorldHearsOnlyTheDaysLinesButTheGuildHearsAll()
    {
        OpenChat();
        ChangePlayer(player =>
        {
            var quota = player.Section<ChatQuota>();
            quota.Lines = ChatQuota.LinesADay(player.Section<LocalServer.Players.Progress>().Level) - 1;
        });
        Say("the last one");
        Say("one too many");
        Assert.Contains(Game.Texts, text => text.StartsWith("Not sent"));
        Assert.Equal("the last one", Rows(Panel.msgFeedGlobal).Last());

        ChangePlayer(Guilds.Leave);
        Game.WaitFor(() => !Chat.allianceAvailable, seconds: 40);
        ChangePlayer(player => Guilds.Found(player, "Geese"));
        Game.WaitFor(() => Chat.allianceAvailable, seconds: 40);
        Game.Step(1);
        Game.Tap("GuildTab");
        Game.Type("among ourselves");
        TextField.Selected!.Submit();
        Game.Step(3);
        Assert.Equal(["among ourselves"], Rows(Panel.msgFeedAlliance));
        Assert.Equal(2, Sent("BIService.chat").Count);
    }

    [Fact]
    public void WhoWasRemovedFromTheGuildIsToldInItsChat()
    {
        OpenChat();
        Game.Tap("GuildTab");
        ChangePlayer(Guilds.Leave);
        Game.Type("Good morning!");
        TextField.Selected!.Submit();
        Game.Step(1);
        Assert.Equal("You no longer belong to this guild.", Rows(Panel.msgFeedAlliance).Last());
    }

    [Fact]
    public void TheMarkOfNewLinesGoesWithTheGuild()
    {
        OpenChat();
        Send(ChatConstants.CHAT_MESSAGE_RECEIVED, new ChatMessageVO { Type = ChatMessageType.TYPE_CHAT_MESSAGE, body = "news" });
        Assert.True(Panel.aniMsgGuild.Object.Shown);
        ChangePlayer(Guilds.Leave);
        Game.WaitFor(() => !Chat.allianceAvailable, seconds: 40);
        Game.Step(1);
        Assert.False(Panel.aniMsgGuild.Object.Shown);
    }

    /// <summary>Some screens open the guild's tab, and without a guild that leads away from them.</summary>
    [Fact]
    public void WhoHasNoGuildTalksToTheWorldEverywhere()
    {
        GoHome(LocalServer.Players.StartingState.Rich);
        ChangePlayer(Guilds.Leave);
        Game.WaitFor(() => ZFChatProxy.Instance is { socketConnected: true, allianceAvailable: false }, seconds: 40);
        Send(ChatConstants.SHOW_GUILD_PANEL, true);
        Game.Tap("ChatLines");
        Game.Step(3);
        Assert.Equal((true, true), (Panel.Object.Shown, Panel.isGlobalTab));
    }

    [Fact]
    public void AfterABreakTheChatComesBackWithoutRepeatingItself()
    {
        OpenChat();
        Say("before");
        Game.Type("aft");
        Server.Chat.CloseAll();
        Game.WaitFor("Connecting to the chat", seconds: 6);
        Game.Step(24);
        Assert.False(Chat.socketConnected);

        Game.WaitFor("aft", seconds: 2);
        Game.Type("er");
        Game.Tap("Send");
        Game.Step(1);
        Assert.Equal(["before", "after"], Rows(Panel.msgFeedGlobal).Where(text => text is "before" or "after"));
        Assert.Empty(Sent("GameService.getChatServerInfo"));
    }

    [Fact]
    public void WhileTheChatStaysDownItsAddressIsAskedForOnceAMinute()
    {
        OpenChat();
        var open = Connections.Open;
        Connections.Open = (_, _, _) => Task.FromException<Stream>(new IOException("down"));
        Server.Chat.CloseAll();
        Game.Step(90);
        Assert.Single(Sent("GameService.getChatServerInfo"));

        Connections.Open = open;
        Game.WaitFor(() => Chat.socketConnected, seconds: 15);
        Assert.Equal(2, Sent("GameService.getChatServerInfo").Count);
    }

    [Fact]
    public void AMutedPlayerIsNotHeardAndAFeedKeepsItsNewestRows()
    {
        OpenChat();
        Chat.mutePlayer(ApplicationVO.uid!);
        Say("unheard");
        Assert.DoesNotContain("unheard", Rows(Panel.msgFeedGlobal));

        // Lines without a sender, for the hidden feed.
        for (int i = 1; i <= 35; i++)
            Send(ChatConstants.CHAT_MESSAGE_RECEIVED, new ChatMessageVO { Type = ChatMessageType.TYPE_CHAT_MESSAGE, body = $"line {i}" });
        Assert.True(Panel.aniMsgGuild.Object.Shown);
        Panel.msgFeedAlliance.SetActive(true);
        Assert.Equal(Enumerable.Range(7, 29).Select(i => $"line {i}"), Rows(Panel.msgFeedAlliance));
    }

    [Fact]
    public void TheFeedsComeBackFromUnderAScreenButNotFromElsewhere()
    {
        OpenChat();
        Game.Type("half a ");
        Open(ApplicationFacade.MODULE_BUY_GEMS);
        Game.Step(1);
        Assert.False(Panel.Object.Shown);
        Game.Key(Key.Escape);
        Game.Step(1);
        Game.Type("line");
        Assert.Equal("half a line", Panel.msgInput.InputField.Text);

        Open(ApplicationFacade.MODULE_BUY_GEMS);
        Game.Step(1);
        Send(ApplicationFacade.MENU_OPTION_GO_HOME);
        Game.Step(1);
        Assert.Equal((true, false), (Panel.Object.Shown, Panel.showed));
    }

    [Fact]
    public void APopUpChatTakesItsBarAwayWhenItCloses()
    {
        OpenChat();
        Send(ChatConstants.SHOW_CHAT, false);
        Send(ChatConstants.SHOW_CHAT_POPUP, true);
        Game.Step(1);
        Game.Tap("CloseChat");
        Game.Step(1);
        Assert.False(Panel.Object.Shown);
        Assert.True(Touch);
    }

    [Fact]
    public void OnlyReplayedLinesAreDropped()
    {
        var sieve = new ChatLineSieve();
        (long Time, string Uid, string Body, bool IsNew)[] lines =
        [
            (0, "1", "a", false), (10, "1", "a", true), (10, "2", "a", true), (10, "1", "b", true), (10, "1", "a", false),
            (9, "3", "c", false), (long.MaxValue, "1", "d", false), (11, "1", "a", true),
        ];
        Assert.Equal(lines.Select(line => line.IsNew), lines.Select(line => sieve.IsNew(new() { ts = line.Time, uid = line.Uid, body = line.Body })));
    }

    private static IEnumerable<string?> Rows(ChatPanelMessagesFeed feed) =>
        feed.itemsList.Select(row => row.Get<ChatFeedMessageItem>()!.Message!.body);

    private void OpenChat()
    {
        GoHome(LocalServer.Players.StartingState.Rich);
        Game.WaitFor(() => ZFChatProxy.Instance is { socketConnected: true });
        Game.Step(1);
        Game.Tap("ChatLines");
        Game.Step(3);
    }

    private void Say(string line)
    {
        Game.Tap("ChatInput");
        Game.Type(line);
        Game.Tap("Send");
        Game.Step(1);
    }
}
