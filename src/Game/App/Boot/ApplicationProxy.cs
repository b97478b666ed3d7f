namespace Game.App.Boot;

/// <summary>
/// Leads the client from the accepted privacy terms to a signed-in player with current game data, and carries what concerns
/// the account as a whole. <see cref="MainMediator"/> calls the steps of the boot one after the other.
/// </summary>
[StartupModel(1)]
public sealed partial class ApplicationProxy() : Proxy(NAME), IBootModel
{
    public const string NAME = "ApplicationProxy";

    /// <summary>A second may seem to last a little longer, by the error of a float.</summary>
    private const double Tolerance = 0.01;

    /// <summary>Requests go to a path for each action, else all to one gateway.</summary>
    public static bool GAME_SERVICE_POST = true;

    private static long _gameTime;

    /// <summary>The last successful sign-in.</summary>
    public UserVO? signUserVO { get; private set; }

    /// <summary>The server's clock in seconds since 1970. It moves once a second.</summary>
    public static long GameTime => _gameTime;

    public long gameTime => _gameTime;

    /// <summary>Also takes in what has passed while no second ticked, in a pause or while the machine slept.</summary>
    public void onSecondTick() => _gameTime = (long)(Clock.EvenTime + Clock.ServerLead + Tolerance);

    private static void SetTime(long serverTime)
    {
        _gameTime = serverTime;
        Clock.Follow(serverTime);
    }

    /// <summary>For refusals that leave no other way.</summary>
    private void StartAnew(BaseVO reply) => SendNotification(ApplicationFacade.RESTART_GAME, ErrorText.OfRestart(Utils.IntToString(reply.code)));
}
