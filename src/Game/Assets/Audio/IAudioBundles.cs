namespace Game.Assets.Audio;

/// <summary>
/// What sounds need of the bundles on the content server. While nobody offers it, nothing is fetched and only the
/// built-in sounds are heard.
/// </summary>
public interface IAudioBundles
{
    static IAudioBundles? Instance { get; set; }

    /// <summary>The address of a bundle in the audio folder.</summary>
    string AddressOf(string file);

    /// <summary>A bundle that is loaded once for all who ask; nothing is loaded before the first request.</summary>
    IAudioBundle Open(string address);
}

/// <summary>A bundle of the audio folder, loaded or not.</summary>
public interface IAudioBundle
{
    Bundle? Bundle { get; }

    /// <summary>Loads the bundle if need be. If it can't be had, the callback gets none, and the next request tries again.</summary>
    void Request(Action<Bundle?> done);

    /// <summary>The view object of this name in the loaded bundle, to be copied.</summary>
    ViewObject? Template(string name);

    /// <summary>Unloads the bundle with all that came from it.</summary>
    void Release();
}
