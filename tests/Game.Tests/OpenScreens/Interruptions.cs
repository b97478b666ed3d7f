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

    /// <summary>The way there changes what is to be seen there, or that is by chance.</summary>
    private static readonly string[] leadElsewhere = ["base.donation", "raid.fight", "leaguewar.rewards", "magicboat.pick"];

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
        OpenScreen.ReadOn();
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

        if (!leadElsewhere.Contains(stop.Name))
            CompareAfresh(stop, visit, found);
    }

    private static void CompareAfresh(Stop stop, Visit visit, List<string> found)
    {
        string screen = Plays.Top;
        OpenScreen.GoBackToStart();
        visit.Wait(1);
        ScreenTexts told = ScreenTexts.Read();
        visit.GivesNothing = true;
        visit.Return();
        if (screen == ApplicationFacade.MODULE_HOME || !Plays.ComesBackTo(stop, visit) || Plays.Top != screen)
            return;
        OpenScreen.GoBackToStart();
        visit.Wait(1);
        found.AddRange(told.StaleSince(told, ScreenTexts.Read()).Select(label => $"afresh: {label.Key} {label.Value}"));
    }
}
