namespace Game.App;

// Views that are made when first asked for.
public partial class MainContainer
{
    /// <summary>The guild war's base view with its mediator; only the first call does something.</summary>
    public void loadGvGPrefabs() => throw new NotImplementedException();

    public void ShowQuestModeSelection(bool bShow) => throw new NotImplementedException();

    /// <summary>Opens the terms of service.</summary>
    public void ShowToSView() => throw new NotImplementedException();

    public static void ShowCastleStory() => GetModuleObjectByName(ApplicationFacade.MODULE_CASTLE_STORY)?.Send("Show");

    public static void CloseCastleStory() => GetModuleObjectByName(ApplicationFacade.MODULE_CASTLE_STORY)?.Send("Close");

    /// <summary>Shows the reward of a score step of a city event above <paramref name="root"/>.</summary>
    public static void ShowCityEventScoreReward(
        QuestRewardNewVO reward, int scoreGrade, int eventItemId, ViewObject root, Action? callback = null) =>
        throw new NotImplementedException();

    /// <summary>The player's record; none before the player model exists.</summary>
    public static PlayerInfo? GetPlayerInfo() => throw new NotImplementedException();
}
