using Tour;
using Tour.Home;

namespace Game.Tests.WildPlay;

/// <summary>Leads home from wherever wild play has ended, by what the screens themselves offer.</summary>
internal sealed class WayHome(Visit visit, WildPlayer player)
{
    /// <summary>Enough for all first lessons, from the choice of a clan on.</summary>
    private const int MostSteps = 300;

    private readonly GameHost game = visit.Game;

    /// <summary>A restart begins with a message, below which the old home screen may still be.</summary>
    private static bool IsHome => DServerConnection.connectionEnabled && Plays.Top == ApplicationFacade.MODULE_HOME;

    /// <summary>Until the player tries again, the client can't know what the server did.</summary>
    private bool IsOfferedRetry => game.Texts.Contains(DataStr.getLocalString("common.network.retry"));

    private static bool CanSaveParty => CommonProxyProvider.DeckProxy is { IsAffordable: true } party && !party.IsLeaderEmpty();

    private static bool IsInLesson => FTEMediator.bIsInFTEScreen || DServerConnection.enableFTEServer;

    public void Walk()
    {
        for (int steps = 1; !IsHome || IsOfferedRetry; steps++)
        {
            if (steps > MostSteps)
                throw new InvalidOperationException($"No way leads out of {Plays.Top}: {string.Join(" | ", game.Texts)}");
            // Now and then something else, for whoever has got into a circle.
            if (steps % 4 == 0)
                player.Move();
            else
                GoOn(triesMenu: steps % 4 == 1);
            game.Step(1);
        }

        game.WaitFor(() => MainContainer.instance!.rootCamera.TakesTouches);
    }

    private void GoOn(bool triesMenu)
    {
        if (game.Find("ConfirmDialogView/layer/Ok") is { } yes && game.CanTouch(yes))
            game.Tap(yes);
        else if (Plays.Top == ApplicationFacade.MODULE_DECK_MANAGER && !CanSaveParty)
            EditParty();
        else if (Plays.Top == ApplicationFacade.MODULE_NEW_DECK_EDITOR && !CanSaveParty && game.Find("Squad1") is { } first && game.CanTouch(first))
            AppointLeader();
        else if (Plays.Top == ApplicationFacade.MODULE_FACTION && game.Find("Clan2") is { } clan && game.CanTouch(clan))
            visit.Tap("Clan2").See<FactionDescView>().Wait(5).Menu("stage2");
        else if (Plays.Top is ApplicationFacade.MODULE_PVP_FIGHTING or ApplicationFacade.MODULE_BOSS_FIGHTING)
            FirstLessonStops.GoOn(game);
        else if (FirstLessonStops.CurrentStep is { } lesson)
            FirstLessonStops.Obey(game, lesson);
        else if (IsInLesson)
            FirstLessonStops.GoOn(game);
        else if (triesMenu && World.Root.GetAll<ToolBarTemplate>().MinBy(tool => tool.Position.Y) is { } last && game.CanTouch(last.button.Object))
            game.Tap(last.button);
        else
            game.Key(Key.Escape);
    }

    /// <summary>A party that has no leader or costs too much can't be saved and left. The dialog has said what to do.</summary>
    private void EditParty()
    {
        visit.Menu("edit").See<NewDeckEditPanelView>().Wait(2);
        AppointLeader();
        visit.Menu("normal").See<DeckManagerPanelView>();
    }

    private void AppointLeader()
    {
        var party = CommonProxyProvider.DeckProxy!;
        for (int squad = party.GetTeamSize() / DeckProxy.nSquadSize; squad > 0; squad--)
            visit.Tap($"Squad{squad}").Wait(1).Menu("clean").Wait(1);
        var editor = visit.Find<NewDeckEditPanelView>();
        var card = editor.cardPage.Object.GetAll<UICardPageItem>().First(tile => tile.GetInnerData() is { } card && !party.IsDuplicated(card.baseId));
        game.Carry(card, editor.storage.slotList[0].Get<TouchBox>()!.ScreenBox.Center);
    }
}
