using System.Text;
using Artwork.Sounds;
using Engine.Bundles;
using Engine.Sound;

namespace LocalServer.Content;

/// <summary>
/// Bundles of sounds: one for each, and "audio" with all that the game doesn't bring along. Those have their recipes in the
/// files "Sounds.txt" of the Data folders.
/// </summary>
internal sealed class SoundShelf : IShelf
{
    private const string Folder = "audio/";
    private const string Bank = "audio";

    private readonly SoundMaker maker;
    private readonly string[] extraSounds;
    private readonly string state;

    /// <param name="gameFolders">With the recipes of the sounds that the game brings along.</param>
    /// <param name="serverFolders">With the recipes of all others.</param>
    /// <param name="log">Takes mistakes in recipes.</param>
    public SoundShelf(IReadOnlyCollection<string> gameFolders, IReadOnlyCollection<string> serverFolders, Action<string> log)
    {
        maker = new SoundMaker([.. gameFolders, .. serverFolders], log);
        extraSounds = [.. new SoundMaker(serverFolders).Names];
        var recipes = gameFolders.Concat(serverFolders)
            .SelectMany(folder => Directory.EnumerateFiles(folder, SoundMaker.RecipeFile, SearchOption.AllDirectories))
            .Order(StringComparer.Ordinal)
            .Select(File.ReadAllText);
        state = $"{typeof(SoundMaker).Module.ModuleVersionId} {DownloadCache.HashOf(Encoding.UTF8.GetBytes(string.Concat(recipes)))}";
    }

    public IEnumerable<string> Paths => maker.Names.Append(Bank).Select(name => Folder + name);

    public BundlePlan? Find(string path)
    {
        if (!path.StartsWith(Folder, StringComparison.OrdinalIgnoreCase))
            return null;

        string name = path[Folder.Length..];
        string[] sounds = name.Equals(Bank, StringComparison.OrdinalIgnoreCase)
            ? extraSounds
            : [.. maker.Names.Where(known => known.Equals(name, StringComparison.OrdinalIgnoreCase))];
        return sounds.Length == 0 ? null : new BundlePlan($"{name} {state}", bundle =>
        {
            foreach (string sound in sounds)
                bundle.Add(sound, AssetKind.Sound, WaveFile.Write(maker.Make(sound)!));
        });
    }
}
