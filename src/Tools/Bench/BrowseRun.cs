using System.Globalization;
using Tour;

namespace Tools.Bench;

/// <summary>
/// A program that browses: it says how long the slowest frame of each opening took, with the stop's name before it, and at its end how
/// much memory it had at the most. That takes a window and sounds, for both keep copies of their own.
/// </summary>
internal static class BrowseRun
{
    public const string Verb = "browse";
    public const string Memory = "memory";

    // In the client's folder: what it has painted itself, and what its servers paint for it.
    private const string OwnPictures = "Pictures";
    private const string ServerPictures = "Painted";

    private const int Restarts = 3;

    // While only the memory counts.
    private const int DrawnEvery = 6;

    /// <param name="words">The client's folder, and the word for memory when that is asked for: all cards and some restarts come as well
    /// then.</param>
    public static int Run(string[] words)
    {
        ForgetPlayer(words[0]);
        Environment.SetEnvironmentVariable("VALMOOR_PAINTED", Path.Combine(words[0], ServerPictures));
        bool countsMemory = words.Contains(Memory);
        using var browsing = new Browsing(words[0], countsMemory ? DrawnEvery : 1, hasWindow: countsMemory);
        long most = 0;
        if (countsMemory)
            LookAtCards(browsing);
        foreach (var stops in Browsing.MainScreens)
        {
            if (browsing.Look(stops) is var (stop, slowest))
                Say(stop.Name, slowest.TotalMilliseconds);
            Weigh();
        }

        if (!countsMemory)
            return 0;
        for (int i = 0; i < Restarts; i++)
        {
            browsing.Restart();
            Weigh();
        }

        Say(Memory, most / 1024.0);
        return 0;

        void Weigh() => most = Math.Max(most, OwnKilobytes());
    }

    /// <summary>Without what the system can read again from the program's files.</summary>
    private static long OwnKilobytes() => long.Parse(
        File.ReadLines("/proc/self/smaps_rollup").First(line => line.StartsWith("Private_Dirty:", StringComparison.Ordinal))
            .Split(' ', StringSplitOptions.RemoveEmptyEntries)[1],
        CultureInfo.InvariantCulture);

    /// <summary>The realm is a new one, which doesn't know the last run's player. Only what was painted stays.</summary>
    private static void ForgetPlayer(string folder)
    {
        foreach (var part in new DirectoryInfo(folder).GetDirectories().Where(part => part.Name is not (OwnPictures or ServerPictures)))
            part.Delete(true);
        File.Delete(Path.Combine(folder, "preferences.json"));
    }

    private static void LookAtCards(Browsing browsing)
    {
        foreach (var card in GDSProxy.Instance.gdsVO!.card!.Values.DistinctBy(card => card.baseId))
        {
            ApplicationFacade.Instance.SendNotification(
                ApplicationFacade.SHOW_CARD_BROWSER_FROM_DRAW_CARD, card.ID.ToString(CultureInfo.InvariantCulture));
            browsing.Game.Step(0.3f);
            browsing.Game.Key(Engine.Input.Key.Escape);
            browsing.Game.Step(0.1f);
        }
    }

    private static void Say(string name, double value) => Console.WriteLine(FormattableString.Invariant($"{name} {value}"));
}
