using LocalServer.Battle;
using LocalServer.Players;
using LocalServer.Quests;

namespace Game.Tests.Battle;

/// <summary>The steps that tests of battles share.</summary>
public abstract class BattleTest : ClientTest
{
    protected const int Weak = 50;
    protected const int Overwhelming = 400_000;
    protected const float LongestBattle = 900;

    protected static string Top => Model<ModuleStackProxy>()!.PeekModule();

    protected static T View<T>() where T : Component => World.Root.GetAll<T>(hiddenToo: true).Single();

    protected static bool Shows<T>() where T : Component => World.Root.GetAll<T>().Count > 0;

    /// <summary>Opens the versus screen of a new boss and waits for its buttons.</summary>
    protected Boss Meet(int strength, Side? guard = null)
    {
        var boss = Boss.Of(kind: 7003, level: 2, strength);
        boss.Guard = guard;
        boss.Place = "0_0_1";
        ChangePlayer(player => player.Section<BossList>().Meet(player, boss));
        Model<VersusProxy>()!.EnterVersusBoss(boss.Id, "bossList");
        WaitForVersus();
        return boss;
    }

    protected void WaitForVersus()
    {
        Game.WaitFor(Shows<VersusAnimView>);
        Game.Step(3);
    }

    protected Boss Fight(int strength, StartingState player = StartingState.Rich)
    {
        GoHome(player);
        var boss = Meet(strength);
        Game.Tap("Fight");
        Game.WaitFor(Shows<BossFightingPanelView>);
        return boss;
    }

    /// <summary>The server refuses an action, or its answer never comes.</summary>
    protected void Upset(string action, bool isLost)
    {
        if (isLost)
            Server.Trouble.Cut(action);
        else
            Server.Trouble.Fail(action, 10354);
    }

    /// <summary>No answer has come, and another question takes the place of the offer to try again.</summary>
    protected void MissOffer()
    {
        Game.WaitFor("OK");
        ConfirmationExtension.TellText("Something else");
    }

    protected void SkipToBanner()
    {
        Game.Tap("Skip");
        Game.WaitFor("Watch again", LongestBattle);
    }

    /// <summary>Leaves the banner at the end of a battle.</summary>
    protected void Continue()
    {
        Game.Tap("Continue");
        Game.Step(1);
    }
}
