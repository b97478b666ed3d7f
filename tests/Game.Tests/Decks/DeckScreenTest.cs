using System.Numerics;
using LocalServer.Decks;

namespace Game.Tests.Decks;

/// <summary>What the tests of the deck screens share.</summary>
public abstract class DeckScreenTest : ClientTest
{
    protected static DeckManagerPanelView Manager => (DeckManagerPanelView)MainContainer.GetViewByName(ApplicationFacade.MODULE_DECK_MANAGER)!;

    protected static NewDeckEditPanelView Editor => (NewDeckEditPanelView)MainContainer.GetViewByName(ApplicationFacade.MODULE_NEW_DECK_EDITOR)!;

    protected static int[] Slots => [.. DeckProxy.cardSlots.Select(card => card?.gid ?? DeckProxy.NoCard)];

    protected static string TopModule => Model<ModuleStackProxy>()!.PeekModule();

    /// <summary>The party as the server has it.</summary>
    protected Party Stored()
    {
        Party? party = null;
        ChangePlayer(player => party = Parties.Current(player));
        return party!;
    }

    protected void OpenParty()
    {
        Open(ApplicationFacade.MODULE_DECK_MANAGER);
        Game.WaitFor(() => Manager.Object.Shown);
        Game.Step(1);
    }

    protected void Menu(string tag)
    {
        Game.Tap(MainContainer.instance!.toolBarPanel!.FindToolBarItemByTag(tag)!.button);
        Game.Step(2);
    }

    protected void Tap(string target)
    {
        Game.Tap(target);
        Game.Step(1);
    }

    protected static UICardPageItem Tile(Func<DeckItemVO, bool> fits) =>
        Editor.cardPage.Object.GetAll<UICardPageItem>().First(tile => tile.GetInnerData() is { } card && fits(card));

    protected void Drag(Component thing, Component onto) => Drag(thing, PlaceOf(onto) - PlaceOf(thing));

    /// <summary>Slowly and sideways first, as a player pulls a card out of the grid.</summary>
    protected void Drag(Component thing, Vector2 way)
    {
        const int Frames = 40;
        var start = PlaceOf(thing);
        Hold(start);
        Hold(start + new Vector2(MathF.Sign(way.X) * 25, 0));
        for (int frame = 1; frame <= Frames; frame++)
            Hold(start + way * frame / Frames);
        Pointer.Feed(start + way, false);
        Game.Step(1);
    }

    protected static Vector2 PlaceOf(Component thing) => thing.Get<TouchBox>()!.ScreenBox.Center;

    protected void Hold(Vector2 point)
    {
        Pointer.Feed(point, true);
        Game.Step();
    }
}
