namespace Game.Tests.Decks;

/// <summary>The six parties of the wheel war in the deck editor.</summary>
public sealed class WheelWarTests : DeckScreenTest
{
    private const string Edit = "ArenaService.editRoundParty";

    // Each group has a leader; the first attackers have a second card after a gap.
    private const string Parties = """
        {
          "atkParty": [[{"id":1,"baseId":1}, null, {"id":2,"baseId":2}], [{"id":3,"baseId":3}], [{"id":4,"baseId":4}]],
          "defParty": [[{"id":5,"baseId":5}], [{"id":6,"baseId":6}], [{"id":7,"baseId":7}]],
          "cards": [{"gid":103,"id":3,"baseId":3}, {"gid":105,"id":5,"baseId":5}]
        }
        """;

    public WheelWarTests()
    {
        GoHome();
        Leagues.TakeWheelWarParty(Json.Read<WheelWarPartyVO>(Parties)!);
        Game.Step(2);
    }

    private static TournamentProxy Leagues => Model<TournamentProxy>()!;

    private static List<StorageItem> Squad => Editor.storage.slotList;

    [Fact]
    public void ACardStandsOnceOnASideAndStoredOnesKeepTheirNumber()
    {
        Drag(Tile(card => card.gid == 103), Squad[1]);
        Game.WaitFor(DataStr.getString("ga.wheelwar.error.duplicated"));
        Tap("OK");
        Drag(Tile(card => card.gid == 105), Squad[1]);
        Drag(Squad[0], Squad[2]);
        Tap("Group 2");
        Server.Trouble.Fail(Edit, 10006, times: 1);
        Menu("group_save");

        var sent = Json.Read<WheelWarPartyModifyVO>(Sent(Edit).Single()["party"]!)!;
        Assert.Equal([-3, 105, -1, 0], sent.attack[0][..4]);
        Assert.Equal((-2, -1, -1), (sent.attackDepend, sent.defenceDepend, sent.defence[2][0]));
        Assert.True(Editor.Object.Shown);
    }

    [Theory]
    [InlineData("group_save")]
    [InlineData("multi.back")]
    public void UnchangedPartiesAreNotSent(string wayOut)
    {
        Menu("group_switch");
        Menu(wayOut);

        Assert.Empty(Sent(Edit));
        Assert.False(Editor.Object.Shown);
    }

    [Fact]
    public void ChangedPartiesAreGivenUpOnlyWithAYes()
    {
        Drag(Squad[0], Squad[1]);
        Menu("group_switch");
        Game.Key(Key.Escape);
        Game.WaitFor(DataStr.getString("deck.leave"));
        Tap("Cancel");
        Assert.True(Editor.Object.Shown);

        Menu("multi.back");
        Tap("OK");
        Game.Step(1);
        Assert.False(Editor.Object.Shown);
    }

    /// <summary>Over other screens they lead home.</summary>
    [Fact]
    public void NewsThatAreReadOverTheEditorLeadBackToTheChangedGroup()
    {
        Drag(Squad[0], Squad[1]);
        int[] changed = Slots;
        Open(ApplicationFacade.MODULE_BUY_GEMS);
        Game.Step(1);
        Tap("NewsTab");
        Tap(DataStr.getString("notice.catalog.title"));
        Game.Tap(World.Root.GetAll<SystemMessageCon>().Single(static news => news.Object.Shown).link);
        Game.WaitFor(DataStr.getString("deck.leave"));
        Tap("Cancel");
        Game.Key(Key.Escape);
        Game.Step(1);
        Assert.Equal(ApplicationFacade.MODULE_NEW_DECK_EDITOR, TopModule);
        Assert.Equal(changed, Slots);
    }

    [Fact]
    public void AnArchiveReplacesTheSideAndItsMissingLeaderStopsTheSave()
    {
        Menu("group_switch");
        Leagues.TakeWheelWarArchives(Json.Read<WheelWarArchivesVO>("""{"archives": [null, [[{"id":9,"baseId":9}], null]]}""")!);
        var archives = (WheelWarArchiveView)MainContainer.GetViewByName(ApplicationFacade.MODULE_WHEEL_WAR_ARCHIVE)!;
        Assert.False(archives.load.isEnabled);
        Tap("NextArchive");
        Tap("Load");
        Assert.Equal((9, 1), (DeckProxy.cardSlots[0]!.id, Leagues.WheelWar.result.defenceDepend));

        Menu("group_save");
        Game.WaitFor("Defending group 2 needs a leader in its first slot.");
        Assert.Empty(Sent(Edit));
    }
}
