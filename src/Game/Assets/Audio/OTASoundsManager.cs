namespace Game.Assets.Audio;

/// <summary>
/// The sound banks: each sound is a bundle on the content server that is fetched on first use and then played through the
/// middleware's events. A bounded number of them is held at a time; a new one takes the place of the least useful.
/// </summary>
public static class OTASoundsManager
{
    private const int ShortestServerAddress = 8;
    private const string UnknownCategory = "UnknowAudio";

    private static readonly int[] SlotsElementMax = [4, 15, 0];

    private static readonly Dictionary<string, IAudioBundle>[] SoundOTARequestPool = MakePools<Dictionary<string, IAudioBundle>>();
    private static readonly Dictionary<string, CachedSoundInstance>[] SoundInstancePool = MakePools<Dictionary<string, CachedSoundInstance>>();
    private static readonly List<CachedSoundInstance>[] SortedSoundInstances = MakePools<List<CachedSoundInstance>>();
    private static readonly HashSet<string> SoundsDesiredToPlay = [];
    private static readonly Dictionary<string, string> SoundNameToFileName = [];
    private static readonly HashSet<string> PredesignedSoundNames = [];

    /// <summary>Forgets everything.</summary>
    public static void Init()
    {
        for (int pool = 0; pool < SoundPoolIndex.PoolMax; pool++)
        {
            SoundOTARequestPool[pool].Clear();
            SoundInstancePool[pool].Clear();
            SortedSoundInstances[pool].Clear();
        }

        SoundsDesiredToPlay.Clear();
        SoundNameToFileName.Clear();
        PredesignedSoundNames.Clear();
    }

    /// <summary>Learns which file holds which sound.</summary>
    public static void UpdateSoundNameMap(IReadOnlyDictionary<string, string>? map)
    {
        foreach ((string soundName, string file) in map ?? new Dictionary<string, string>())
            SoundNameToFileName[soundName] = file;
    }

    public static string GetSoundFileName(string? soundName)
    {
        if (string.IsNullOrEmpty(soundName))
            return "";

        if (!SoundNameToFileName.TryGetValue(soundName, out string? file))
            SoundNameToFileName[soundName] = file = soundName.Replace('/', '_');
        return file;
    }

    public static string GetSoundCategoryBySoundFileName(string soundFileName)
    {
        int end = soundFileName.IndexOf('_');
        return end > 0 ? soundFileName[..end] : UnknownCategory;
    }

    public static int GetSoundPoolIndexBySoundName(string soundName) =>
        IsPredesignedSound(soundName) ? SoundPoolIndex.Predesigned
        : IsMusicBySoundName(soundName) ? SoundPoolIndex.Music
        : SoundPoolIndex.SFX;

    public static bool IsMusicBySoundName(string soundName) => soundName.StartsWith(SoundName.BGM_ROOT, StringComparison.OrdinalIgnoreCase);

    public static bool IsPredesignedSound(string soundName) => PredesignedSoundNames.Contains(soundName);

    public static void SetPredesignedSound(string soundName) => PredesignedSoundNames.Add(soundName);

    /// <summary>Finds out which sounds the scene brings with it.</summary>
    public static void MarkPredesignedSoundInstances() => PredesignedSoundNames.UnionWith(ISoundMiddleware.Instance?.EventNames ?? []);

    public static string? GetOTAURLBySoundName(string soundName) => GetOTAURLBySoundFileName(GetSoundFileName(soundName));

    /// <summary>The address of a sound's bundle; none without a content server.</summary>
    public static string? GetOTAURLBySoundFileName(string soundFileName) =>
        ApplicationVO._cdnUrl is { Length: >= ShortestServerAddress } ? IAudioBundles.Instance?.AddressOf(soundFileName) : null;

    public static bool IsSoundReadyBySoundFileName(string file, int poolIdx) => GetCachedSoundInstanceBySoundFileName(file, poolIdx)?.IsValid == true;

    public static bool IsSoundPlayingBySoundFileName(string file, int poolIdx) =>
        GetCachedSoundInstanceBySoundFileName(file, poolIdx)?.IsPlaying == true;

    public static CachedSoundInstance? GetCachedSoundInstanceBySoundFileName(string file, int poolIdx) =>
        SoundInstancePool[poolIdx].GetValueOrDefault(file);

    /// <summary>Whether the event was posted; a sound that is still to be fetched plays later, unless it is stopped first.</summary>
    public static bool PlaySoundBySoundName(string soundName) => Start(soundName, SoundEventAction.Play);

    public static bool ResumeSoundBySoundName(string soundName) => Start(soundName, SoundEventAction.Unpause);

    public static bool StopSoundBySoundName(string soundName) => End(soundName, SoundEventAction.Stop);

    public static bool PauseSoundBySoundName(string soundName) => soundName != "" && End(soundName, SoundEventAction.Pause);

