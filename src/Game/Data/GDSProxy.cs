using System.Globalization;

namespace Game.Data;

/// <summary>The game's static data. It registers itself when first used and is dropped with the facade.</summary>
public sealed partial class GDSProxy() : Proxy(NAME), IBootModel
{
    public const string NAME = "gds_proxy";

    private const int UnlistedOTAVersion = 5;

    /// <summary>The JSON text of the static data that the last upgrade reply brought, until it lies in the cache.</summary>
    public static string? lastGdsString;

    private static GDSProxy? instance;

    private GDSVO? tree;

    public static GDSProxy Instance
    {
        get
        {
            if (instance == null)
            {
                instance = new GDSProxy();
                ApplicationFacade.Instance.RegisterProxy(instance);
            }

            return instance;
        }
    }

    public static bool IsInited => instance?.tree != null;

    /// <summary>The tables; null until the boot installs them.</summary>
    public GDSVO? gdsVO
    {
        get => tree;
        set
        {
            tree = value;
            ConstructOTADict();
        }
    }

    /// <summary>The downloadable resources by id and type.</summary>
    public Dictionary<(string id, string type), OTAVersionVO> otaVersion { get; } = [];

    /// <summary>Forgets the tables with the model; the next use starts without any.</summary>
    public static void onDestroy() => instance = null;

    void IBootModel.GameWillRestart() => onDestroy();

    public void ConstructOTADict()
    {
        otaVersion.Clear();
        foreach (var row in tree?.ota ?? [])
            otaVersion.TryAdd((row.id ?? "", row.type ?? ""), row);
    }

    public int GetOTAResVersion(string id, string type) => otaVersion.GetValueOrDefault((id, type))?.version ?? UnlistedOTAVersion;

    /// <summary>Whether the resource belongs to those that are fetched at start-up.</summary>
    public bool IsInitialOTARes(string id, string type) => otaVersion.TryGetValue((id, type), out var row) && row.isInitial != 0;

    public List<string> GetInitialMiscOTARes() => [.. InitialOTARes(OTAResType.Misc).Select(row => row.id ?? "")];

    /// <summary>The versions of the sounds that are fetched at start-up, by id.</summary>
    public Dictionary<string, int> GetInitialAudioOTARes() => InitialOTARes(OTAResType.Audio).ToDictionary(row => row.id ?? "", row => row.version);

    /// <summary>The tables for callers that run only once they are installed.</summary>
    private GDSVO Tables => tree ?? throw new InvalidOperationException("The static data is not installed yet.");

    private IEnumerable<OTAVersionVO> InitialOTARes(string type) => otaVersion.Values.Where(row => row.type == type && row.isInitial != 0);

    /// <summary>Tables are keyed by numbers written as text.</summary>
    private static T? Row<T>(Dictionary<string, T>? table, object? key) where T : class =>
        Convert.ToString(key, CultureInfo.InvariantCulture) is { } text ? table?.GetValueOrDefault(text) : null;

    /// <summary>A row that the data must hold.</summary>
    private static T Needed<T>(Dictionary<string, T>? table, object key) where T : class =>
        Row(table, key) ?? throw new KeyNotFoundException($"The static data holds no {typeof(T).Name} for {key}.");
}
