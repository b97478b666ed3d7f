namespace Game.Assets.Scripts;

/// <summary>Small helpers for scripts.</summary>
public static class LuaUtils
{
    private const string RecordEnd = "VO";

    /// <summary>Makes a record of the game, as notifications want them.</summary>
    /// <param name="type">The record's class, such as "ConfirmationVO".</param>
    /// <param name="str">Its members, as JSON or as a table.</param>
    public static object CallCsharp(string type, object str)
    {
        var record = type.EndsWith(RecordEnd, StringComparison.Ordinal)
            ? Array.Find(typeof(LuaUtils).Assembly.GetExportedTypes(), candidate => candidate.Name == type)
            : null;
        return (record == null ? null : Json.Read(str as string ?? Json.Write(str), record)) ?? throw new ArgumentException($"This is no {type}");
    }

    /// <summary>Opens the deck editor on new cards of these ids.</summary>
    /// <param name="deck">For each slot the place of its card among them, from 0; -1 for an empty one.</param>
    /// <param name="unloaded">1 for each squad that is open; by default all are.</param>
    public static void ShowEditMedia(int[] cards, int[] deck, int[]? unloaded = null)
    {
        CommonProxyProvider.DeckProxy!.SetDeckAndCards(new GetCardsVO(cards, deck) { unlocked = unloaded ?? [1, 1, 1] });
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_NEW_DECK_EDITOR, new DeckEditVO());
    }
}