    /// <summary>Makes a sound ready without playing it; the callback doesn't run for one that is ready already.</summary>
    public static void CreateSoundBySoundName(string soundName, Action<CachedSoundInstance> finishedCB)
    {
        if (IsReady(soundName))
            return;

        string file = GetSoundFileName(soundName);
        int poolIdx = GetSoundPoolIndexBySoundName(soundName);
        if (FindBundle(file, poolIdx) is not { } bundle)
        {
            TellMissing();
            return;
        }

        if (bundle.Bundle != null)
            Fill();
        else
            bundle.Request(_ => Fill());

        void Fill()
        {
            // Somebody else who waited for the same bundle may have filled the slot.
            if (GetCachedSoundInstanceBySoundFileName(file, poolIdx) is { IsValid: true } ready)
                finishedCB(ready);
            else if (bundle.Template(file) is not { } content)
                TellMissing();
            else if (FindSoundInstanceSlotBySoundFileName(file, poolIdx) is not { } slot)
                Log.Warning($"Too many sounds are playing now! Couldn't play {file}");
            else if (slot.SetContent(file, content) != null)
                finishedCB(slot);
        }

        void TellMissing()
        {
            string trouble = $"Can't load sound {file} for {soundName}";
            Log.Warning(trouble);
            MainContainer.AddLog(trouble);
        }
    }

    /// <summary>Takes a sound out of the middleware; its slot is free for another.</summary>
    public static void ReleaseSoundInstanceBySoundFileName(CachedSoundInstance instance, int poolIdx)
    {
        // A slot that could not be filled is listed under a file all the same.
        string? file = SoundInstancePool[poolIdx].FirstOrDefault(entry => entry.Value == instance).Key;
        if (file != null)
            SoundInstancePool[poolIdx].Remove(file);
        instance.Release();
    }

    public static void ReleaseRawBundleBySoundFileName(string file, int poolIdx)
    {
        if (SoundOTARequestPool[poolIdx].Remove(file, out var bundle))
            bundle.Release();
    }

    /// <summary>Switches on the object of a sound that the scene holds: "kind/name" is the object "kind_name" below "kind".</summary>
    public static void EnableAudioObject(string soundName)
    {
        var kind = ISoundMiddleware.Instance?.Manager.Find(soundName.Split('/')[0]);
        if (kind?.FindDeep(soundName.Replace('/', '_')) is { } sound)
            sound.Active = true;
    }

    private static bool IsReady(string soundName) =>
        IsPredesignedSound(soundName) || IsSoundReadyBySoundFileName(GetSoundFileName(soundName), GetSoundPoolIndexBySoundName(soundName));

    private static CachedSoundInstance? SlotOf(string soundName) =>
        GetCachedSoundInstanceBySoundFileName(GetSoundFileName(soundName), GetSoundPoolIndexBySoundName(soundName));

    private static bool Post(string soundName, SoundEventAction action) => ISoundMiddleware.Instance?.PostEvent(soundName, action) == true;

    private static bool Start(string soundName, SoundEventAction action)
    {
        if (!IsReady(soundName))
        {
            WantToPlayBySoundName(soundName);
            return false;
        }

        SlotOf(soundName)?.OnSoundPlay();
        return Post(soundName, action);
    }

    private static bool End(string soundName, SoundEventAction action)
    {
        if (!IsReady(soundName))
        {
            SoundsDesiredToPlay.Remove(soundName);
            return true;
        }

        SlotOf(soundName)?.OnSoundStop();
        return Post(soundName, action);
    }

    private static void WantToPlayBySoundName(string soundName)
    {
        SoundsDesiredToPlay.Add(soundName);
        CreateSoundBySoundName(soundName, slot =>
        {
            if (SoundsDesiredToPlay.Remove(soundName) && Post(soundName, SoundEventAction.Play))
                slot.OnSoundPlay();
        });
    }

    private static IAudioBundle? FindBundle(string file, int poolIdx)
    {
        if (SoundOTARequestPool[poolIdx].TryGetValue(file, out var bundle))
            return bundle;

        if (GetOTAURLBySoundFileName(file) is not { Length: > 0 } address)
            return null;

        return SoundOTARequestPool[poolIdx][file] = IAudioBundles.Instance!.Open(address.ToLowerInvariant());
    }

    /// <summary>The file's slot, a new one, or that of another sound when the pool is full.</summary>
    private static CachedSoundInstance? FindSoundInstanceSlotBySoundFileName(string file, int poolIdx)
    {
        if (GetCachedSoundInstanceBySoundFileName(file, poolIdx) is { } known)
            return known;

        var slots = SortedSoundInstances[poolIdx];
        CachedSoundInstance? slot;
        if (slots.Count < SlotsElementMax[poolIdx])
        {
            slot = new CachedSoundInstance();
            slots.Add(slot);
        }
        else
        {
            slot = slots.OrderBy(s => s.IsValid).ThenBy(s => s.IsPlaying).ThenBy(s => s.LastPlayingTime).ThenBy(s => s.CreateTime).FirstOrDefault();
            if (slot == null)
                return null;

            ReleaseSoundInstanceBySoundFileName(slot, poolIdx);
        }

        return SoundInstancePool[poolIdx][file] = slot;
    }

    private static T[] MakePools<T>() where T : new() => [.. Enumerable.Range(0, SoundPoolIndex.PoolMax).Select(_ => new T())];
}
