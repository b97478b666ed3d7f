using LocalServer.Login;

namespace LocalServer;

/// <summary>What whoever starts a server decides.</summary>
public sealed record ServerOptions
{
    /// <summary>Where players, the certificate and the keys are kept; none for a server that forgets everything.</summary>
    public string? DataFolder { get; init; }

    /// <summary>The machine's clock. Timers run by it; its date is read by the realm's clock alone.</summary>
    public TimeProvider Clock { get; init; } = new Engine.Time.SleeplessClock();

    /// <summary>The seed of a new data folder, which keeps it: the same seed and the same requests give the same outcomes.</summary>
    public int Seed { get; init; } = Random.Shared.Next();

    /// <summary>Signs every form. Without one the server makes a key at its first start and keeps it.</summary>
    public string? SignatureKey { get; init; }

    /// <summary>Brings a text to an e-mail address. None leaves letters in the data folder.</summary>
    public Action<string, string>? SendLetter { get; init; }

    /// <summary>
    /// Asks a platform whether the identity is the player's. Nobody can be asked from here, so none is believed unless told
    /// otherwise.
    /// </summary>
    public Func<PlatformIdentity, bool> ConfirmsIdentity { get; init; } = _ => false;

    /// <summary>Likewise, whether the player with this uid has finished a quest of the platform's game service.</summary>
    public Func<int, string, bool> ConfirmsQuest { get; init; } = (_, _) => false;

    /// <summary>What the deployment's clients put into the hash of such a quest.</summary>
    public string QuestSalt { get; init; } = "";

    public Action<string> Log { get; init; } = text => Console.Error.WriteLine(Engine.Diagnostics.Log.Plain(text));
}
