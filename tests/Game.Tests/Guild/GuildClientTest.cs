using LocalServer.Guild;
using LocalServer.Players;

namespace Game.Tests.Guild;

/// <summary>Base of tests that play the guild's screens.</summary>
public abstract class GuildClientTest : ClientTest
{
    protected static string[] Stack => [.. Model<ModuleStackProxy>()!.moduleStack.Select(module => module.GetModuleName()!)];

    protected static int Uid => int.Parse(ApplicationVO.uid!, System.Globalization.CultureInfo.InvariantCulture);

    protected GuildRecord? StoredGuild => Server.Do(turn => Guilds.Of(turn.Other(Uid)));

    protected static List<T> All<T>() where T : Component => World.Root.GetAll<T>();

    protected T See<T>() where T : Component
    {
        Game.WaitFor(() => All<T>().Count > 0, 60);
        Game.Step(0.5f);
        return All<T>()[0];
    }

    protected void Tap(params string[] targets)
    {
        foreach (string target in targets)
        {
            Game.Tap(target);
            Game.Step(0.7f);
        }
    }

    protected void EnterHall(string moment = "guild.member")
    {
        GoHome(StartingState.Rich);
        Server.Reach(moment, Uid);
        Send(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_GUILD);
        See<GuildMainView>();
    }

    protected void EnterGate()
    {
        GoHome(StartingState.Rich);
        ChangePlayer(Guilds.Leave);
        Send(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_GUILD);
        See<GuildGateView>();
    }
}
