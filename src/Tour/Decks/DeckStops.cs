using LocalServer.Players;

namespace Tour.Decks;

public sealed class DeckStops
{
    private const int PartyStage = 10;
    private const int CostStage = 13;

    private static readonly Vector2 ToGrid = new(420, 0);

    [Stop("deck")]
    private static void Party(Visit visit) => visit.Menu("deck").See<DeckManagerPanelView>().Wait(1);

    [Stop("deck.settled", Player = StartingState.Settled)]
    private static void Settled(Visit visit) => Party(visit);

    [Stop("deck.lesson", Player = StartingState.Settled)]
    private static void Lesson(Visit visit)
    {
        Forget(visit, PartyStage).Menu("deck").WaitFor("@fte.deck.party");
        ReadOn(visit).WaitFor("@fte.deck.buffs");
        ReadOn(visit).WaitFor("@fte.deck.edit").Tap<FTEContentView>().WaitFor("@fte.deck.drag").Wait(1).LeaveBy(() => ReadOn(visit));
    }

    [Stop("deck.lesson.cost", Player = StartingState.Settled)]
    private static void CostLesson(Visit visit)
    {
        Forget(visit, CostStage).Menu("deck").See<DeckManagerPanelView>();
        var player = PlayerInfoProxy.GetPlayerInfo()!;
        int mana = player.maxBP;
        player.maxBP = 1;
        visit.Menu("edit").WaitFor("@fte.deck.cost").Wait(1).LeaveBy(() => ReadOn(visit));
        player.maxBP = mana;
    }

    [Stop("deck.buff")]
    private static void Buff(Visit visit) =>
        visit.Menu("deck").Tap<ComboItemView>(icon => icon.data?.skill < DeckManagerPanelView.FirstMissingBuff).See<SkillDialog>();

    [Stop("deck.buff.missing")]
    private static void MissingBuff(Visit visit) =>
        visit.Menu("deck").Tap<ComboItemView>(icon => icon.data?.skill >= DeckManagerPanelView.FirstMissingBuff).See<SkillDialog>();

    [Stop("deck.rules")]
    private static void Rules(Visit visit) => visit.Menu("deck").Tap("Rules").WaitFor("@deck.help.title");

    [Stop("deck.profiles")]
    private static void Profiles(Visit visit) => visit.Menu("deck").Menu("select").Tap("Store").Wait(1).Menu("select").See<DeckSelector>();

    [Stop("deck.profiles.buy")]
    private static void Buy(Visit visit) => visit.Menu("deck").Menu("select").Tap<DeckOption>(row => row.IsForSale).See<DeckOptionPromote>();

    [Stop("deck.editor")]
    private static void Editor(Visit visit) => visit.Menu("deck").Menu("edit").See<NewDeckEditPanelView>().Wait(2);

    [Stop("deck.editor.vault")]
    private static void VaultFromEditor(Visit visit)
    {
        Editor(visit);
        visit.Menu("inventory").See<InventoryGlobalView>().Wait(1);
    }

    [Stop("deck.editor.settled", Player = StartingState.Settled)]
    private static void SettledEditor(Visit visit) => Editor(visit);

    [Stop("deck.editor.drag", Player = StartingState.Settled)]
    private static void Drag(Visit visit)
    {
        Editor(visit);
        var editor = visit.Find<NewDeckEditPanelView>();
        var from = editor.cardPage.PingFirstItem()!.Get<TouchBox>()!.ScreenBox.Center;
        var to = editor.storage.slotList[3].Get<TouchBox>()!.ScreenBox.Center + new Vector2(30, 20);
        foreach (var point in new[] { from, from - new Vector2(40, 0), to + Vector2.One, to })
        {
            Pointer.Feed(point, true);
            visit.Wait(0.1f);
        }

        visit.LeaveBy(() =>
        {
            Pointer.Feed(to, false);
            visit.Wait(1);
        });
    }

    [Stop("deck.editor.sort")]
    private static void Sort(Visit visit) => visit.Menu("deck").Menu("edit").Menu("sort");

    [Stop("deck.editor.finder", Player = StartingState.Settled)]
    private static void Finder(Visit visit)
    {
        Editor(visit);
        var squad = visit.Find<StorageDeck>();
        var partner = squad.GetSquadCombos()[0].deckItems[^1];
        visit.Game.Drag(squad.slotList.Find(slot => slot.data == partner)!, ToGrid);
        visit.Wait(1).Menu("sort").Menu("sort").Tap<ComboItemView>(icon => icon.data != null).See<ComboEditorView>().Wait(2);
    }

    [Stop("deck.editor.classic", Player = StartingState.Settled)]
    private static void Classic(Visit visit)
    {
        NewDeckEditPanelMediator.useOldDeckEdit = true;
        visit.Given(player => player.Give([.. Enumerable.Range(20, 12).Select(id => Goods.Card(id, 1))]));
        visit.Menu("deck").Menu("edit").See<DeckEditPanelView>().Wait(2);
    }

    [Stop("deck.wheelwar")]
    private static void WheelWar(Visit visit)
    {
        visit.See<HomePanelView>();
        var cards = new GetCardsVO([.. Enumerable.Range(1, 90)], []).cards!;
        Leagues.TakeWheelWarParty(new WheelWarPartyVO { atkParty = Groups(1), defParty = Groups(40), cards = cards });
        visit.See<DeckTopWheelWarInfo>().Wait(2);
    }

    [Stop("deck.wheelwar.preview")]
    private static void Preview(Visit visit)
    {
        WheelWar(visit);
        visit.Menu("preview").See<DeckWheelWarPreview>();
    }

    [Stop("deck.wheelwar.archive")]
    private static void Archive(Visit visit)
    {
        WheelWar(visit);
        Leagues.TakeWheelWarArchives(new WheelWarArchivesVO { archives = [Groups(20), Groups(60)] });
        visit.Tap("NextArchive").See<WheelWarArchiveView>();
    }

    [Stop("deck.combos")]
    private static void Combos(Visit visit) => visit.Show("Gallery/Combos");

    [Stop("deck.combos.short")]
    private static void ComboInShort(Visit visit) => visit.Show("Gallery/Combos").Tap("In short").See<ComboDetailView>();

    [Stop("deck.tray")]
    private static void Tray(Visit visit) => visit.Show("Gallery/CardTray").Wait(1).Tap<UICardPageItem>();

    private static TournamentProxy Leagues => TournamentProxy.Instance!;

    private static Visit Forget(Visit visit, int stage) => visit.Given(player => player.Section<Profile>().Tutorial &= ~(1 << stage));

    /// <summary>Lets a lesson finish its sentence, and taps it away.</summary>
    public static Visit ReadOn(Visit visit)
    {
        visit.Wait(4).Game.Tap(new Vector2(Screen.Width, Screen.Height) / 2);
        return visit.Wait(1);
    }

    /// <summary>Three stored groups of cards with ids that follow each other, each smaller than the one before.</summary>
    private static MirrorDeckItemVO?[][] Groups(int firstCard) => WheelWarDeckEditVO.ForEachGroup(group =>
        GDSProxy.Instance.gds_GetMulitCard(Enumerable.Range(firstCard + group * DeckProxy.nTeamSize, DeckProxy.nTeamSize - 3 * group))
            .Select(card => (MirrorDeckItemVO?)new MirrorDeckItemVO().CopyFrom(card))
            .ToArray());
}
