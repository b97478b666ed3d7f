namespace Tour.Login;

public sealed class SeasonMoveStops
{
    [Stop("move")]
    private static void Choice(Visit visit) => visit.Menu("upgrade").Menu("migration").See<MigrationSeasonSelectView>();

    [Stop("move.whole")]
    private static void Whole(Visit visit)
    {
        Choice(visit);
        visit.Tap("Whole").See<ServerMigrationView_New>();
    }

    [Stop("move.cards")]
    private static void Cards(Visit visit)
    {
        Choice(visit);
        visit.Tap("Afresh").Menu("option_apply").See<MultiCardSelectView>();
        for (int i = 0; i < 4; i++)
            visit.Tap<UICardPageItem>(tile => !tile.IsMarked && tile.GetInnerData() != null);
    }

    [Stop("move.letter")]
    private static void Letter(Visit visit)
    {
        Cards(visit);
        visit.Tap("Keep").WaitFor("@teamLeague.button.enrolled").Tap("OK").See<HomePanelView>();
        visit.Tap("Mail").Tap("NoticesTab").Tap<InboxMsgItem>().See<ReadMailView>();
    }
}
