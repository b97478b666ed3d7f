using System.Text.RegularExpressions;
using LocalServer.World;

namespace Game.Tests.App;

/// <summary>Places are named in menus, lessons and the server's tables, where no compiler looks.</summary>
public sealed partial class WaysTests : ClientTest
{
    /// <summary>The menus of two screens that a switch keeps off.</summary>
    private static readonly string[] Classic = ["deck_edit", "upgrade_sell_classic"];

    [Fact]
    public void EveryPlaceThatAFileNamesCanBeReached()
    {
        GoHome();
        foreach (var mediator in typeof(MainContainer).Assembly.GetTypes())
        {
            if (mediator.GetCustomAttributes(typeof(OnDemandMediatorAttribute), false) is [OnDemandMediatorAttribute entry])
                MainContainer.instance!.MakeModule(entry.View);
        }

        string[] files =
        [
            .. Resources.Folders.Select(folder => Path.Combine(folder, "Menu")).Where(Directory.Exists).SelectMany(Directory.GetFiles),
            .. Resources.Folders.Select(folder => Path.Combine(folder, "FTE")).Where(Directory.Exists).SelectMany(Directory.GetFiles),
            .. DataFiles.All("*.table"),
        ];
        string[] lost = [.. from file in files.Where(file => !Classic.Contains(Path.GetFileNameWithoutExtension(file)))
                            from Match match in Place().Matches(File.ReadAllText(file))
                            let place = match.Groups["menu"].Value + match.Groups["table"].Value
                            where !SideBarClickCommand.Leads(place)
                            select $"{Path.GetFileName(file)}: {place}"];
        Assert.Empty(lost);
    }

    [GeneratedRegex("""(?<="(?:moduleName|gotoModule)": ")(?<menu>\w+)|(?<table>\bmodule_\w+)(?=\s*(?:\||$))""", RegexOptions.Multiline)]
    private static partial Regex Place();
}
