using LocalServer.Players;
using Tour.Quests;

namespace Game.Tests.Quests;

/// <summary>The steps that lead from home into the quests.</summary>
public abstract class QuestTest : ClientTest
{
    protected static string? Top => Model<ModuleStackProxy>()!.PeekModule();

    protected static T Shown<T>() where T : Component => World.Root.GetAll<T>()[0];

    protected static bool Shows<T>() where T : Component => World.Root.GetAll<T>().Count > 0;

    protected static MapListItemView? Item(string id) => World.Root.GetAll<MapListItemView>().Find(item => item.questMapVO?.id == id);

    protected static bool HasButton(string tag) =>
        World.Root.GetAll<ToolBarPanelView>() is [var bar] && bar.FindToolBarItemByTag(tag)?.Object.Shown == true;

    protected void OpenMap()
    {
        Send(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_QUEST);
        Game.WaitFor(() => Top == ApplicationFacade.MODULE_QUEST && Shows<MapListItemView>());
        Game.Step(1);
    }

    /// <summary>A rich player who has come this far into this quest taps its row.</summary>
    protected void Enter(string quest, int steps = 0)
    {
        GoHome(StartingState.Rich);
        ChangePlayer(player => QuestStops.WalkTo(player, quest, steps));
        OpenMap();
        Game.Tap(Item(QuestIds.MapOf(quest))!);
        Game.WaitFor(Shows<AreaListItemView>);
        Game.Step(0.5f);
        Game.Tap(Shown<AreaListItemView>());
        Game.Step(1.5f);
    }

    protected void TapMenu(string tag)
    {
        Game.WaitFor(() => Touch && HasButton(tag));
        Game.Step(1);
        Game.Tap(Shown<ToolBarPanelView>().FindToolBarItemByTag(tag)!.button);
    }

    /// <summary>From the versus screen to the end of the result.</summary>
    protected void WinBossFight()
    {
        Game.WaitFor(Shows<VersusAnimView>);
        Game.Step(3);
        TapMenu("battle");
        Game.WaitFor("Continue", seconds: 120);
        Game.Step(1);
        Game.Tap("Continue");
        CloseNewCards();
        Game.WaitFor(Shows<PvEResult>);
        Game.Step(5);
        TapMenu("ok");
    }

    protected void CloseNewCards()
    {
        Game.Step(2);
        Game.WaitFor(() =>
        {
            if (Top != ApplicationFacade.MODULE_GET_NEW_CARD)
                return true;
            Game.Key(Key.Escape);
            return false;
        });
    }
}
