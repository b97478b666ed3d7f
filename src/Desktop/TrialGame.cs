using Host;
using LocalServer.Players;
using LocalServer.Time;

namespace Desktop;

/// <summary>A game that begins at a moment of the realm. Its time jumps ahead, so it lives in a folder that is thrown away.</summary>
internal sealed class TrialGame : IDisposable
{
    private readonly string moment;

    public TrialGame(string moment)
    {
        if (!Journey.Moments.Contains(moment))
            throw new StartException($"There is no moment \"{moment}\". There are: {string.Join(", ", Journey.Moments)}");
        this.moment = moment;
        Folder = Directory.CreateTempSubdirectory("valmoor-").FullName;
    }

    public string Folder { get; }

    /// <summary>Makes this machine's guest a rich player and leads them to the moment.</summary>
    public void Arrange(LocalLink link)
    {
        link.Reach(moment, StartingState.Rich);
        Preferences.SetInt(PlayerSettingsProxy.IS_AGREE_PRIVACY, 1);
        link.RememberGuest();
    }

    public void Dispose() => Directory.Delete(Folder, recursive: true);
}
