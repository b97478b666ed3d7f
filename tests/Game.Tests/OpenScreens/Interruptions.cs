using Game.Tests.WildPlay;
using Tour;

namespace Game.Tests.OpenScreens;

/// <summary>
/// Things happen while a screen is open that its reader hasn't asked for. It stays where it is, and then says what it says when it is
/// opened afresh.
/// </summary>
internal static class Interruptions
{
    /// <summary>What a request says about its sending.</summary>
    private static readonly string[] ofSending = ["reqNo", "timeSeq", "sig"];

    public static IReadOnlyList<string> Find(Stop stop)
    {
        List<string> found = [];
        if (!stop.Plan.GoesHome)
            return found;
        // What the stop itself does wrong is the tour's concern.
        IReadOnlyList<string> faults = (stop with { Way = visit => Hold(stop, visit, found) }).Walk(new TourOptions());
        return [.. found, .. faults];
    }

    private static void Hold(Stop stop, Visit visit, List<string> found)
    {
        stop.Way(visit);
        if (Plays.Top == "")
            return;
        visit.Wait(1);
        OpenScreen.Scroll();
        visit.Wait(1);
        foreach (Interruption interruption in Interruption.All)
        {
            OpenScreen before = OpenScreen.Look();
            int asked = visit.Forms.Count();
            interruption.Come(visit);
            found.AddRange(before.ChangesTo(OpenScreen.Look()).Select(change => $"{interruption.Name}: {change}"));
            found.AddRange(visit.Forms.Skip(asked)
                .Select(form => string.Join(' ', form.AllKeys.Except(ofSending).Select(key => $"{key}={form[key]}")))
                .CountBy(form => form)
                .Where(form => form.Value > 1 && !form.Key.Contains("loadInfo") && !form.Key.Contains("updateSeed"))
                .Select(form => $"{interruption.Name}: asked {form.Value} times {form.Key}"));
        }
    }
}
