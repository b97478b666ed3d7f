using System.Diagnostics;
using System.Globalization;
using Tour;

namespace Tools.Bench;

/// <summary>
/// A program that browses: it says how long the slowest frame of each opening took, with the stop's name before it, and at its end how
/// much memory it has.
/// </summary>
internal static class BrowseRun
{
    public const string Verb = "browse";
    public const string Memory = "memory";

    private const int Restarts = 3;

    /// <param name="words">The client's folder, and the word for memory when that is asked for: all cards and some restarts come as well then.</param>
    public static int Run(string[] words)
    {
        using var browsing = new Browsing(words[0]);
        if (words.Contains(Memory))
            LookAtCards(browsing);
        foreach (Stop stop in Browsing.MainScreens)
        {
            if (browsing.Look(stop) is { } slowest)
                Say(stop.Name, slowest.TotalMilliseconds);
        }

        if (!words.Contains(Memory))
            return 0;
        for (int i = 0; i < Restarts; i++)
            browsing.Restart();
        using var process = Process.GetCurrentProcess();
        Say(Memory, process.WorkingSet64 / (double)(1 << 20));
        return 0;
    }

    private static void LookAtCards(Browsing browsing)
    {
        foreach (string card in GDSProxy.Instance.gdsVO!.card!.Keys)
        {
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.SHOW_CARD_BROWSER_FROM_DRAW_CARD, card);
            browsing.Game.Step(0.5f);
            browsing.Game.Key(Engine.Input.Key.Escape);
            browsing.Game.Step(0.2f);
        }
    }

    private static void Say(string name, double value) => Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{name} {value}"));
}
