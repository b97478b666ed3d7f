using System.Reflection;
using System.Text.Json.Nodes;
using ServerWorld = LocalServer.World.World;

namespace Game.Tests.Data;

/// <summary>A test with a data folder, models and texts of its own, as at a first start.</summary>
public abstract class DataTest : IDisposable
{
    private readonly string folderBefore = DataFolder.Path;
    private readonly List<string> errors = [];

    protected DataTest()
    {
        DataFolder.Path = Directory.CreateTempSubdirectory("valmoor-test-").FullName;
        ApplicationVO.FeatureToggle = null;
        ForgetTexts();
        Restart();
        Preferences.SetString(PlayerSettingsProxy.APP_LANG, "en");
        Log.Written += Hear;
    }

    /// <summary>The data that the local server gives to every client.</summary>
    protected static ServerWorld ServerWorld { get; } = ServerWorld.Load();

    /// <summary>Errors that the test expected; it takes them out itself.</summary>
    protected List<string> Errors => errors;

    public void Dispose()
    {
        Log.Written -= Hear;
        Restart();
        Directory.Delete(DataFolder.Path, recursive: true);
        DataFolder.Path = folderBefore;
        GC.SuppressFinalize(this);
        Assert.Empty(errors);
    }

    /// <summary>Drops all models, and whatever the engine knows of the files.</summary>
    protected static void Restart()
    {
        ApplicationFacade.Instance.onDestroy();
        GDSProxy.onDestroy();
        DataFolder.Path = new string(DataFolder.Path);
    }

    /// <summary>The text store lives as long as the process.</summary>
    protected static void ForgetTexts() =>
        typeof(DataStr).GetField("store", BindingFlags.Static | BindingFlags.NonPublic)!.SetValue(null, null);

    protected static void UseTexts(JsonObject tree) => UseTexts(tree.ToJsonString());

    protected static void UseTexts(string tree) => DataStr.initData((Dictionary<string, object?>)Json.ReadTree(tree)!);

    private void Hear(LogLevel level, string message)
    {
        if (level == LogLevel.Error)
            errors.Add(message);
    }
}
