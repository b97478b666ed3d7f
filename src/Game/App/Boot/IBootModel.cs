namespace Game.App.Boot;

/// <summary>A model with something of its own to do while the game starts or ends. All registered ones are told.</summary>
public interface IBootModel
{
    /// <summary>The player is signed in. No static data and perhaps no texts yet.</summary>
    void SignedIn(UserVO player) { }

    /// <summary>The static data and the texts are in place.</summary>
    void GameDataInstalled(GDSVO data) { }

    /// <summary>The loading view is gone; the tutorial or the home screen follows.</summary>
    void BootFinished(UserVO player) { }

    /// <summary>The game begins anew: connections close, and static state that belongs to this run is put back.</summary>
    void GameWillRestart() { }

    /// <summary>Tells all of them. One that fails doesn't hold up the others.</summary>
    internal static void TellAll(Action<IBootModel> what)
    {
        foreach (var model in ApplicationFacade.Instance.Proxies.OfType<IBootModel>().ToArray())
        {
            try
            {
                what(model);
            }
            catch (Exception exception)
            {
                Log.Exception(exception, $"{model.GetType().Name} during the boot");
            }
        }
    }
}
