using System.Numerics;
using LocalServer.People;
using LocalServer.Players;
using LocalServer.Social.Invites;
using LocalServer.Social.Post;

namespace Game.Tests.Social;

public sealed class InboxTests : ClientTest
{
    private static InboxProxy Inbox => Model<InboxProxy>()!;

    private static List<string?> Titles => [.. World.Root.GetAll<InboxMsgItem>().Select(row => row.comp_header.lb_subject.Text)];

    [Fact]
    public void AnInhabitantAnswersWithinAMinuteAndTheirCodeBringsThePresent()
    {
        OpenInbox("SentTab");
        Tap("Compose");
        Assert.False(World.FindComponent<ComposeMailView>()!.btn_send.isEnabled);
        Game.Type("tilda fenwick");
        Tap("Body");
        Game.Type("May I have your code?");
        Tap("Send");
        Assert.Equal(["(no subject)"], Titles);

        Tap("Home");
        int before = PlayerInfoProxy.GetPlayerInfo()!.newMail;
        Game.WaitFor(() => World.FindComponent<InboxTip>()!.number.Text == Utils.IntToString(before + 1), seconds: 95);
        Tap("Mail");
        Tap("LettersTab");
        Tap("Re: (no subject)");
        string code = World.FindComponent<ReadMailView>()!.lb_body.Text.Split("friend code: ")[1][..8];

        int gems = PlayerInfoProxy.GetPlayerInfo()!.gems;
        Open(ApplicationFacade.MODULE_FRIEND_REWARDS_INPUT);
        Tap("FriendCode");
        Game.Type(code.ToUpperInvariant());
        Tap("Confirm");
        Game.WaitFor("Among friends");
        Assert.Equal(gems + 100, PlayerInfoProxy.GetPlayerInfo()!.gems);
    }

    [Fact]
    public void ALetterThatTheEndOfTheGameInterruptsGoesOnAfterwards()
    {
        OpenInbox("SentTab");
        Tap("Compose");
        Game.Type("Zarifa");
        Tap("Body");
        Game.Type("Where was I?");
        Restart();
        WaitForHome();
        Open(ApplicationFacade.MODULE_INBOX);
        Tap("Compose");
        Game.Type(" Here.");
        Tap("Send");
        Assert.Equal(("Zarifa", "Where was I? Here."), (Sent("MailService.sendMail")[^1]["name"], Sent("MailService.sendMail")[^1]["body"]));

        Tap("Compose");
        Assert.Equal("", World.FindComponent<ComposeMailView>()!.Body);
    }

    [Fact]
    public void ALetterIsKeptUntilItIsSentOrCancelled()
    {
        OpenInbox("SentTab");
        Tap("Compose");
        Game.Type("Zarifa");
        Tap("Body");
        Game.Type("A long letter");
        Game.Key(Key.Escape);
        Game.Step(1);
        Tap("Compose");
        Assert.Equal(("Zarifa", "A long letter"), (World.FindComponent<ComposeMailView>()!.SendTo, World.FindComponent<ComposeMailView>()!.Body));

        Tap("CloseLetter");
        Tap("Compose");
        Assert.Equal("A long letter", World.FindComponent<ComposeMailView>()!.Body);
        // The game may be killed while it is open.
        Assert.Equal("A long letter", ProxyManager.GetProxy<InboxProxy>()!.Draft!.body);
        Tap("Cancel");
        Tap("Compose");
        Assert.Equal("", World.FindComponent<ComposeMailView>()!.Body);
    }

    [Fact]
    public void EnterLeadsThroughTheHeadOfALetterToItsBody()
    {
        OpenInbox("SentTab");
        Tap("Compose");
        foreach (string line in new[] { "Zarifa", "Lanterns" })
        {
            Game.Type(line);
            TextInput.Key(EditKey.Enter);
        }

        Game.Type("How many?");
        var letter = World.FindComponent<ComposeMailView>()!;
        Assert.Equal(("Zarifa", "Lanterns", "How many?"), (letter.SendTo, letter.Subject, letter.Body));
    }

    [Fact]
    public void ALetterAndTheOwnCodeForFriendsCanBeCopied()
    {
        OpenInbox("LettersTab", player => Write(player, "my code"));
        Tap("my code");
        Game.Tap(World.FindComponent<ReadMailView>()!.lb_body);
        TextInput.Key(EditKey.SelectAll);
        TextInput.Key(EditKey.Copy);
        Assert.Equal("text", TextInput.Clipboard.Text);
        Assert.False(TextInput.Key(EditKey.Escape));

        Send(ApplicationFacade.MENU_OPTION_GO_HOME);
        Game.Step(1);
        Tap("Invite");
        var code = World.FindComponent<FriendRewardsView>()!.myCode;
        Game.Tap(code);
        TextInput.Key(EditKey.Copy);
        Assert.Equal((8, code.Text), (code.Text.Length, TextInput.Clipboard.Text));
    }

