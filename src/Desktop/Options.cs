using System.Globalization;

namespace Desktop;

/// <summary>What the player or engineer asks for when starting the program.</summary>
internal sealed record Options
{
    private const int ShotFrames = 60;

    /// <summary>The text that ./play --help shows without building anything.</summary>
    public static string Usage
    {
        get
        {
            using var reader = new StreamReader(typeof(Options).Assembly.GetManifestResourceStream("Usage")!);
            return reader.ReadToEnd().TrimEnd();
        }
    }

    public string Place { get; private init; } = "";

    public string? DataFolder { get; private init; }

    public bool Listens { get; private init; }

    public string? Server { get; private init; }

    public (int Width, int Height)? Size { get; private init; }

    public bool? OnCpu { get; private init; }

    public string? Moment { get; private init; }

    public string? View { get; private init; }

    public string? Shot { get; private init; }

    /// <summary>How many frames to run; none for as long as the player likes.</summary>
    public int? Frames { get; private init; }

    public bool TellsTimes { get; private init; }

    public bool TellsScreen { get; private init; }

    public bool IsHelpWanted { get; private init; }

    public static bool TryRead(IReadOnlyList<string> arguments, out Options options, out string problem)
    {
        options = new Options();
        problem = "";
        var rest = new Queue<string>(arguments);
        while (problem == "" && rest.TryDequeue(out string? argument))
            options = options.With(argument, rest, ref problem);
        if (options.Moment != null && (options.DataFolder ?? options.Server) != null)
            problem = "--at plays in a folder of its own, so it goes with neither --data nor --server";
        if (options.Shot != null)
            options = options with { Frames = options.Frames ?? ShotFrames };
        return problem == "";
    }

    private Options With(string argument, Queue<string> rest, ref string problem)
    {
        switch (argument)
        {
            case "--help" or "-h":
                return this with { IsHelpWanted = true };
            case "--listen":
                return this with { Listens = true };
            case "--cpu":
                return this with { OnCpu = true };
            case "--gpu":
                return this with { OnCpu = false };
            case "--times":
                return this with { TellsTimes = true };
            case "--tell":
                return this with { TellsScreen = true };
            case "--data" when rest.TryDequeue(out string? folder):
                return this with { DataFolder = folder };
            case "--server" when rest.TryDequeue(out string? folder):
                return this with { Server = folder };
            case "--at" when rest.TryDequeue(out string? moment):
                return this with { Moment = moment };
            case "--view" when rest.TryDequeue(out string? name):
                return this with { View = name };
            case "--shot" when rest.TryDequeue(out string? file):
                return this with { Shot = file };
            case "--frames" when rest.TryDequeue(out string? text) && TryReadNumber(text, out int count):
                return this with { Frames = count };
            case "--size" when rest.TryDequeue(out string? text) && text.Split('x') is [var width, var height]
                && TryReadNumber(width, out int w) && TryReadNumber(height, out int h):
                return this with { Size = (w, h) };
            case [not '-', ..] when Place == "":
                return this with { Place = argument };
            default:
                problem = $"{argument} can't be understood";
                return this;
        }
    }

    private static bool TryReadNumber(string text, out int number) =>
        int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out number) && number is > 0 and <= 1_000_000;
}
