using System.Numerics;
using LocalServer.Players;

namespace Tour.Decks;

public sealed class DeckStops
{
    private static readonly Vector2 toGrid = new(420, 0);

    [Stop("deck")]
    private static void Party(Visit visit) => visit.Menu("deck").See<DeckManagerPanelView>().Wait(1);

    [Stop("deck.settled", Player = StartingState.Settled)]
    private static void Settled(Visit visit) => Party(visit);

    [Stop("deck.new", Player = StartingState.New)]
    private static void New(Visit visit) => Party(visit);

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

    [Stop("deck.editor.settled", Player = StartingState.Settled)]
    private static void SettledEditor(Visit visit) => Editor(visit);

    [Stop("deck.editor.sort")]
    private static void Sort(Visit visit) => visit.Menu("deck").Menu("edit").Menu("sort");

    [Stop("deck.editor.finder")]
    private static void Finder(Visit visit)
    {
        Editor(visit);
        foreach (StorageItem slot in visit.Find<StorageDeck>().slotList[2..])
        {
            visit.Game.Drag(slot, toGrid);
            visit.Wait(1);
        }

        visit.Menu("sort").Menu("sort").Tap<ComboItemView>(icon => icon.data != null).See<ComboEditorView>().Wait(2);
    }

    [Stop("deck.editor.classic")]
    private static void Classic(Visit visit)
    {
        NewDeckEditPanelMediator.useOldDeckEdit = true;
        visit.Menu("deck").Menu("edit").See<DeckEditPanelView>().Wait(2);
    }

    [Stop("deck.wheelwar")]
    private static void WheelWar(Visit visit)
    {
        visit.Send(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_HOME);
        DeckItemVO[] cards = new GetCardsVO([.. Enumerable.Range(1, 90)], []).cards!;
        Leagues.TakeWheelWarParty(new WheelWarPartyVO { atkParty = Groups(1), defParty = Groups(40), cards = cards });
        visit.Send(ApplicationFacade.MODULE_NEW_DECK_EDITOR, new DeckEditVO { editMode = DeckEditMode.WheelWar }).See<DeckTopWheelWarInfo>().Wait(2);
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

    private static TournamentProxy Leagues => ProxyManager.GetProxy<TournamentProxy>()!;

    /// <summary>Three stored groups of cards with ids that follow each other, each smaller than the one before.</summary>
    private static MirrorDeckItemVO?[][] Groups(int firstCard) => WheelWarDeckEditVO.ForEachGroup(group =>
        GDSProxy.Instance.gds_GetMulitCard(Enumerable.Range(firstCard + group * DeckProxy.nTeamSize, DeckProxy.nTeamSize - 3 * group))
            .Select(card => (MirrorDeckItemVO?)new MirrorDeckItemVO().CopyFrom(card))
            .ToArray());
}