    [Fact]
    public void OfOverlappingDeletesEachRemovesOnlyItsOwnMail()
    {
        int[] ids = [];
        OpenInbox("LettersTab", player => ids = [Write(player, "first").Id, Write(player, "second").Id]);
        Server.Trouble.Delay("MailService.delMail", TimeSpan.FromSeconds(1));
        Inbox.DelMail([ids[0]], isInbox: true);
        Game.Step();
        Server.Trouble.Fail("MailService.delMail", LocalServer.Requests.ErrorCode.Silent, times: 1);
        Inbox.DelMail([ids[1]], isInbox: true);
        Game.Step(3);

        Assert.Equal(["second", "Welcome to town"], Titles);
    }

    [Fact]
    public void TheListsOutliveARestartAndADamagedInboxIsFetchedAnew()
    {
        OpenInbox("LettersTab", player => Write(player, "kept"));
        Inbox.SendMail("Zarifa", "mine", "text");
        Game.Step(1);
        int newest = Inbox.maxMailId;
        Restart();
        WaitForHome();
        Assert.Equal(newest, Inbox.maxMailId);

        File.WriteAllText(LocalStorageProxy.CacheFilePath("inbox", $"inbox_1_{ApplicationVO.uid}"), "{\"mails\":[{");
        Restart();
        WaitForHome();
        Open(ApplicationFacade.MODULE_INBOX);
        Tap("SentTab");
        Assert.Equal(["mine"], Titles);
        Tap("LettersTab");
        Assert.Equal("0", Sent("MailService.getInbox")[^1]["maxId"]);
        Assert.Contains("kept", Titles);
    }

    [Fact]
    public void AFullInboxShowsTheLettersThatTheServerKeeps()
    {
        OpenInbox("LettersTab", player =>
        {
            for (int i = 1; i < Mailbox.MostLetters; i++)
                Write(player, $"letter {i}");
        });
        Assert.Contains("letter 1", Titles);

        Tap("Home");
        ChangePlayer(player => Write(player, "one more"));
        Open(ApplicationFacade.MODULE_INBOX);
        Game.Step(1);
        Tap("LettersTab");
        Assert.Equal(["letter 3", "letter 2", "Welcome to town"], Titles[^3..]);
    }

    [Fact]
    public void CheckedLettersAreBlockedAndDeletedButPublicOnesCannotBeBlocked()
    {
        OpenInbox("LettersTab", player => Write(player, "buy lanterns"));
        var footer = World.FindComponent<InboxFooter>()!;
        var boxes = World.Root.GetAll<ItemChecker>();
        Game.Tap(boxes[0]);
        Game.Tap(boxes[1]);
        Assert.True(footer.checkAllFlag);
        Assert.False(footer.btn_block.isEnabled);

        Game.Tap(boxes[1]);
        Game.Step(1);
        Tap("Block");
        Tap("Delete");
        Assert.Equal(["Welcome to town"], Titles);

        Tap("BlockedTab");
        Assert.Contains("Zarifa", Game.Texts);
        Tap("Unblock");
        Assert.DoesNotContain("Zarifa", Game.Texts);
    }

    [Fact]
    public void AfterADeletionAtItsEndTheListIsSeenFromItsTop()
    {
        OpenInbox("LettersTab", player =>
        {
            for (int i = 1; i <= 15; i++)
                Write(player, $"letter {i}");
        });
        World.FindComponent<InboxPanelView>()!.dragPanel.MoveRelative(new Vector2(0, 800));
        Game.Step(1);
        foreach (var box in World.Root.GetAll<ItemChecker>().Skip(4))
            box.Toggle(true);
        World.FindComponent<InboxPanelView>()!.OnCheckboxToggle();
        Tap("Delete");

        Assert.Equal(["letter 15", "letter 14", "letter 13", "letter 12"], Titles);
        Assert.All(World.Root.GetAll<InboxMsgItem>(), row => Assert.True(Game.CanTouch(row.Object)));
    }

