namespace Game.Decks.Editor;

/// <summary>Which buttons of the side tool bar belong to which edit mode.</summary>
public static class DeckButtons
{
    private const string Replays = "battle.replay";

    private static readonly string[] OfManager = ["back.normal", Replays, "back.gvg", "back.duel.challenge", "back.duel.fight", "duel.cancel"];
    private static readonly string[] OfWheelWar = ["group_switch", "group_archive", "group_save", "preview", "help", "multi.back"];
    private static readonly string[] OfEditor = ["normal", "fte", "inventory", "3v3.save", "3v3.back", .. OfWheelWar];

    public static void ShowForManager(DeckEditMode mode) => HideAllBut(OfManager, mode switch
    {
        DeckEditMode.Normal or DeckEditMode.MagicForest when ApplicationVO.IsFeatureOn(ApplicationVO.FEATURE_SAVE_BATTLE) =>
            ["back.normal", Replays],
        DeckEditMode.GvG => ["back.gvg"],
        DeckEditMode.DuelChallenge => ["back.duel.challenge", "duel.cancel"],
        DeckEditMode.DuelFight => ["back.duel.fight", "duel.cancel"],
        _ => ["back.normal"],
    });

    public static void ShowForEditor(DeckEditMode mode) => HideAllBut(OfEditor, mode switch
    {
        // Back from the vault the player's own party is fetched, and another mode's would be gone.
        DeckEditMode.Normal => [TutorialState.AnswersForServer ? "fte" : "normal", "inventory"],
        DeckEditMode.WheelWar => OfWheelWar,
        DeckEditMode.Arena3v3 or DeckEditMode.GradeArena => ["3v3.save", "3v3.back"],
        DeckEditMode.RandomArena or DeckEditMode.SimpleBase => ["3v3.save"],
        _ => ["normal"],
    });

    private static void HideAllBut(string[] tags, string[] kept)
    {
        foreach (string tag in tags.Except(kept))
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.HIDE_SIDE_TOOL_BAR_BY_TAG, tag);
    }
}
