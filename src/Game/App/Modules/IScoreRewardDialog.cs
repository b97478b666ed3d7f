namespace Game.App.Modules;

/// <summary>The dialog in which the root container shows the reward of a city event's score step.</summary>
public interface IScoreRewardDialog
{
    /// <summary>Shows the rewards, and calls back once the player has closed the dialog.</summary>
    void ShowScoreReward(List<QuestRewardNewVO> rewards, int scoreGrade, int eventItemId, Action? closed);
}