    [Fact]
    public void AnAnswerToOnesOwnLetterHasNoSubject()
    {
        OpenInbox("SentTab");
        Inbox.SendMail("Zarifa", "mine", "text");
        Tap("mine");
        Game.Tap(World.FindComponent<ReadMailView>()!.btn_reply);
        Game.WaitFor(() => World.FindComponent<ComposeMailView>() != null);
        Game.Type("One more thing");
        Tap("Send");
        Assert.Equal(
            ("Zarifa", "(no subject)", "One more thing"),
            (Sent("MailService.sendMail")[^1]["name"], Sent("MailService.sendMail")[^1]["title"], Sent("MailService.sendMail")[^1]["body"]));
    }

    [Fact]
    public void AClaimMarksItsOwnAttachmentWhereverTheRowsHaveGone()
    {
        OpenInbox("AttachmentsTab", player =>
        {
            for (int i = 1; i <= 20; i++)
                Mail.Send(player, "giftbox", Goods.Gems(i));
        });
        var list = World.FindComponent<AttachmentsListView>()!;
        int gems = PlayerInfoProxy.GetPlayerInfo()!.gems;
        var first = World.FindComponent<AttachmentItemView>()!.Data;
        Server.Trouble.Delay("MailService.attachmentReceive", TimeSpan.FromSeconds(1));
        Game.Tap(World.FindComponent<AttachmentItemView>()!.ReceiveTrigger);
        list.ClipPanel.MoveRelative(new Vector2(0, 10 * AttachmentsListView.ITEM_HEIGHT));
        Game.Step(2);

        Assert.Equal(6, World.Root.GetAll<AttachmentItemView>().Count);
        Assert.DoesNotContain("Claimed", Game.Texts);
        Assert.Contains("Parcels (19) ", Game.Texts);
        Assert.Equal(gems + 20, PlayerInfoProxy.GetPlayerInfo()!.gems);
        list.ClipPanel.MoveRelative(new Vector2(0, -10 * AttachmentsListView.ITEM_HEIGHT));
        Assert.Same(first, Assert.Single(World.Root.GetAll<AttachmentItemView>(), row => !row.ReceiveTrigger.isEnabled).Data);

        Tap("ClaimAll");
        Assert.Equal(gems + 210, PlayerInfoProxy.GetPlayerInfo()!.gems);
        Assert.DoesNotContain("Claim", Game.Texts);
        Assert.Contains("Parcels", Game.Texts);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void AClaimLeavesTheListWhereTheWheelHasBroughtIt(int notchesBack)
    {
        OpenInbox("AttachmentsTab", player =>
        {
            for (int i = 1; i <= 9; i++)
                Mail.Send(player, "giftbox", Goods.Gems(i));
        });
        foreach (int notch in (int[])[.. Enumerable.Repeat(-1, 20), .. Enumerable.Repeat(1, notchesBack)])
        {
            World.FindComponent<AttachmentsListView>()!.ClipPanel.Scroll(notch);
            Game.Step(0.5f);
        }

        var seen = World.Root.GetAll<AttachmentItemView>().FindAll(row => Game.CanTouch(row.ReceiveTrigger.Object));
        Game.Tap(seen.MinBy(row => row.Position.Y)!.ReceiveTrigger);
        Game.Step(2);

        Assert.Contains("Claimed", Game.Texts);
    }

    [Fact]
    public void ASwipeAtTheEndOfTheParcelsLeavesTheLastOneInSight()
    {
        OpenInbox("AttachmentsTab", player =>
        {
            for (int i = 1; i <= 9; i++)
                Mail.Send(player, "giftbox", Goods.Gems(i));
        });
        var list = World.FindComponent<AttachmentsListView>()!;
        for (int notch = 0; notch < 20; notch++)
        {
            list.ClipPanel.Scroll(-1);
            Game.Step(0.5f);
        }

        float end = list.ClipPanel.LocalPosition.Y;
        Game.Drag(list.ItemsRoot, new Vector2(40, 0));
        Game.Step(2);
        Assert.Equal(end, list.ClipPanel.LocalPosition.Y, tolerance: 5f);
    }

    [Fact]
    public void ARefusedPresentCanBeClaimedAgain()
    {
        OpenInbox("SpecialTab");
        var tab = World.FindComponent<InboxPanelView>()!.menu_specialReward;
        int waiting = tab.Unread;
        Server.Trouble.Fail("MailService.claimSpecialRewards", LocalServer.Requests.ErrorCode.Silent, times: 1);
        Tap("Claim");
        Assert.Equal(waiting, tab.Unread);
        Assert.DoesNotContain("Claimed", Game.Texts);

        Tap("Claim");
        Assert.Equal(waiting - 1, tab.Unread);
        Tap("SpecialTab");
        Assert.DoesNotContain("Bread and salt", Game.Texts);
    }

    [Fact]
    public void ANoticesButtonPostsItsActionAndTheAnsweredNoticeGoes()
    {
        OpenInbox("NoticesTab", player => Mail.Notify(player, "invite_used", "[url=https://example.org]Eve", 10)
            .WithButton("inbox.main.delete", "MailService.getNotification", 7));
        Tap("[url=https://example.org]Eve used");
        Tap("Delete");

        Assert.Contains(Sent("MailService.getNotification"), form => form["param"] == "7");
        Game.WaitFor("Nothing here");
    }

    [Fact]
    public void WhatPlayersWriteIsNeitherAKeyNorMarkup()
    {
        const string trap = "@key.common.ok [url=file:///etc]x[/url]";
        OpenInbox("LettersTab", player => Write(player, trap).Body = trap);
        Tap(trap);
        Assert.Equal(2, Game.Texts.Count(text => text == trap));
        Game.Key(Key.Escape);
        Assert.Equal(1, World.FindComponent<InboxPanelView>()!.menu_inbox.Unread);
    }

    [Fact]
    public void LinksOpenOnlyWebPagesAndNameThePlayerBeforeTheFragment()
    {
        GoHome();
        var opener = Browser.Opener;
        var opened = new List<string>();
        Browser.Opener = address =>
        {
            opened.Add(address.AbsoluteUri);
            return true;
        };
        foreach (string link in new[] { "https://example.org/a", "http://example.org/?b=1#top", "file:///etc/passwd", "--help", "" })
            ReadMailView.OpenURL(link);
        Browser.Opener = opener;

        string who = $"uid={ApplicationVO.uid}&serverid=1";
        Assert.Equal([$"https://example.org/a?{who}", $"http://example.org/?b=1&{who}#top"], opened);
    }

    [Fact]
    public void ActorsAreNamedByTheirPrefixes()
    {
        GoHome();
        string[] actors = ["guildBoss_7001", "guildBoss_7", "guiltMemberType_1", "@_common.ok", "@_", "Eve"];
        string[] shown = [DataStr.getString("boss.name.7001"), "guildBoss_7", "guiltMemberType_1", "OK", "@_", "Eve"];
        Assert.Equal(shown, actors.Select(NotificationItemVO.DisplayForm));
    }

    [Fact]
    public void AMalformedFriendCodeNeverLeavesTheClient()
    {
        GoHome();
        string own = "";
        ChangePlayer(player => own = Invitations.CodeOf(player));
        Open(ApplicationFacade.MODULE_FRIEND_REWARDS_INPUT);
        Game.Step(1);
        (string, string)[] cases = [("abc", "has 8 letters"), ("abcd-efg", "only letters"), (own.ToUpperInvariant(), "your own code")];
        foreach ((string code, string error) in cases)
        {
            Game.Get<TextField>("FriendCode").Text = code;
            Tap("Confirm");
            Game.WaitFor(error);
            Tap("OK");
        }

        Assert.Empty(Sent("FriendService.confirmCode"));
    }

    [Fact]
    public void AChosenAvatarStandsForThePlayer()
    {
        GoHome();
        int leader = PlayerInfoProxy.GetPlayerInfo()!.hero;
        PlayerInfoProxy.Instance!.GetPhotosInfo();
        Game.Step(1);
        var other = World.Root.GetAll<PhotoItem>()
            .First(cell => cell.data is { status: true } photo && photo.cardId != leader && Game.CanTouch(cell.Object));
        Game.Tap(other);
        Tap("Take this one");

        Assert.Equal(other.data!.cardId, PlayerInfoProxy.GetPlayerInfo()!.leaderCard!.id);
        Assert.Null(World.FindComponent<PhotosView>());
    }

    private static Letter Write(LocalServer.Players.Player player, string title) =>
        Mail.Write(player.Turn.Other(Faces.Find(player.Turn, "Zarifa")!.Uid), player, title, "text");

    private void OpenInbox(string tab, Action<LocalServer.Players.Player>? prepare = null)
    {
        GoHome();
        if (prepare != null)
            ChangePlayer(prepare);
        Open(ApplicationFacade.MODULE_INBOX);
        Game.Step(1);
        if (tab != "AttachmentsTab")
            Tap(tab);
    }

    private void Tap(string target)
    {
        Game.Step(0.5f);
        Game.Tap(target);
        Game.Step(1);
    }
}
