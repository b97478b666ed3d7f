namespace Game.Decks.Editor;

/// <summary>What the deck screens tell the tutorial, and how it asks them for cards and slots.</summary>
public static class DeckLessons
{
    public const string PartyShown = "fte_command_deck";
    public const string EditorShown = "fte_command_deck_edit";
    public const string CostExceeded = "deckCostExceed";

    /// <summary>Followed by card ids with commas between them.</summary>
    public const string CardsToDrag = "fte_hint_card_picker_";

    public const string CardsToLight = "fte_hint_card_picker_slot_";
    public const string EmptySlot = "fte_hint_card_team_empty_slot";

    public static void Tell(string cue) => ApplicationFacade.Instance.SendNotification(ApplicationFacade.FTE_COMMAND_MSG, cue);

    public static void TellOfDrop() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.FTE_FINISH_DRAGING);

    /// <summary>Answers a question for cards to drag with their tiles; with none for a card that isn't there.</summary>
    public static void PointAtCardsToDrag(string question, Func<int, ViewObject?> findTile)
    {
        if (!question.StartsWith(CardsToDrag, StringComparison.Ordinal))
            return;
        foreach (int cardId in IdsAfter(CardsToDrag, question))
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT_DRAG, findTile(cardId));
    }

    public static IEnumerable<int> IdsAfter(string word, string question) => question.Split(word)[^1].Split(',')
        .Select(piece => Utils.NumberOf(piece) ?? 0);
}
