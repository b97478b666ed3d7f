using System.Collections.Concurrent;
using System.Text.Json;

namespace Tools.Testing;

/// <summary>How long each test class took when it last ran, so that the processes end at the same time.</summary>
internal sealed class ClassTimes
{
    private const string Store = "out/test-times.json";
    private const double UsualMethodSeconds = 0.1;

    private readonly ConcurrentDictionary<string, double> seconds = Load();

    public double Expect(TestClass tests) =>
        seconds.TryGetValue(tests.Name, out double measured) && tests.IsWhole ? measured : tests.Methods.Count * UsualMethodSeconds;

    public void Measure(TestClass tests, double seconds)
    {
        if (tests.IsWhole)
            this.seconds[tests.Name] = Math.Round(seconds, 3);
    }

    public void Save()
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Store)!);
        File.WriteAllText(Store, JsonSerializer.Serialize(seconds));
    }

    private static ConcurrentDictionary<string, double> Load()
    {
        try
        {
            return JsonSerializer.Deserialize<ConcurrentDictionary<string, double>>(File.ReadAllText(Store)) ?? [];
        }
        catch (Exception exception) when (exception is IOException or JsonException)
        {
            return [];
        }
    }
}
