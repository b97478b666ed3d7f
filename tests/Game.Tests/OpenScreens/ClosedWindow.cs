using Tour;

namespace Game.Tests.OpenScreens;

/// <summary>
/// Somebody closes the window while they are at something. Their own work is kept, but nothing half-written or half-chosen reaches other
/// players.
/// </summary>
internal static class ClosedWindow
{
    private const string Typed = "x";

    /// <summary>What these keep is the player's own, and goes on where it was left.</summary>
    private static readonly string[] OwnWork =
    [
        "CardService.setDeck", "EquipmentService.upPartyEquip", "ForestCollectService.editParty", "MysteriesService.move", "ReplayService.rename",
        "TowerService.interact",
    ];

    /// <summary>Closes it at the stop as it is, and in the middle of each text that can be typed there.</summary>
    public static IEnumerable<string> Find(Visit visit)
    {
        List<string> found = [.. Close(visit, "here")];
        foreach (var field in World.Root.GetAll<TextField>().FindAll(static field => field is { IsRunning: true, IsReadOnly: false }))
        {
            string before = field.Text;
            field.Select();
            TextInput.Type(Typed);
            found.AddRange(Close(visit, $"while {field.Object.Path} was typed"));
            field.Text = before;
            field.Deselect();
        }

        return found;
    }

    private static IEnumerable<string> Close(Visit visit, string when)
    {
        int asked = visit.Requests.Count();
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.KEEP_WORK);
        return visit.Requests.Skip(asked).Except(OwnWork)
            .Select(action => $"The window was closed {when}: {action} is for other players to read, or is missing in {nameof(OwnWork)}");
    }
}
